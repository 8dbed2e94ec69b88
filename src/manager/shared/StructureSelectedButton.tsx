/*
 * Draws a square tile with a picture, a price tag in its corner, and a caption with the level
 * beneath. The side of the square is worked out from the window's width, so that a given number of
 * tiles fits in a row. Only a tile with `onClick` can be pressed and has the role of a button.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import {
  Coin,
  Image,
  type PictureSource,
  PlatformView,
  Rating,
  readableWidth,
  Typography,
  View,
} from '@/components/MD';

interface StructureSelectedButtonProps {
  url?: PictureSource;
  /** Under the tile. "Stadio" has five levels, anything else three. */
  type: string;
  level?: number;
  /**
   * Shows the level as stars; without it the level is written as a number after "Lvl".
   */
  levelType?: 'star';
  /** Tiles in a row. */
  size?: number;
  /**
   * 0 gives no tag, just like no price.
   */
  price?: number;
  typeColor?: string;
  onClick?: () => void;
  testID?: string;
}

/** One of the manager's structures, as a square. */
export function StructureSelectedButton({
  url,
  type,
  level = 0,
  levelType,
  size = 3,
  price,
  typeColor = 'textSecondary',
  onClick,
  testID,
}: StructureSelectedButtonProps) {
  const { width } = useWindowDimensions();
  // 40 px of the row are left free. If `readableWidth` gives 400, three tiles get a side of 120
  // each, with corners of 19.2.
  const side = (readableWidth(width) - 40) / size;
  return (
    <View
      clickable={Boolean(onClick)}
      onClick={onClick}
      {...(onClick && { role: 'button' })}
      alignItems="center"
      spacing={1}
      testID={testID}
    >
      <PlatformView style={[styles.square, { width: side, height: side, borderRadius: 0.16 * side }]}>
        <Image src={url} newLibrary width={side} height={side} resizeMode="contain" />
        {price ? (
          <View
            direction="row"
            alignItems="center"
            spacing={0.5}
            px={0.75}
            borderRadius={1}
            backgroundColor="secondary"
            style={styles.price}
          >
            <Coin size={14} />
            <Typography variant="h7">{price}</Typography>
          </View>
        ) : null}
      </PlatformView>
      <View alignItems="center">
        <Typography fontSize={16} color={typeColor} noWrap>
          {type}
        </Typography>
        {levelType === 'star' ? (
          <Rating value={level} size="medium" maxStars={type === 'Stadio' ? 5 : 3} />
        ) : (
          <Typography variant="h6" color="contrast">
            Lvl {level}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * The tag is placed from the square's lower right corner, and `overflow` trims the picture to the
 * round corners.
 */
const styles = StyleSheet.create({
  square: { borderWidth: 1, borderColor: 'white', backgroundColor: 'rgba(0, 0, 0, 0.5)', overflow: 'hidden' },
  price: { position: 'absolute', right: 5, bottom: 7 },
});
