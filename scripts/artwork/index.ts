/** Draws the app's pictures into `src/assets/`: `npm run artwork`. */
import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { logoPictures } from './logo';

const assets = join(__dirname, '../../src/assets');

async function draw() {
  for (const [file, { drawing, width }] of Object.entries(logoPictures)) {
    const target = join(assets, file);
    mkdirSync(dirname(target), { recursive: true });
    await sharp(Buffer.from(drawing), { density: 72 * 4 })
      .resize({ width })
      .png({ palette: true, compressionLevel: 9 })
      .toFile(target);
  }
}

draw();
