/*
 * Shows a score on a blue gradient. A side that is null or undefined stays blank while a 0 is
 * printed: 2 and 0 give "2 - 0", 2 and null give "2 - ".
 */
import { Typography, View } from '@/components/MD';

interface ScoreBoxProps {
  home?: number | null;
  away?: number | null;
  minWidth?: number;
}

export function ScoreBox({ home, away, minWidth = 50 }: ScoreBoxProps) {
  return (
    <View
      gradient
      backgroundColor="#264CD2"
      backgroundColor2="#3CAEEE"
      borderRadius={1.5}
      px={0.75}
      py={0.25}
      minWidth={minWidth}
      centerCenter
    >
      <Typography variant="h7" weight={700} color="white" sx={{ fontVariant: ['tabular-nums'] }}>
        {`${home ?? ''} - ${away ?? ''}`}
      </Typography>
    </View>
  );
}
