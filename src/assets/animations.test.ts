import type { AnimationDocument } from '@/assets';

const animations = ['blue', 'green', 'live', 'red', 'yellow'] as const;
const { blue, green, live, red, yellow } = Object.fromEntries(
  animations.map((name) => [name, require(`./animation/${name}.json`)]),
) as Record<(typeof animations)[number], AnimationDocument>;

test.each([
  [blue, 'Light blue00', 12, 41, 1080],
  [green, 'Green00', 12, 41, 1080],
  [yellow, 'yellow00', 12, 42, 1080],
  [red, 'red00', 12, 42, 1080],
  [live, 'CirclePop', 25, 26, 120],
])('%#: the animation has the size and pace that its place is made for', (document, nm, fr, op, side) => {
  expect(document).toMatchObject({ nm, fr, ip: 0, op, w: side, h: side, ddd: 0 });
});

interface PictureAsset {
  id: string;
  w: number;
  h: number;
  p: string;
}
interface PictureLayer {
  refId: string;
  ks: Record<'s' | 'o', { k: { t: number; s: number[] }[] }>;
}

describe.each([blue, green, yellow, red])('aura $nm', ({ assets: pictures, layers, op }) => {
  test('its pictures are 600 pixels wide and high, with at most 16 colours', () => {
    for (const { w, h, p } of pictures as PictureAsset[]) {
      const png = Buffer.from(p.replace('data:image/png;base64,', ''), 'base64');
      const [width, height, bitsPerPixel, indexed] = [
        png.readUInt32BE(16),
        png.readUInt32BE(20),
        png[24],
        png[25],
      ];
      expect({ w, h, width, height, bitsPerPixel, indexed }).toEqual({
        w: 600,
        h: 600,
        width: 600,
        height: 600,
        bitsPerPixel: 4,
        indexed: 3,
      });
    }
  });

  test('it ends as it begins, and each layer shows a picture that is there', () => {
    const ids = (pictures as PictureAsset[]).map(({ id }) => id);
    expect((layers as PictureLayer[]).map(({ refId }) => refId)).toEqual(ids);
    for (const { ks } of layers as PictureLayer[]) {
      for (const { k: keyframes } of [ks.s, ks.o]) {
        expect(keyframes.at(-1)).toEqual({ ...keyframes[0], t: op });
      }
    }
  });
});
