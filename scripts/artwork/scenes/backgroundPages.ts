import { at, box, down, faded, glow, oval, slant, stroke } from './canvas';
import { fieldLines, fromAbove, fromStand, standardField } from './field';
import { supporters, trainingGround } from './occasions';
import { bust, people } from './people';
import { behindTheNet, lights, tunnel } from './places';
import { scene } from './scene';
import { beam, floodlight, haze, night, pitch, rays, stand, violetTurf } from './stadium';

/** Whole pages: light texts stand on them, so their lights stay low and their middle calm. */

const [wide, high] = [390, 844];
/** Of phones twice and three times as dense; what is soft needs no more. */
const density = 1.65;

const fromTheEnd = fromStand({
  x: wide / 2,
  near: { y: high * 1.1, width: 760 },
  far: { y: 422, width: 300 },
});

/** The creators' faces stand in the upper third, the buttons in the lower half. */
export const signIn = scene(
  wide,
  high,
  `${night(wide, high, ['#0F0648', '#1C1172', '#2B1F8F', '#1C1172'])}${haze(195, 360, 330, '#7C66FF', 0.6, 0.7)}
   ${floodlight(46, 120, 46, -8, 240)}${floodlight(344, 120, 46, 8, 240)}${stand(wide, 248, 400, 14, 9)}
   <svg y="400" width="${wide}" height="444" viewBox="0 400 ${wide} 444">${pitch(fromTheEnd, violetTurf, '#F4F2FF88')}</svg>
   ${beam(46, 120, 170, high * 0.9, 300, 0.4)}${beam(344, 120, 220, high * 0.9, 300, 0.4)}
   ${box(0, 0, wide, high, down('#0F064800', '#0F064833', '#0F0648AA', '#0F0648DD'))}`,
  density,
);

/** The centre circle from above, with one light across it. */
export const signInForm = scene(
  wide,
  high,
  `${box(0, 0, wide, high, slant('#2B1F8F', '#1C1172', '#0F0648'))}${haze(330, 70, 330, '#7C66FF', 0.55)}${haze(30, 800, 300, '#A24BFF', 0.35)}
   ${fieldLines(fromAbove(195, 422, 8.2), standardField, '#FFFFFF1F', 0.3)}
   ${box(0, 0, wide, high, down('#0F064800', '#0F064866'))}`,
  density,
);

export const managerAtNight = scene(
  wide,
  760,
  `${tunnel(wide, 760, lights.game, 400, 0.8)}${box(0, 0, wide, 760, down('#0F0648CC', '#0F064822', '#0F064800', '#0F064800'))}
   ${at(bust(people[0]), 195, 590, 3.4)}`,
  1.8,
);

export const quietStands = scene(
  358,
  300,
  `${behindTheNet(358, 300, lights.game)}${box(0, 0, 358, 300, '#15095F88')}`,
  2,
);

/** Under the page's title and countdown; it melts into the page at its foot. */
export const homeSky = scene(
  wide,
  320,
  `${night(wide, 320, ['#150A5C', '#3A1B9E', '#7C35D6'])}${faded(stand(wide, 138, 186, 4, 9), 0.7)}${haze(195, 196, 250, '#E0A8FF', 0.6, 0.4)}
   ${floodlight(34, 56, 34, -8, 140)}${floodlight(356, 56, 34, 8, 140)}${beam(34, 56, 150, 230, 170, 0.4)}${beam(356, 56, 240, 230, 170, 0.4)}
   ${supporters(wide, 202, ['#4B27B4', '#2E1687', '#180A58'])}${box(0, 200, wide, 120, down('#15095F00', '#15095FBB', '#15095F'))}`,
  2,
  { quality: 70 },
);

/** Soft at any cut: a whole sheet, a bar of 60 px, a filled gauge. */
export const violetVeil = scene(
  wide,
  700,
  `${box(0, 0, wide, 700, slant('#4A22D0', '#33279C', '#5C2BE8', '#2B1F8F'))}${haze(60, 120, 300, '#A24BFF', 0.6)}${haze(340, 420, 320, '#7C66FF', 0.6)}${haze(60, 640, 280, '#A24BFF', 0.4)}
   ${stroke('M-40 520C120 380 260 520 430 330M-40 560C120 420 260 560 430 370M-40 600C120 460 260 600 430 410', '#FFFFFF12', 2)}`,
  density,
);

/** Dark texts stand on it. */
export const paper = scene(
  wide,
  high,
  `${box(0, 0, wide, high, slant('#FFFFFF', '#F4F2FF', '#E4DEFF'))}${haze(350, 60, 260, '#C7BBFF', 0.5)}
   ${fieldLines(fromAbove(195, 640, 7), standardField, '#7C66FF1F', 0.35)}`,
  density,
);

export const medalPage = scene(
  wide,
  high,
  `${box(0, 0, wide, high, down('#33279C', '#1C1172', '#0F0648'))}${haze(195, 110, 340, '#A24BFF', 0.6)}${rays(195, 110, 700, '#C39BFF', 18, 0.08)}`,
  density,
);

/** A black veil of 80 % lies over it, so its colours are full. */
export const prizePage = scene(
  wide,
  high,
  `${box(0, 0, wide, high, down('#3A10FF', '#5A00FF', '#2A00C8'))}${rays(195, 400, 1000, '#9A1CFF', 16, 1)}${oval(195, 400, 300, 300, glow('#F04BFF', '#F04BFF00'))}`,
  density,
);

export const trainingPage = scene(
  wide,
  high,
  `${trainingGround(wide, high, 230)}${box(0, 0, wide, high, down('#0F064833', '#05022A99', '#05022ADD'))}`,
  density,
);
