import { at, down, oval, shape } from './canvas';

/** Invented faces, told apart by hair, skin and shirt. */
interface Person {
  skin: string;
  hair: string;
  cut: keyof typeof cuts;
  shirt: string;
}

const cuts = {
  short: 'M-21 -14C-25 -42 25 -42 21 -14C18 -22 12 -25 0 -25S-18 -22 -21 -14z',
  curly:
    'M-22 -8C-33 -14 -30 -28 -22 -30C-20 -42 -6 -44 0 -40C8 -45 22 -40 23 -30C32 -26 32 -13 22 -8C21 -18 15 -22 0 -22S-21 -18 -22 -8z',
  long: 'M-22 -12C-26 -44 26 -44 22 -12C24 4 27 14 24 22H13V-8C10 -20 2 -22 -4 -22C-12 -21 -14 -14 -13 -8V22H-24C-27 14 -24 4 -22 -12z',
  quiff: 'M-21 -13C-24 -30 -18 -42 4 -43C18 -44 25 -34 21 -13C20 -20 17 -25 12 -27C2 -22 -16 -24 -21 -13z',
  bun: 'M-9 -42A9 9 0 1 1 9 -42C22 -38 24 -26 21 -12C18 -22 10 -26 0 -26S-18 -22 -21 -12C-24 -26 -22 -38 -9 -42z',
  bald: '',
};

export const people: readonly [Person, Person, Person, Person, Person, Person] = [
  { skin: '#F2BE98', hair: '#3B2314', cut: 'quiff', shirt: '#7C66FF' },
  { skin: '#A86B42', hair: '#1B1015', cut: 'curly', shirt: '#C8F542' },
  { skin: '#FAD3B4', hair: '#B4532A', cut: 'long', shirt: '#EB4CA1' },
  { skin: '#6E432A', hair: '#17100F', cut: 'short', shirt: '#258CF4' },
  { skin: '#E3A77C', hair: '#2A1B3D', cut: 'bun', shirt: '#2FC3D8' },
  { skin: '#F0C4A0', hair: '#D9B35A', cut: 'short', shirt: '#FFB02E' },
];

/** Head and shoulders on a board of 100 by 100 around its middle. */
export function bust({ skin, hair, cut, shirt }: Person): string {
  const back = cut === 'long' ? shape('M-24 -14C-24 -44 24 -44 24 -14L26 24H-26z', hair) : '';
  return `${back}
    ${shape('M-46 50C-46 28 -32 21 -14 18H14C32 21 46 28 46 50z', down(shirt, shirt))}
    ${shape('M14 18C32 21 46 28 46 50H8z', '#05022A2B')}
    ${shape('M-10 8H10V19A10 8 0 0 1 -10 19z', skin)}${shape('M-10 12C-4 18 6 18 10 10V19A10 8 0 0 1 -10 19z', '#00000026')}
    ${oval(-20, -6, 4, 6, skin)}${oval(20, -6, 4, 6, skin)}
    ${shape('M-20 -16C-20 -34 20 -34 20 -16V-4C20 8 10 16 0 16S-20 8 -20 -4z', skin)}
    ${oval(-8, -6, 2.4, 3, '#1B1133')}${oval(8, -6, 2.4, 3, '#1B1133')}
    <path d="M-6 5Q0 10 6 5" fill="none" stroke="#1B1133" stroke-width="2" stroke-linecap="round"/>
    ${shape(cuts[cut], hair)}`;
}

/** A bust in a ring, as the app shows people. */
export function portrait(person: Person, ground = '#33279C', ring = '#F4F2FF'): string {
  return `
    ${oval(0, 0, 50, 50, ring)}${oval(0, 0, 46, 46, ground)}
    <svg x="-46" y="-46" width="92" height="92" viewBox="-46 -46 92 92">
      <clipPath id="round"><circle r="46"/></clipPath><g clip-path="url(#round)">${at(bust(person), 0, 6, 0.9)}</g>
    </svg>`;
}
