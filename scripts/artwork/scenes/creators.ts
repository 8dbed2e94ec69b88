/*
 * Draws people as layered SVG and turns them into pictures: one portrait for each person, and one
 * group of them all. Both use the same bust, which looks up hair, skin, clothes and extras by the
 * keys in a person's record, so a change to it shows in every picture. Later shapes cover earlier
 * ones, so the order inside the bust is its depth, from the hair at the back to the gear in front.
 */
import { type Drawings, picture } from '../drawing';
import { paint, svg } from '../paint';
import { beards, clothes, gear, glasses, type Hair, hairs, hats } from './creatorsLooks';
import { BLACK, BROWN, type Person, people, skins } from './creatorsPeople';

const IRIS = '#3A2418';

const face = 'M28 42C28 25 38 19 50 19S72 25 72 42C72 62 62 73 50 73S28 62 28 42z';
/** What the lamp at the left doesn't reach: it ends at the ridge of the nose. */
const darkSide =
  'M52 19C66 20 72 28 72 42C72 62 62 73 50 73C55 69 53 66 52 63.500L51.500 57.500L55 55.500C53.500 50 51 47 52.500 41C54 34 53 26 52 19z';

/** Head and shoulders on a board of 100 by 100. */
export function bust(person: Person): string {
  // Either part of a hairstyle may be absent; the empty string then keeps the word undefined out
  // of the markup.
  const { back, front }: Hair = hairs[person.hair];
  const [light, shade, deep] = skins[person.skin];
  // Brows and beard share this colour; a bald head takes brown whatever its hairColour says.
  const brows = person.hair === 'bald' ? BROWN : person.hairColour;
  return `
    ${back?.(person.hairColour) ?? ''}
    ${clothes[person.wears](paint(person.colour))}
    <path d="M41 60H59V73C59 79 55 81.5 50 81.5S41 79 41 73z" fill="${deep}"/>
    <circle cx="28.5" cy="48" r="4.500" fill="${light}"/><circle cx="71.5" cy="48" r="4.500" fill="${deep}"/>
    <path d="${face}" fill="${light}"/><path d="${darkSide}" fill="${shade}"/>
    ${person.beard ? beards[person.beard](brows) : ''}
    <path d="M35 46q5.8-5.2 11.6 0q-5.8 4.2-11.6 0zM54.5 46q5.8-5.2 11.6 0q-5.8 4.2-11.6 0z" fill="#FFFFFF"/>
    <circle cx="41" cy="45.6" r="2.6" fill="${IRIS}"/><circle cx="60.2" cy="45.6" r="2.6" fill="${IRIS}"/>
    <path d="M34.6 45.6q6-5.6 12.2-.2M54.3 45.4q6-5.4 12.2.2" fill="none" stroke="${BLACK}" stroke-width="1.6" stroke-linecap="round"/>
    <path d="M35.500 40.500Q41 37.500 46.500 40M54.500 40Q60 37.500 65.500 40.500" fill="none" stroke="${brows}" stroke-width="2.400" stroke-linecap="round"/>
    <path d="M44 62.300Q50 63.800 56 62.300" fill="none" stroke="${BLACK}" stroke-opacity=".55" stroke-width="1.400" stroke-linecap="round"/>
    <path d="M46.500 66Q50 67.300 53.500 66" fill="none" stroke="${deep}" stroke-width="1.200" stroke-linecap="round"/>
    ${front?.(person.hairColour) ?? ''}
    ${person.hat ? hats[person.hat](paint(person.colour)) : ''}
    ${person.glasses ? glasses[person.glasses](BLACK) : ''}
    ${person.gear ? gear[person.gear] : ''}`;
}

const portrait = (person: Person) => `
  <rect width="100" height="100" fill="${paint(person.wall)}"/>
  <rect width="100" height="100" fill="#0F0648" fill-opacity=".42"/>
  <circle cx="50" cy="46" r="40" fill="#FFFFFF" fill-opacity=".12"/>${bust(person)}`;

const portraits = Object.entries(people).map(([name, person]) => [
  name,
  picture(svg(100, 100, portrait(person)), 240, 'jpg'),
]);

/** Everybody in four rows, each head before the shoulders behind it. */
const everybody = Object.values(people).map((person, at) => {
  // Seven to a row, odd rows shifted by half a step: person 9 gets row 1, column 2, so x is 168 +
  // 42 - 8 = 202 and y is 74. The fourth row ends at 222 + 100 = 322, the full height of the
  // picture, so a 29th person would be cut off.
  const [row, column] = [Math.floor(at / 7), at % 7];
  return `<svg x="${column * 84 + (row % 2 ? 42 : 0) - 8}" y="${row * 74}" width="100" height="100" overflow="visible">${bust(person)}</svg>`;
});

export const creators: Drawings = {
  ...Object.fromEntries(portraits),
  creatorsList: picture(svg(640, 322, everybody.join('')), 640),
};
