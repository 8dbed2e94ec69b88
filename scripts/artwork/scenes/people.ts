/*
 * Turns a person's colours, haircut and number into SVG markup for a head and shoulders seen from
 * behind. The data in `people` goes to `bust`, which paints layer upon layer from the neck to the
 * hair, and `portrait` sets that result inside a round frame. Nothing is kept between calls.
 */
import { across, at, down, oval, shape, slant, stroke, words } from './canvas';

/** Players as one sees them from the tunnel: from behind, against the floodlights. */
interface Person {
  skin: string;
  hair: string;
  cut: keyof typeof cuts;
  shirt: string;
  number: string;
}

/**
 * Closed outlines in the coordinates of `bust`, where the head is an oval reaching from y -44 to
 * -12. `bust` paints the chosen outline three times, for colour, shade and edge light. `Person`
 * takes its keys from here, so a new entry is a valid `cut` at once.
 */
const cuts = {
  short:
    'M-13.600 -25C-16 -50 16 -50 13.600 -25C13.200 -18 10 -14 6.500 -13.500H-6.500C-10 -14 -13.200 -18 -13.600 -25z',
  curly:
    'M-14 -20C-20 -21 -21 -28 -18 -31C-21 -38 -15 -43 -11 -43C-8 -49 0 -49 2 -46C8 -49 14 -46 14 -41C20 -39 21 -33 18 -30C21 -26 19 -20 14 -20C12 -15 7 -13 0 -13S-12 -15 -14 -20z',
  long: 'M-14 -27C-16 -50 16 -50 14 -27C14 -17 18 -9 16.500 0C8 4 -8 4 -16.500 0C-18 -9 -14 -17 -14 -27z',
  bun: 'M-6 -43A6.500 6.500 0 1 1 6 -43C14 -40 15 -32 13.600 -25C13 -18 8 -14 0 -14S-13 -18 -13.600 -25C-15 -32 -14 -40 -6 -43z',
  shaved: 'M-13 -29C-14 -49 14 -49 13 -29C12.500 -22 9 -19 0 -19S-12.500 -22 -13 -29z',
};

/**
 * The tuple type makes an index from 0 to 5 a sure `Person`, never undefined. A seventh entry
 * needs the type widened too.
 */
export const people: readonly [Person, Person, Person, Person, Person, Person] = [
  { skin: '#D9A27C', hair: '#3B2314', cut: 'short', shirt: '#7C66FF', number: '10' },
  { skin: '#A86B42', hair: '#1B1015', cut: 'curly', shirt: '#A9D62F', number: '7' },
  { skin: '#E5B795', hair: '#8E3F1E', cut: 'long', shirt: '#D83F92', number: '4' },
  { skin: '#6E432A', hair: '#17100F', cut: 'shaved', shirt: '#258CF4', number: '9' },
  { skin: '#C98F66', hair: '#2A1B3D', cut: 'bun', shirt: '#1FA3B8', number: '8' },
  { skin: '#E0B38E', hair: '#B98F3C', cut: 'short', shirt: '#F09A1E', number: '3' },
];

/**
 * The hem at y 64 lies below the board's edge at 50 on purpose of the cut: in `portrait` it comes
 * to about y 62, well outside the clip of 46, so no lower edge shows.
 */
const back =
  'M-10 -9C-11 -5 -17 -3 -24 -1C-37 3 -44 9 -46 24L-50 64H50L46 24C44 9 37 3 24 -1C17 -3 11 -5 10 -9C6 -5 -6 -5 -10 -9z';

const headphones = `${stroke('M-15 -27C-17 -52 17 -52 15 -27', '#120750', 4.5)}${stroke('M-13 -39C-8 -47.500 8 -47.500 13 -39', '#BDB6EE', 1.2)}
  ${shape('M-19.500 -31a3 3 0 0 1 3 -3h3v16h-3a3 3 0 0 1 -3 -3zM19.500 -31a3 3 0 0 0 -3 -3h-3v16h3a3 3 0 0 0 3 -3z', '#C8F542')}`;

interface Wearing {
  /** In place of the shirt's number. */
  number?: string;
  ink?: string;
  headphones?: boolean;
}

/** Head and back on a board of 100 by 100 around its middle. */
export function bust({ skin, hair, cut, shirt, number }: Person, wearing: Wearing = {}): string {
  // `number` has its fallback further down, by `??`, as that comes from the person and not from a
  // constant.
  const { ink = '#FFFFFF' } = wearing;
  // Fades to nothing downwards, so that the light catches the shoulders and is gone along the
  // arms.
  const rim = down('#FFFFFF', '#FFFFFF99', '#FFFFFF00');
  return `
    ${shape('M-9.500 -20H9.500V-8C6 -2 -6 -2 -9.500 -8z', skin)}${shape('M-9.500 -20H9.500V-11C4 -8 -4 -8 -9.500 -11z', '#0F064866')}
    ${shape(back, shirt)}${shape(back, down('#0F064800', '#0F064822', '#0F0648AA'))}
    ${shape(back, across('#FFFFFF44', '#FFFFFF00', '#0F064833', '#FFFFFF00', '#FFFFFF33'))}
    ${stroke('M-31 4C-35 18 -35 34 -34 64M31 4C35 18 35 34 34 64', '#0F064855', 1.6)}
    ${stroke('M-12 -5.500C-6 -1 6 -1 12 -5.500', '#FFFFFF', 2.2)}
    ${words(wearing.number ?? number, 0, 41, 37, { font: 'Anton', anchor: 'middle', fill: ink })}
    ${stroke('M-12 -5C-17 -3 -18 -2.500 -24 -0.500C-37 3.500 -44 9 -46 24L-48 42M12 -5C17 -3 18 -2.500 24 -0.500C37 3.500 44 9 46 24L48 42', rim, 1.5)}
    ${oval(-13.8, -26, 2.4, 4.4, skin)}${oval(13.8, -26, 2.4, 4.4, skin)}${oval(0, -28, 13.2, 16, skin)}
    ${shape(cuts[cut], hair)}${shape(cuts[cut], slant('#FFFFFF3A', '#FFFFFF00', '#0F064866'))}
    ${stroke(cuts[cut], down('#FFFFFFDD', '#FFFFFF00', '#FFFFFF00'), 1.2)}${wearing.headphones ? headphones : ''}`;
}

/** One of them in a ring, as the app shows people. */
export function portrait(person: Person, ground = '#33279C', ring = '#F4F2FF'): string {
  // A disc of 50 under one of 46 leaves a ring 4 wide. The inner svg is 92 wide in both its box
  // and its view, so it clips without scaling.
  return `
    ${oval(0, 0, 50, 50, ring)}${oval(0, 0, 46, 46, ground)}
    <svg x="-46" y="-46" width="92" height="92" viewBox="-46 -46 92 92">
      <clipPath id="round"><circle r="46"/></clipPath><g clip-path="url(#round)">${at(bust(person), 0, 3, 0.92)}</g>
    </svg>`;
}
