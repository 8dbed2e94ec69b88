/*
 * Reads an unchecked published value into the text, box and lettering of a notice. The switch and
 * the text are tested first and decide whether there is a notice at all. Each styling field is
 * then read by itself, so one of the wrong type is left undefined and costs nothing else.
 */
import type { TypographyProps, ViewProps } from '@/components/MD';

interface LineupNotice {
  text: string;
  box: Pick<ViewProps, 'backgroundColor' | 'px' | 'py' | 'mt'>;
  look: Pick<TypographyProps, 'color' | 'weight' | 'align'>;
}

const aligns = ['left', 'center', 'right'] as const;

/** What the game's makers want to say above the lineup, as they publish it; nothing unless it is to be seen. */
export function lineupNotice(published: unknown): LineupNotice | undefined {
  if (typeof published !== 'object' || published === null) return undefined;
  const fields = published as Readonly<Record<string, unknown>>;
  const { visible, text } = fields;
  // The switch has to be the boolean itself: 1 or 'true' shows nothing.
  if (visible !== true || typeof text !== 'string' || !text) return undefined;

  const wordOf = (name: string) => (typeof fields[name] === 'string' ? fields[name] : undefined);
  const sizeOf = (name: string) => (typeof fields[name] === 'number' ? fields[name] : undefined);
  return {
    text,
    box: {
      backgroundColor: wordOf('backgroundColor'),
      px: sizeOf('px'),
      py: sizeOf('py'),
      mt: sizeOf('mt'),
    },
    look: {
      color: wordOf('textColor'),
      weight: (wordOf('textWeight') ?? sizeOf('textWeight')) as TypographyProps['weight'],
      align: aligns.find((align) => align === fields.textAlign),
    },
  };
}
