import sharp from 'sharp';

/** One file of `src/assets/`. */
export interface Drawing {
  format: 'png' | 'webp' | 'jpg' | 'json';
  content: () => Promise<Buffer | string>;
}

/** A group's keys with their drawings; a text as in `general/ranking` names another key whose file serves here too. */
export type Drawings = Record<string, Drawing | string>;

/** An svg drawing as a picture, `width` pixels wide. */
export function picture(svg: string, width: number, format: 'png' | 'webp' | 'jpg' = 'png'): Drawing {
  const drawn = () => {
    const image = sharp(Buffer.from(svg), { density: 300 }).resize({ width });
    if (format === 'webp') return image.webp({ quality: 88, alphaQuality: 95, effort: 6 });
    if (format === 'jpg') return image.jpeg({ quality: 82, mozjpeg: true });
    return image.png({ palette: true, compressionLevel: 9, effort: 10 });
  };
  return { format, content: () => drawn().toBuffer() };
}
