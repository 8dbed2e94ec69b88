import { domainColors } from '@/components/MD/theme/domainColors';
import { worldPlayers } from '../players';
import { seededRandom } from '../random';
import { pick } from './draws';

const faces = [
  { skin: '#F6D3B8', hair: '#B98645' },
  { skin: '#F6D3B8', hair: '#8A3B1E' },
  { skin: '#EDC09C', hair: '#3D2A20' },
  { skin: '#EDC09C', hair: '#6B4527' },
  { skin: '#C98A5E', hair: '#1E1917' },
  { skin: '#8D5A3B', hair: '#1E1917' },
];
const nobody = { skin: '#9D8CFF', hair: '#4A3BC4', mainColor: '#7C66FF', textColor: '#4A3BC4' };
const plainShirt = { mainColor: '#BDB6EE', textColor: '#FFFFFF' };

function coloursOf(id: string) {
  if (id === 'empty' || id === 'failed') return nobody;
  const player = worldPlayers.find(({ player_id }) => player_id === id);
  const shirt = domainColors.teams[player?.club.toLowerCase() ?? ''] ?? plainShirt;
  return { ...pick(faces, seededRandom(`cartoon/${id}`)), ...shirt };
}

/** Head and shoulders, in the shirt of his Serie A club. */
export function cartoon(id: string): string {
  const { skin, hair, mainColor, textColor } = coloursOf(id);
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 140" width="200" height="280">` +
    `<path fill="${mainColor}" d="M3 140c0-26 15-35 35-40h24c20 5 35 14 35 40z"/>` +
    `<path fill="${textColor}" d="M34 101l16 17 16-17 5 2-21 23-21-23z"/>` +
    `<path fill="${skin}" d="M40 82h20v19l-10 11-10-11z"/>` +
    `<ellipse fill="${skin}" cx="50" cy="66" rx="23" ry="27"/>` +
    `<path fill="${hair}" d="M26 66c-4-38 52-38 48 0-3-11-10-16-24-16s-21 5-24 16z"/></svg>`
  );
}
