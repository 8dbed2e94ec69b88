/*
 * Draws one option as a card with words in its upper half and a picture in its lower half. The
 * parent holds the selection: the card compares it with its own place, reports a press through
 * onClick and changes nothing itself. The same selection goes to the animation hook, whose three
 * styles move the whole card, resize the picture and scale the stars. A price appears over the
 * picture only while the card is selected.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  compare,
  Image,
  type PictureSource,
  PlatformView,
  Rating,
  readableWidth,
  rgba,
  Typography,
  theme,
} from '@/components/MD';
import { serverText } from '@/i18n';
import { CreditsCounter } from '../../shared/CreditsCounter';
import { HighlightedTypography } from '../../shared/HighlightedTypography';
import { useManagerialChoiceAnimations } from './useManagerialChoiceAnimations';

/**
 * Cards of one row must agree on selected, total and imageSize, because each card works out its
 * own movement from them without knowing the others.
 */
interface ManagerialChoiceObjectProps {
  /** Keys of texts. */
  title: string;
  description: string;
  /**
   * Handed on together with the description, for the text that its key stands for.
   */
  descriptionValues?: Record<string, unknown>;
  /** Beside the title. */
  level?: string;
  /** In stars. */
  ranking?: number;
  /**
   * Matters only together with a ranking; a ranking of 0 or none draws no stars at all.
   */
  maxRanking?: number;
  /**
   * A string is drawn so that it covers its frame and may be cropped; any other source counts as
   * an asset and is shown whole.
   */
  image: PictureSource;
  /**
   * Given as a positive number and shown as a negative one, so 15 reads as -15. A price of 0 shows
   * nothing.
   */
  price?: number;
  /** The place of the option that is chosen. */
  selected?: number;
  /**
   * Counted from 0 in the order of the row; it decides whether this card is the selected one and
   * which way it moves.
   */
  index: number;
  /**
   * How many cards stand in the row, from which the animation finds the middle.
   */
  total: number;
  /** The picture's full height in px. */
  imageSize: number;
  /** Without it the card cannot be pressed. */
  onClick?: () => void;
}

/** In px: a narrower card cuts them off. */
const ROOM_FOR_LARGE_STARS = 150;

/** One of the things that the manager can choose. */
export const ManagerialChoiceObject = memo(function ManagerialChoiceObject({
  title,
  description,
  descriptionValues,
  level,
  ranking,
  maxRanking,
  image,
  price,
  selected,
  index,
  total,
  imageSize,
  onClick,
}: ManagerialChoiceObjectProps) {
  // Both sides of the card follow the window, so turning or resizing it renders the card again
  // even when its props stay the same.
  const { width, height } = useWindowDimensions();
  // With nothing selected this is false for every card, as undefined equals no index.
  const isSelected = selected === index;
  const isAsset = typeof image !== 'string';
  const { imageAnimatedStyle, containerAnimatedStyle, scaleStyle } = useManagerialChoiceAnimations(
    selected,
    index,
    total,
    imageSize,
  );
  // Dividing by 2.1 lets two cards stand side by side with a little space left. A readable width
  // of 390 gives (390 - 40) / 2.1, about 167 px and large stars; below 355 the card is narrower
  // than 150 px and gets medium ones.
  const size = { width: (readableWidth(width) - 40) / 2.1, height: height / 3.25 };
  // The moving style sits outside the Pressable, so border, words and touch area travel together.
  // Screen readers meet the card as a radio button, hence the checked state, which must follow
  // isSelected.
  return (
    <Animated.View style={containerAnimatedStyle}>
      <Pressable
        onPress={onClick}
        disabled={!onClick}
        role="radio"
        aria-checked={isSelected}
        aria-label={serverText(title)}
        testID={`option-${index}`}
        style={[styles.card, size, isSelected && styles.selected]}
      >
        <PlatformView style={styles.veil}>
          <PlatformView style={styles.words}>
            <PlatformView style={styles.title}>
              <HighlightedTypography text={title} variant="h6" align="center" />
              {level ? (
                <Typography variant="h7" weight={900} color={theme.palette.warning.focus}>
                  {level}
                </Typography>
              ) : null}
            </PlatformView>
            {ranking ? (
              <Animated.View style={scaleStyle}>
                <Rating
                  value={ranking}
                  maxStars={maxRanking}
                  size={size.width < ROOM_FOR_LARGE_STARS ? 'medium' : 'large'}
                  iconColor="warning"
                />
              </Animated.View>
            ) : null}
            <PlatformView style={styles.description}>
              <HighlightedTypography
                text={description}
                values={descriptionValues}
                variant="body2"
                align="center"
                highlightColor={theme.palette.warning.focus}
              />
            </PlatformView>
          </PlatformView>
          <PlatformView style={styles.pictureHalf}>
            <Animated.View style={[styles.picture, isAsset && styles.whole, imageAnimatedStyle]}>
              <Image src={image} width="100%" height="100%" resizeMode={isAsset ? 'contain' : 'cover'} />
            </Animated.View>
          </PlatformView>
        </PlatformView>
        {price && isSelected ? (
          <PlatformView style={styles.price}>
            <CreditsCounter
              noTitle
              credits={-price}
              creditsFontSize={18}
              creditsColor="error"
              iconPosition="right"
              iconSize={16}
              minWidth={0}
              containerBorderColor={theme.palette.error.main}
              containerBackgroundColor={theme.palette.background.general_color}
              borderWidth={1.5}
              borderRadius={2}
              px={1}
              py={0.25}
            />
          </PlatformView>
        ) : null}
      </Pressable>
    </Animated.View>
  );
}, compare);

/**
 * The words and the picture share the height equally through flex: 1. The picture's animated
 * height is in px and may outgrow its half: pictureHalf then crops it, while whole caps an asset
 * at that half so that nothing of it is cut off.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: 'white',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.palette.background.general_color,
  },
  selected: { borderColor: theme.palette.warning.main },
  veil: { flex: 1, backgroundColor: rgba('white', 0.08) },
  words: { flex: 1, alignItems: 'center', padding: 8, gap: 4 },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
  },
  description: { flex: 1, justifyContent: 'center', maxWidth: 160 },
  pictureHalf: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  picture: { width: '100%' },
  whole: { maxHeight: '100%' },
  price: { position: 'absolute', bottom: 10, left: 0, right: 0, alignItems: 'center' },
});
