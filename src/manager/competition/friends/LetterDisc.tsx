/*
 * Draws a circle with the first letter of a name over a gradient chosen from the whole name; an
 * empty name gives a disc without a letter, and screen readers skip it.
 */
import { getRandomGradient, Typography, View } from '@/components/MD';

interface LetterDiscProps {
  name: string;
  /** In px. */
  size: number;
}

/** Stands for somebody without a badge. */
export function LetterDisc({ name, size }: LetterDiscProps) {
  return (
    <View
      centerCenter
      aria-hidden
      gradient={getRandomGradient(name || 'test')}
      borderRadius={size}
      style={{ width: size, height: size }}
    >
      <Typography variant="h7" uppercase>
        {name.charAt(0)}
      </Typography>
    </View>
  );
}
