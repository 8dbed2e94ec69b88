import { useMiddleCut } from '@/platform/middleCut';
import { Typography, type TypographyProps } from '../Typography/Typography';

interface NameLineProps extends Omit<TypographyProps, 'children' | 'noWrap' | 'maxLines'> {
  children: string;
}

/**
 * A name in one line as wide as its place. Where it is too long, its middle makes way: a copy's name differs from the
 * original's at the end.
 */
export function NameLine({ children, ...look }: NameLineProps) {
  return <Typography noWrap {...look} {...useMiddleCut(children)} />;
}
