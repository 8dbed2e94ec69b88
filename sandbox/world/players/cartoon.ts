/*
 * Draws a player's portrait as an SVG string, the same one each time for the same id. looksOf
 * chooses skin, hair, beard and eyes from a random sequence seeded by the id and takes the shirt
 * colours from the player's club; cartoon then stacks fixed path shapes in those colours. Two
 * special ids give a faceless figure instead.
 */
import { domainColors } from '@/components/MD/theme/domainColors';
import { worldPlayers } from '../players';
import { seededRandom } from '../random';
import { pick } from './draws';

/**
 * Colours that go together; hair and irises are drawn only from the lists of the complexion
 * chosen.
 */
interface Complexion {
  light: string;
  /** The half of the face that the lamp does not reach. */
  shade: string;
  hair: string[];
  irises: string[];
}

/**
 * Black also outlines the eyes, and dark is an iris colour in every complexion.
 */
const brown = '#3D2A20';
const black = '#1E1917';
const dark = '#3A2418';
/**
 * The type demands at least one entry, which makes complexions[0] a sure fallback for pick.
 */
const complexions: [Complexion, ...Complexion[]] = [
  {
    light: '#F0C8A8',
    shade: '#C79070',
    hair: ['#B98645', '#8A3B1E', '#5A3A24', brown],
    irises: [dark, '#3A6EA5', '#4B6B3A'],
  },
  {
    light: '#E6B68E',
    shade: '#B67F58',
    hair: ['#8F6234', '#5A3A24', brown, black],
    irises: [dark, '#3A6EA5', '#4B6B3A'],
  },
  { light: '#C98F62', shade: '#966240', hair: ['#5A3A24', brown, black], irises: [dark] },
  { light: '#9A6340', shade: '#6B4028', hair: [brown, black], irises: [dark] },
  { light: '#6F452B', shade: '#482A19', hair: [black], irises: [dark] },
];

/**
 * Path data in the coordinates of the 100 by 140 viewBox, fitted to the outline in head. A change
 * to that outline means adjusting these and the beards.
 */
const cuts = [
  // Cropped
  'M27 64C25 43 36 36 50 36S75 43 73 64C72 55 69 49 62 47H38C31 49 28 55 27 64z',
  // Brushed up
  'M27 62C22 46 32 30 52 29C70 28 78 44 73 62C71 54 68 49 61 48C51 50 40 48 34 50C30 53 28 57 27 62z',
  // Parted
  'M26 66C22 42 36 33 52 34C70 34 78 48 74 66C72 57 68 51 58 46C50 52 38 52 33 53C29 57 28 61 26 66z',
  // Curls
  'M27 62a8 8 0 0 1-1-13a9 9 0 0 1 9-12a10 10 0 0 1 15-5a10 10 0 0 1 15 5a9 9 0 0 1 9 12a8 8 0 0 1-1 13C71 54 66 50 58 50C52 53 46 51 42 50C34 50 29 54 27 62z',
  // Shaved to a shadow
  'M28 60C27 44 37 38 50 38S73 44 72 60C70 52 63 47 50 47S30 52 28 60z',
  // Long, tied up
  'M43 33a7 7 0 1 1 14 0C70 36 76 49 73 64C71 56 66 50 50 48C34 50 29 56 27 64C24 49 30 36 43 33z',
];
/**
 * Repeats weight the draw: pick treats the five slots alike, so the three equal ones together come
 * up about three times in five.
 */
const beards = [
  '',
  '',
  '',
  'M28 70C30 88 40 94 50 94S70 88 72 70C69 78 62 80 57 79H43C38 80 31 78 28 70z',
  'M43 88C46 86 54 86 57 88C57 92 54 95 50 95S43 92 43 88z',
];

/**
 * Its iris is undefined, which makes cartoon leave out eyes, brows, nose and mouth.
 */
const nobody = {
  light: '#9D8CFF',
  shade: '#8573EC',
  hairColour: '#4A3BC4',
  cut: cuts[0],
  beard: '',
  iris: undefined,
  mainColor: '#7C66FF',
  secondaryColor: '#7C66FF',
  textColor: '#4A3BC4',
};
/**
 * For ids outside the current season's players and clubs without colours of their own.
 */
