/*
 * Turns the selection of a row of cards into the animated styles of one card. An effect drives
 * shared values towards their goals when the selection changes, and the styles read those values
 * on each frame. How far the card moves is worked out during rendering, apart from how far the
 * movement has come, which runs from 0 to 1.
 */
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

const quick = { damping: 25, stiffness: 200 };
const slow = { damping: 25, stiffness: 180 };
/** In ms. */
const GROWTH = 400;
const FADE_DELAY = 100;

/** The chosen card grows and moves towards the middle; the others fade and make room. */
export function useManagerialChoiceAnimations(
  selected: number | undefined,
  index: number,
  total: number,
  imageSize: number,
) {
  const { width } = useWindowDimensions();
  const hasChoice = selected !== undefined;
  const isSelected = selected === index;
  const isOther = hasChoice && !isSelected;

  // The shared values start as if nothing were selected, so a card mounted with a selection
  // already made still grows into place.
  const imageHeight = useSharedValue(imageSize * 0.5);
  const fade = useSharedValue(0);
  const starScale = useSharedValue(1);
  const shift = useSharedValue(0);

  useEffect(() => {
    imageHeight.set(withTiming(imageSize * (isSelected ? 0.65 : 0.5), { duration: GROWTH }));
    starScale.set(withSpring(isSelected ? 1.1 : 1, quick));
    shift.set(withSpring(hasChoice ? 1 : 0, quick));
    // The fade starts 100 ms after the other movements. The cleanup stops a waiting timer, so a
    // quick change of mind cannot start an outdated fade.
    const timer = setTimeout(() => fade.set(withSpring(hasChoice ? 1 : 0, slow)), FADE_DELAY);
    return () => clearTimeout(timer);
  }, [imageHeight, fade, starScale, shift, imageSize, isSelected, hasChoice]);

  // The selected card moves a quarter of the window towards the middle and the others 0.3 of it
  // away from the selected one. With two cards and a width of 400, choosing index 0 moves it by
  // +100 and its neighbour by +120. The middle one of three stays, since its sign is 0, and so
  // does a single card.
  function targetShift(): number {
    if (total === 1 || !hasChoice) return 0;
    if (isSelected) return (Math.sign((total - 1) / 2 - index) * width) / 4;
    return (index < selected ? -1 : 1) * 0.3 * width;
  }
  const target = targetShift();

  const imageAnimatedStyle = useAnimatedStyle(() => ({ height: imageHeight.get() }));
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: starScale.get() }] }));
  // When the selection jumps from one card to another, shift stays at 1 and only target changes;
  // the spring around translateX is what makes that jump glide.
  const containerAnimatedStyle = useAnimatedStyle(() => ({
    zIndex: isSelected ? 1 : 0,
    opacity: isOther ? interpolate(fade.get(), [0, 1], [1, 0.6]) : 1,
    transform: [
      { translateX: withSpring(interpolate(shift.get(), [0, 1], [0, target]), slow) },
      { scale: withSpring(isSelected ? 1.25 : 1, quick) },
    ],
  }));
  return { imageAnimatedStyle, containerAnimatedStyle, scaleStyle };
}
