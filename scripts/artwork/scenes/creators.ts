import { type Drawings, picture, svg } from '../drawing';
import { paint } from '../paint';
import { beards, clothes, gear, glasses, type Hair, hairs, hats } from './creatorsLooks';
import { BLACK, BROWN, type Person, people, skins } from './creatorsPeople';

const smiles = {
  closed:
    '<path d="M43 60.5Q50 66 57 60.5" fill="none" stroke="#5C1F1F" stroke-width="2.4" stroke-linecap="round"/>',
  open: '<path d="M42 59.5H58C57.5 66 54 68.5 50 68.5S42.5 66 42 59.5z" fill="#5C1F1F"/><path d="M42 59.5H58Q57.8 61.6 57 63.2H43Q42.2 61.6 42 59.5z" fill="#FFFFFF"/>',
  wide: '<path d="M40.5 59Q50 62 59.5 59C58 65.5 54.5 67.5 50 67.5S42 65.5 40.5 59z" fill="#FFFFFF" stroke="#5C1F1F" stroke-width="1.6" stroke-linejoin="round"/>',
};

function bust(person: Person): string {
  const { back, front }: Hair = hairs[person.hair];
  const [light, shade] = skins[person.skin];
  const brows = person.hair === 'bald' ? BROWN : person.hairColour;
  return `
    ${back?.(person.hairColour) ?? ''}
    ${clothes[person.wears](paint(person.colour))}
    <path d="M41 60H59V73C59 79 55 81.5 50 81.5S41 79 41 73z" fill="${shade}"/>
    <circle cx="28.5" cy="48" r="5" fill="${shade}"/><circle cx="71.5" cy="48" r="5" fill="${shade}"/>
    <path d="M28 42C28 25 38 19 50 19S72 25 72 42C72 62 62 73 50 73S28 62 28 42z" fill="${light}"/>
    ${person.beard ? beards[person.beard](brows) : ''}
    <circle cx="36" cy="56" r="4" fill="#FF5F6B" fill-opacity=".22"/><circle cx="64" cy="56" r="4" fill="#FF5F6B" fill-opacity=".22"/>
    <circle cx="41" cy="46.5" r="2.7" fill="${BLACK}"/><circle cx="59" cy="46.5" r="2.7" fill="${BLACK}"/>
    <path d="M36.5 39.5Q41 36.5 45 39M55 39Q59 36.5 63.5 39.5" fill="none" stroke="${brows}" stroke-width="2.4" stroke-linecap="round"/>
    <path d="M50 48Q53 53.5 49.5 54" fill="none" stroke="${shade}" stroke-width="2.2" stroke-linecap="round"/>
    ${smiles[person.smile ?? 'closed']}
    ${front?.(person.hairColour) ?? ''}
    ${person.hat ? hats[person.hat](paint(person.colour)) : ''}
    ${person.glasses ? glasses[person.glasses](BLACK) : ''}
    ${person.gear ? gear[person.gear] : ''}`;
}

const portrait = (person: Person) => `
  <rect width="100" height="100" fill="${paint(person.wall)}"/>
  <circle cx="50" cy="46" r="40" fill="#FFFFFF" fill-opacity=".14"/>${bust(person)}`;

const portraits = Object.entries(people).map(([name, person]) => [
  name,
  picture(svg(100, 100, portrait(person)), 240, 'jpg'),
]);

/** Everybody in four rows, each head before the shoulders behind it. */
const everybody = Object.values(people).map((person, at) => {
  const [row, column] = [Math.floor(at / 7), at % 7];
  return `<svg x="${column * 84 + (row % 2 ? 42 : 0) - 8}" y="${row * 74}" width="100" height="100" overflow="visible">${bust(person)}</svg>`;
});

export const creators: Drawings = {
  ...Object.fromEntries(portraits),
  creatorsList: picture(svg(640, 322, everybody.join('')), 640),
};