const plainShirt = { mainColor: '#BDB6EE', secondaryColor: '#BDB6EE', textColor: '#FFFFFF' };

/**
 * An unknown id still gets a face, only with the plain shirt.
 */
function looksOf(id: string) {
  if (id === 'empty' || id === 'failed') return nobody;
  const player = worldPlayers.find(({ player_id }) => player_id === id);
  const shirt = domainColors.teams[player?.club.toLowerCase() ?? ''] ?? plainShirt;
  // All draws below share this sequence, so adding, removing or reordering one changes the faces
  // of existing players.
  const random = seededRandom(`cartoon/${id}`);
  const { light, shade, hair, irises } = pick(complexions, random) ?? complexions[0];
  return {
    light,
    shade,
    hairColour: pick(hair, random),
    cut: pick(cuts, random),
    beard: pick(beards, random),
    iris: pick(irises, random),
    ...shirt,
  };
}

/**
 * Painted twice, once in the club's colour and once with the gradient over it.
 */
const SHIRT = 'M3 140c0-26 15-35 35-40h24c20 5 35 14 35 40z';
const head = 'M27 60C27 40 73 40 73 60V70C73 84 62 94 50 94S27 84 27 70z';
/**
 * Follows the right edge of head and is laid over it half transparent, so both must change
 * together.
 */
const farCheek = 'M60 41C69 44 73 52 73 60V70C73 84 62 94 50 94C62 90 66 80 66 68C66 56 64 48 60 41z';

/**
 * The brows take the hair colour and the nose the shade of the skin, so they suit any complexion.
 */
const features = (iris: string, shade: string, hairColour = black) =>
  `<path fill="#fff" d="M34.5 68.5q5-4.5 10 0q-5 3.8-10 0zM55.5 68.500q5-4.5 10 0q-5 3.8-10 0z"/>` +
  `<circle cx="39.8" cy="68.2" r="2.3" fill="${iris}"/><circle cx="60.2" cy="68.2" r="2.3" fill="${iris}"/>` +
  `<g fill="none" stroke-linecap="round">` +
  `<path stroke="${black}" stroke-width="1.5" d="M34.2 68q5-5 10.3-.2M55.5 67.800q5-4.8 10.3.2"/>` +
  `<path stroke="${hairColour}" stroke-width="2.8" d="M33.5 61.500q5-3 10.5-.8M56 60.700q5.5-2.2 10.5.8"/>` +
  `<path stroke="${shade}" stroke-width="2" d="M51 68l2.5 8.500h-5"/>` +
  `<path stroke="#5A2A20" stroke-width="2" d="M43.5 83.500q6.5 3.2 13 0"/></g>`;

/** Head and shoulders, in the shirt of his Serie A club. */
export function cartoon(id: string): string {
  const { light, shade, hairColour, cut, beard, iris, mainColor, secondaryColor, textColor } = looksOf(id);
  // Later shapes cover earlier ones: the neck goes over the collar, the head over neck and ears,
  // then beard, hair and features on top.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 140" width="200" height="280">` +
    `<linearGradient id="evening" x2="0" y2="1"><stop stop-color="#FFF" stop-opacity=".18"/>` +
    `<stop offset="1" stop-color="#0F0648" stop-opacity=".35"/></linearGradient>` +
    `<path fill="${mainColor}" d="${SHIRT}"/>` +
    `<path fill="${secondaryColor}" d="M20 107l9-4v37h-9zM71 103l9 4v33h-9zM45 108l5 9 5-9v32h-10z"/>` +
    `<path fill="url(#evening)" d="${SHIRT}"/>` +
    `<path fill="${textColor}" d="M34 101l16 17 16-17 5 2-21 23-21-23z"/>` +
    `<path fill="${shade}" d="M40 82h20v19l-10 11-10-11z"/>` +
    `<circle fill="${light}" cx="27" cy="68" r="5"/><circle fill="${shade}" cx="73" cy="68" r="5"/>` +
    `<path fill="${light}" d="${head}"/><path fill="${shade}" fill-opacity=".55" d="${farCheek}"/>` +
    `<path fill="${hairColour}" d="${beard}"/><path fill="${hairColour}" d="${cut}"/>` +
    `${iris ? features(iris, shade, hairColour) : ''}</svg>`
  );
}
