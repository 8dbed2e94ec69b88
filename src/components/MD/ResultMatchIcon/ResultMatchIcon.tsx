import type { ReactNode } from 'react';
import { fillUnder } from '../colors/shades';
import { Tooltip } from '../Tooltip/Tooltip';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { ViewProps } from '../View/ViewProps';

interface ResultMatchIconProps extends Omit<ViewProps, 'children' | 'backgroundColor'> {
  /** Of one club. */
  result: 'win' | 'draw' | 'loss';
  /** Explains the badge when it is pressed. */
  title?: ReactNode;
  /** In px, like the font. */
  size?: number;
  fontSize?: number;
}

const { palette } = theme;

const LOOKS = {
  win: { letter: 'V', color: palette.success.main },
  loss: { letter: 'X', color: palette.error.main },
  draw: { letter: '-', color: palette.colors.grey[500] },
} as const;

/** How a match ended for a club. */
export function ResultMatchIcon({
  result,
  title,
  size = 20,
  fontSize = 11,
  ...circle
}: ResultMatchIconProps) {
  const { letter, color } = LOOKS[result] ?? LOOKS.draw;
  return (
    <Tooltip title={title} inRow>
      <View
        centerCenter
        borderRadius={100}
        backgroundColor={fillUnder(palette.text.primary, color)}
        {...circle}
        style={{ width: size, height: size }}
      >
        <Typography weight={900} fontSize={fontSize} sx={{ lineHeight: fontSize }}>
          {letter}
        </Typography>
      </View>
    </Tooltip>
  );
}
