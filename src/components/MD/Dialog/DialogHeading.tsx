/*
 * Draws the title and the smaller line below it, each only where it has text.
 */
import { Typography } from '../Typography/Typography';
import { View } from '../View/View';

interface DialogHeadingProps {
  title?: string;
  subTitle?: string;
  fullScreen: boolean;
}

/**
 * In a full screen the title leaves 5.5 units of 8 px free at both sides, which is 44 px, the
 * width of the X. In a box it is held to 75% of the width instead.
 */
export function DialogHeading({ title, subTitle, fullScreen }: DialogHeadingProps) {
  return (
    <>
      {title ? (
        // Leaves the corner to the X.
        <View pt={2} px={fullScreen ? 5.5 : 1} style={{ width: fullScreen ? '100%' : '75%' }}>
          <Typography variant="h5" role="heading" capitalize align="center">
            {title}
          </Typography>
        </View>
      ) : null}
      {subTitle ? (
        <Typography variant="subtitle2" color="textSecondary" align="center">
          {subTitle}
        </Typography>
      ) : null}
    </>
  );
}
