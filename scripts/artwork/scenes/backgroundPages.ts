import { at, box, down, glow, oval, scene, shape, slant, stroke } from './canvas';
import { fieldLines, fromAbove, fromStand, standardField } from './field';
import { bust, people } from './people';
import { behindTheNet, lights, tunnel } from './places';
import { beam, floodlight, haze, night, pitch, rays, stand, violetTurf } from './stadium';

/** Whole pages: light texts stand on them, so their lights stay low and their middle calm. */

const [wide, high] = [390, 844];
/** Of phones twice and three times as dense; what is soft needs no more. */
const density = 1.65;

function arenaPage(kerb: number, grass: readonly [string, string]): string {
  const view = fromStand({
    x: wide / 2,
    near: { y: high * 1.1, width: 760 },
    far: { y: kerb + 22, width: 300 },
  });
  return `${night(wide, high, ['#0F0648', '#1C1172', '#2B1F8F', '#1C1172'])}${haze(195, kerb - 40, 330, '#7C66FF', 0.6, 0.7)}
    ${floodlight(46, kerb * 0.3, 46, -8, 240)}${floodlight(344, kerb * 0.3, 46, 8, 240)}${stand(wide, kerb * 0.62, kerb, 14, 9)}
    <svg y="${kerb}" width="${wide}" height="${high - kerb}" viewBox="0 ${kerb} ${wide} ${high - kerb}">${pitch(view, grass, '#F4F2FF88')}</svg>
    ${beam(46, kerb * 0.3, 170, high * 0.9, 300, 0.4)}${beam(344, kerb * 0.3, 220, high * 0.9, 300, 0.4)}`;
}

/** The creators' faces stand in the upper third, the buttons in the lower half. */
export const signIn = scene(
  wide,
  high,
  `${arenaPage(400, violetTurf)}${box(0, 0, wide, high, down('#0F064800', '#0F064833', '#0F0648AA', '#0F0648DD'))}`,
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
  `${night(wide, 320, ['#15095F', '#2B1F8F', '#33279C'])}${haze(195, 190, 260, '#A24BFF', 0.7, 0.7)}
   ${floodlight(40, 62, 44, -8)}${floodlight(350, 62, 44, 8)}${stand(wide, 176, 246, 12, 4)}
   ${shape('M0 244Q195 262 390 244V320H0z', '#176E4E')}${beam(40, 62, 160, 320, 220, 0.45)}${beam(350, 62, 230, 320, 220, 0.45)}
   ${box(0, 150, wide, 170, down('#15095F00', '#15095FBB', '#15095F'))}`,
  2.4,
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

/** A black veil of 80 % lies over it, so its light is strong. */
export const prizePage = scene(
  wide,
  high,
  `${box(0, 0, wide, high, down('#7C66FF', '#5C2BE8', '#A24BFF'))}${rays(195, 400, 1000, '#FFFFFF', 16, 0.32)}${oval(195, 400, 300, 300, glow('#FFFFFFEE', '#C8F54266', '#C8F54200'))}`,
  density,
);

export const trainingPage = scene(
  wide,
  high,
  `${arenaPage(230, ['#176E4E', '#14624A'])}${box(0, 0, wide, high, down('#0F064833', '#05022A99', '#05022ADD'))}`,
  density,
);
