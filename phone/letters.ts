import { readFileSync } from 'node:fs';
import { type Font, parse } from 'opentype.js';
import { isField, type Node } from './tree';

/** A stretch of text in one look. */
export interface Letters {
  text: string;
  size: number;
  font: string;
  style: Record<string, unknown>;
}

const ROBOTO = ['100Thin', '200ExtraLight', '300Light', '400Regular', '500Medium', '600SemiBold'].concat([
  '700Bold',
  '800ExtraBold',
  '900Black',
]);

/** The fonts that the app brings along, and the one that Android has. */
export const fontFiles: Record<string, string> = {
  ...Object.fromEntries(
    ROBOTO.map((cut) => [`Roboto ${cut.slice(0, 3)}`, `@expo-google-fonts/roboto/${cut}/Roboto_${cut}.ttf`]),
  ),
  'Teko-SemiBold': '@expo-google-fonts/teko/600SemiBold/Teko_600SemiBold.ttf',
  Teko: '@expo-google-fonts/teko/600SemiBold/Teko_600SemiBold.ttf',
  Anton: '@expo-google-fonts/anton/400Regular/Anton_400Regular.ttf',
  material: '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialIcons.ttf',
};

const fonts = new Map<string, Font>();

function readFont(name: string): Font {
  const { buffer, byteOffset, length } = readFileSync(require.resolve(fontFiles[name] ?? ''));
  return parse(buffer.slice(byteOffset, byteOffset + length));
}

function fontNamed(name: string): Font {
  const font = fonts.get(name) ?? readFont(name);
  fonts.set(name, font);
  return font;
}

function fontOf({ fontFamily, fontWeight = 400 }: Record<string, unknown>): string {
  if (typeof fontFamily === 'string' && fontFamily in fontFiles) return fontFamily;
  const named: Record<string, number> = { normal: 400, bold: 700 };
  return `Roboto ${named[String(fontWeight)] ?? fontWeight}`;
}

const transforms: Record<string, (text: string) => string> = {
  uppercase: (text) => text.toUpperCase(),
  lowercase: (text) => text.toLowerCase(),
  capitalize: (text) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase()),
};

/** What a text says and how: inner texts take over the look of those around them. */
export function lettersOf(node: Node, outer: Record<string, unknown> = {}): Letters[] {
  const given = Object.entries(node.props).filter(([, value]) => value !== null && value !== undefined);
  const style = { ...outer, ...Object.fromEntries(given) };
  const look = { size: Number(style.fontSize ?? 14), font: fontOf(style), style };
  if (isField(node)) return [{ ...look, text: String(node.props.text || node.props.placeholder || ' ') }];
  if (!node.type.endsWith('RawText')) return node.children.flatMap((child) => lettersOf(child, style));
  const text = String(node.props.text ?? '');
  return [{ ...look, text: transforms[String(style.textTransform)]?.(text) ?? text }];
}

const widths = new Map<string, number>();

/** As a part of the letters' size. */
function advanceOf(text: string, name: string): number {
  const font = fontNamed(name);
  const advances = Array.from(text, (letter) => font.charToGlyph(letter).advanceWidth ?? 0);
  return advances.reduce((sum, advance) => sum + advance, 0) / font.unitsPerEm;
}

function widthOf(text: string, { font, size, style }: Letters): number {
  const key = `${font} ${text}`;
  const width = widths.get(key) ?? advanceOf(text, font);
  widths.set(key, width);
  return width * size + text.length * Number(style.letterSpacing ?? 0);
}

/** The height of a line, as a part of its letters' size. */
export const LINE = 1.172;

/** A text whose box is a part of a pixel too small would break once more. A phone has three to a unit. */
const wholePixels = (length: number) => Math.ceil(length * 3) / 3;

/** How large a text is where it may be `most` px wide, broken into lines as a phone breaks it. */
export function measureText(node: Node): (most: number) => { width: number; height: number } {
  const letters = lettersOf(node);
  const lineHeight = Math.max(
    0,
    ...letters.map(({ size, style }) => Number(style.lineHeight ?? size * LINE)),
  );
  const most = Number(node.props.numberOfLines) || Number.POSITIVE_INFINITY;
  const parts = letters.flatMap((stretch) =>
    (stretch.text.match(/\n|[^\S\n]+|[^\s-]+-*|-+/g) ?? []).map((text) => ({
      text,
      width: text === '\n' ? 0 : widthOf(text, stretch),
    })),
  );

  return (limit) => {
    let lines = 1;
    let widest = 0;
    /** Of the line up to the last letter, of the space after it, and of the word that may still grow. */
    let [line, space, word] = [0, 0, 0];
    let letterCount = 0;
    function endWord() {
      if (word === 0) return;
      // A part of a pixel decides nothing.
      if (line > 0 && line + space + word > limit + 0.5) {
        lines += 1;
        [line, space] = [0, 0];
      }
      line += space + word;
      if (line > limit + 0.5) {
        lines += Math.min(Math.ceil(line / limit), letterCount) - 1;
        line = limit;
      }
      widest = Math.max(widest, line);
      [space, word] = [0, 0];
      letterCount = 0;
    }
    for (const { text, width } of parts) {
      if (text === '\n') {
        endWord();
        lines += 1;
        [line, space] = [0, 0];
      } else if (text.trim() === '') {
        endWord();
        space += width;
      } else {
        word += width;
        letterCount += text.length;
        if (text.endsWith('-')) endWord();
      }
    }
    endWord();
    return {
      width: wholePixels(Math.min(widest, limit)),
      height: wholePixels(Math.min(lines, most) * lineHeight),
    };
  };
}
