import { Typography, type TypographyProps } from '@/components/MD';
import { RichText, serverText } from '@/i18n';

interface HighlightedTypographyProps extends Omit<TypographyProps, 'children' | 'highlightColor'> {
  /** The key of a text of the game, or the words themselves. */
  text: string | undefined;
  values?: Record<string, unknown>;
  highlightColor?: string;
}

/** What the game says, with its highlights in a colour of their own. */
export function HighlightedTypography({
  text,
  values,
  highlightColor = 'warning',
  ...look
}: HighlightedTypographyProps) {
  if (!text) return null;
  const tags = { highlight: <Typography variant="inherit" color={highlightColor} /> };
  return (
    <Typography {...look}>
      <RichText text={serverText(text, values)} tags={tags} />
    </Typography>
  );
}
