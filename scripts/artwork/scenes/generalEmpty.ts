import type { Drawings } from '../drawing';
import { across, at, blurred, box, down, faded, glow, oval, shape, slant, stroke } from './canvas';
import { ball, shadow, shirt } from './props';
import { scene } from './scene';

/** Where there is nothing to show yet: things that wait, 160 by 120 px, in the light of one lamp. */
const quiet = (content: string) =>
  scene(160, 120, `${oval(80, 60, 80, 60, glow('#7C66FF88', '#7C66FF40', '#7C66FF00'))}${content}`, 3, {
    quality: 74,
    alphaQuality: 80,
  });

const brass = across('#FFF0B0', '#F7C325', '#C97A12');

const chalk = across('#FFFFFF00', '#FFFFFF77', '#FFFFFF77', '#FFFFFF00');

/** The middle of a field, as one stands on it. */
const centreSpot = `
  ${oval(74, 89, 74, 24, glow('#2FD17A66', '#169C5933', '#169C5900'))}
  ${box(2, 88.2, 156, 1.7, chalk)}
  <ellipse cx="74" cy="89" rx="60" ry="18" fill="none" stroke="#FFFFFF" stroke-opacity=".45" stroke-width="1.700"/>`;

/** Lying on its side, with the cord that it hangs on. */
const restingWhistle = `
  ${faded(blurred(oval(2, 33, 42, 6, '#05022A'), 3), 0.8)}
  ${stroke('M-20 16C-44 6 -58 22 -44 31S-8 37 4 41', '#8FD32B', 3.6)}
  ${shape('M-8 -22H42a4 4 0 0 1 4 4V-5a4 4 0 0 1 -4 4H25A26 26 0 1 1 -8 -22z', across('#D6CCFF', '#8F7BFF', '#4A2BC0'))}
  ${shape('M-8 -22H42a4 4 0 0 1 4 3H-10A22 22 0 0 0 -25 -7A26 26 0 0 1 -8 -22z', '#FFFFFF88')}
  ${oval(-1, 5, 14, 14, down('#0F0648', '#2B1F8F'))}${oval(2, 9, 7, 7, slant('#EEFFA8', '#8FD32B'))}
  ${box(12, -22, 10, 12, '#1C1172', 1)}${box(36, -22, 10, 21, brass, 3)}
  ${oval(-24, 18, 4.5, 4.5, '#F7C325')}`;

/** The hammer stands on its block, the handle towards whoever takes it up next. */
const restingGavel = `
  ${faded(blurred(oval(4, 46, 58, 7, '#05022A'), 4), 0.7)}
  ${shape('M-50 32h62a6 6 0 0 1 6 6v7h-74v-7a6 6 0 0 1 6-6z', across('#6F5DE0', '#3D2FB0', '#1C1172'))}
  ${box(-50, 32, 62, 1.8, '#FFFFFF44', 0.9)}
  ${shape('M-43 23h48a4 4 0 0 1 4 4v6h-56v-6a4 4 0 0 1 4-4z', across('#AFA0FF', '#6D5AE0', '#33279C'))}
  ${shape('M-6 -8L54 8C66 11 64 27 52 24L-6 4z', down('#FFE680', '#F7C325', '#B66A0C'))}
  ${shape('M-6 -6L54 10C58 11 60 13 60 15L-6 -2z', '#FFFFFF66')}
  ${box(-36, -28, 34, 46, across('#C7BBFF', '#7C66FF', '#4320B8'), 4)}${box(-30, -24, 5, 38, '#FFFFFF44', 2.5)}
  ${box(-40, -34, 42, 12, brass, 4)}${box(-40, 11, 42, 12, brass, 4)}
  ${box(-37, -32, 36, 2.5, '#FFFFFF88', 1)}`;

/** Its tail hangs at the left, or with a side of -1 at the right. */
const bubble = (side: 1 | -1, fill: string, ink: string) => `
  <g transform="scale(${side} 1)">${shape(
    'M-34 -27H34a13 13 0 0 1 13 13V9a13 13 0 0 1 -13 13H-10L-27 37V22H-34a13 13 0 0 1 -13 -13V-14a13 13 0 0 1 13 -13z',
    fill,
  )}</g>
  ${stroke('M-40 -14a7 7 0 0 1 7 -7H-10', '#FFFFFF99', 2.6)}
  ${[-18, 0, 18].map((x) => oval(x, -2, 5.2, 5.2, ink)).join('')}`;

const shirtOutline = 'M-16 -40L-46 -24L-38 2L-26 -3V42H26V-3L38 2L46 -24L16 -40A17 12 0 0 1 -16 -40z';

/** The place of somebody who is still to come. */
const missingShirt = `
  ${shape(shirtOutline, down('#4A3BC466', '#4A3BC422'))}
  <path d="${shirtOutline}" fill="none" stroke="#AC9EFF" stroke-width="3" stroke-dasharray="7.500 6.500" stroke-linecap="round" stroke-linejoin="round"/>`;

const hanger = (x: number) => `
  ${stroke(`M${x} 15V29M${x - 15} 39L${x} 29L${x + 15} 39`, '#D98E16', 2.4)}${oval(x, 14, 4.6, 4.6, slant('#FFF0B0', '#F7C325', '#C97A12'))}`;

const pegs = `${box(4, 10, 152, 7, across('#7C66FF00', '#9D8CFF', '#9D8CFF', '#7C66FF00'), 3.5)}${hanger(45)}${hanger(115)}`;

export const emptyPages: Drawings = {
  draft: quiet(at(restingGavel, 82, 62, 1.06)),
  friends: quiet(`${pegs}${at(missingShirt, 115, 66, 0.8)}
    ${at(`${shadow(50, 26)}${shirt(down('#9D8CFF', '#5C2BE8'), '#C8F542', '10')}`, 45, 66, 0.86)}`),
  matches: quiet(`${centreSpot}
    ${at(`${shadow(46, 34, 0.8)}${ball}`, 74, 58, 0.68)}${at(restingWhistle, 128, 86, 0.54)}`),
  support: quiet(`
    ${at(bubble(-1, slant('#7C66FF', '#B9A6FF'), '#C8F542'), 113, 40, 0.8)}
    ${at(`${faded(blurred(box(-45, -22, 92, 48, '#05022A', 12), 4), 0.45)}${bubble(1, slant('#FFFFFF', '#D9D4FA'), '#7C66FF')}`, 59, 72, 0.96)}`),
};
