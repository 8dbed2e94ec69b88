import {
  at,
  box,
  down,
  faded,
  glow,
  oval,
  scattered,
  shape,
  stroke,
} from '../../../scripts/artwork/scenes/canvas';
import { draw } from './pictures';
import { subjects } from './subjects';

export type Subject = keyof typeof subjects;

/** From the sky down to the stands, and the colour of the lamps. */
const lights = {
  violet: { sky: ['#0F0648', '#35189A', '#8A4BF0'], lamp: '#C39BFF' },
  blue: { sky: ['#0B0E45', '#12307F', '#2F86E8'], lamp: '#8CD0FF' },
  green: { sky: ['#081A33', '#0C4038', '#1F9A66'], lamp: '#8CF0BE' },
  amber: { sky: ['#1B0A3A', '#5A2418', '#D9780E'], lamp: '#FFD08A' },
  pink: { sky: ['#1A0748', '#6A1678', '#E04BA0'], lamp: '#FFB3DB' },
} as const;

const mood: Record<Subject, keyof typeof lights> = {
  badge: 'violet',
  cake: 'blue',
  cards: 'blue',
  coach: 'amber',
  contract: 'violet',
  crane: 'pink',
  smallPitch: 'blue',
  gift: 'pink',
  market: 'violet',
  medal: 'green',
  newsstand: 'amber',
  pasta: 'blue',
  piggyBank: 'green',
  podium: 'amber',
  relic: 'violet',
  signpost: 'amber',
  sponsor: 'pink',
  stand: 'violet',
  team: 'blue',
  trophy: 'violet',
};

const GRASS = '#0E4A3E';

const isSubject = (name: string): name is Subject => name in subjects;

/** A ground in the evening, out of focus behind what stands at x. */
function evening(x: number, { sky, lamp }: (typeof lights)[keyof typeof lights]): string {
  const chance = scattered(160, 5);
  const crowd = [2.5, 4, 6, 9].map((size, row) => {
    const dots = chance
      .slice(row * 40, row * 40 + 20)
      .map(
        (luck, dot) =>
          `M${Math.round(luck * 300)} ${Math.round(76 + 46 * (chance[row * 40 + dot + 20] ?? 0))}h0`,
      );
    return faded(stroke(dots.slice(4 * row).join(''), row % 2 ? '#FFFFFF' : lamp, size), 0.5 - row * 0.12);
  });
  const lamps = [26, 274].map((side) =>
    oval(side, 22, 74, 60, glow('#FFFFFF', `${lamp}AA`, `${lamp}33`, `${lamp}00`)),
  );
  return `
    ${box(0, 0, 300, 136, down(...sky))}${shape('M0 62Q150 82 300 62V136H0z', down(`${sky[0]}CC`, `${sky[0]}33`))}${crowd.join('')}
    ${lamps.join('')}${box(0, 132, 300, 68, down('#1F8A60', GRASS))}${oval(x, 132, 190, 12, glow(`${lamp}CC`, `${lamp}00`))}
    ${stroke('M0 140H300', '#FFFFFF66', 1.5)}${oval(x, 160, 120, 26, glow('#FFFFFF55', '#FFFFFF22', '#FFFFFF00'))}
    ${oval(x, 100, 120, 96, glow(`${lamp}99`, `${lamp}44`, `${lamp}00`))}${oval(x, 158, 72, 9, glow('#05022ACC', '#05022A99', '#05022A00'))}`;
}

/** What stands at x, and how far everything is raised. */
function picture(name: string, x: number, size: number, raised: number): string {
  const subject = isSubject(name) ? name : 'trophy';
  const scene = `${evening(x, lights[mood[subject]])}${at(subjects[subject], x, 157 - 46 * size, size)}`;
  return draw(300, 200, `${box(0, 180, 300, 20, GRASS)}${at(scene, 0, -raised)}`);
}

export const scenePicture = (name: string) => picture(name, 150, 1.2, 0);
/** Lists show its left half and fade the rest out; a dialog shows its middle and fades the foot out. */
export const missionPicture = (name: string) => picture(name, 132, 1.08, 14);
