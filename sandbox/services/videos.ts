/*
 * Answers a request for any path with a small page that looks like a paused video: a painted
 * stadium, tinted, with a play button and a progress bar that stands at 24 percent. The tint
 * depends on the path alone, so a video looks the same at each visit.
 */
import { svg } from '../../scripts/artwork/paint';
import { FRAMES, stadiumAtNight } from '../../scripts/artwork/scenes/videoStadium';
import { RawReply } from '../http/replies';
import { anyone, type Routes } from '../http/routes';
import { seededRandom } from '../world/random';

/**
 * Six-digit colours only, as the page appends two more digits for the opacity.
 */
const lights = ['#7C66FF', '#EB4CA1', '#258CF4', '#1FB58A', '#FF8A3C'];

/** Stands in for the video service's player: a still in the colours of this one video, which never begins. */
function videoPage(id: string): string {
  // The id seeds the draw: 0.5 times five colours gives place 2, the blue.
  const light = lights[Math.floor(seededRandom(`video/${id}`)() * lights.length)];
  return `<!doctype html>
<html lang="it">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Video</title>
<link rel="icon" href="data:,">
<style>
  body { margin: 0; height: 100vh; overflow: hidden; position: relative; background: #0f0648 }
  body > * { position: absolute }
  .still { left: 50%; top: 20%; width: max(100vw, 120vh); transform: translate(-50%, -20%) }
  .light { inset: 0; background: linear-gradient(${light}, ${light}55); mix-blend-mode: color; opacity: 0.6 }
  .shade { inset: 50% 0 0; background: linear-gradient(#0f064800, #0f0648cc) }
  .play { inset: 0; margin: auto; width: 56px; filter: drop-shadow(0 4px 12px #0f0648aa) }
  .progress { inset: auto 12px 12px; height: 3px; border-radius: 2px;
    background: linear-gradient(90deg, #c8f542 24%, #ffffff66 24%) }
</style>
<div class="still">${svg(390, 326, stadiumAtNight(FRAMES - 1))}</div>
<div class="light"></div>
<div class="shade"></div>
<svg class="play" viewBox="0 0 56 56"><circle cx="28" cy="28" r="28" fill="#ffffff"/><path d="M23 18.500v19l16-9.500z" fill="#7c66ff" stroke="#7c66ff" stroke-width="3" stroke-linejoin="round"/></svg>
<div class="progress"></div>
</html>
`;
}

/**
 * The path serves as the id and is not written into the page.
 */
export const videoRoutes: Routes = {
  '*': anyone(({ url }) => new RawReply(200, 'text/html', videoPage(url.pathname))),
};
