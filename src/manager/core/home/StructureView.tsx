/*
 * Lets the manager leaf through the owned buildings in a carousel, with arrows and thumbnails as
 * further ways to move it. Everything counts in one list, structures, which is derived from the
 * fetched info. The position exists twice: progress is the fractional one that drives the animated
 * styles, and shown is the rounded one that picks the texts and the arrows' neighbours. Arrows and
 * thumbnails don't set either of them; they scroll the carousel, which reports back. Pressing a
 * picture opens the selection page for that type.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';
import { useGetBRVInfo } from '@/api/game/hooks';
import {
  Flag,
  Icon,
  IconButton,
  Image,
  PlatformView,
  Rating,
  readableWidth,
  rgba,
  Typography,
  theme,
  View,
} from '@/components/MD';
import type { BRVUserItem, StructureCategory, StructureType } from '@/store/records/game';
import { itemCity, itemName } from '../../shared/itemNames';
import { BonusLine } from './BonusLine';
import { maxLevel, structureBonus } from './structureBonus';

/**
 * This order is the order of the slides and thumbnails, whatever order the items arrive in.
 */
const types: readonly StructureType[] = ['stadium', 'youth', 'hq'];
const PICTURE_HEIGHT = 239;
/** In px: before that a drag belongs to the page. */
const FIRST_PIXELS = 10;

/**
 * Narrows an item to one that surely has a category. The cast to it below holds because category
 * is tested first.
 */
type Structure = BRVUserItem & { category: StructureCategory };

/** The manager's buildings, to leaf through. */
export function StructureView() {
  const navigation = useNavigation();
  const [info] = useGetBRVInfo();
  const { width } = useWindowDimensions();
  const carousel = useRef<CarouselRef>(null);
  // A shared value, so the words and thumbnails can follow a drag frame by frame without rendering
  // the component again.
  const progress = useSharedValue(0);
  // Follows progress, rounded and held within the list: 1.4 gives 1, 1.5 gives 2, and an overshoot
  // to 2.3 with three buildings stays 2. The texts thus change at the halfway point, just where
  // their opacity reaches 0, so the swap is not seen. A different rounding or fade would break
  // that match.
  const [shown, setShown] = useState(0);
  // Takes the first item found for each type and leaves no gap for a type that is missing: with
  // only a stadium and an hq, the hq has index 1. The indexes of the carousel, the arrows and the
  // thumbnails all refer to this list, not to types.
  const structures = types.flatMap((type) => {
    const item = info?.items.find(({ category }) => category?.type === type);
    return item?.category ? [item as Structure] : [];
  });
  // Falls back on the first building if the list has become shorter than shown, and is undefined
  // only for an empty list.
  const structure = structures[shown] ?? structures[0];
  /** While a building gives way to the next one its words are out of sight. */
  const words = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value - Math.floor(progress.value), [0, 0.5, 1], [1, 0, 1]),
  }));
  // Nothing is drawn before the info arrives or when no building is owned. This has to stay below
  // the hooks, which must run on every render.
  if (!structure) return null;

  const { category, country } = structure;
  const city = itemCity(structure);
  const open = (type: string) => navigation.navigate('Seleziona Struttura', { from: 'Home', type });
  // Does nothing while the carousel isn't mounted. The index isn't checked here: the arrows are
  // disabled at the ends of the list, and the thumbnails pass their own index.
  const slide = (index: number) => carousel.current?.scrollTo({ index, animated: true });
  return (
    <View px={2} spacing={1}>
      <View
        backgroundColor="general_color"
        border={`1px solid ${rgba('white', 0.2)}`}
        borderRadius={3}
        overflow="hidden"
        pb={2}
      >
        <Animated.View style={[styles.words, words]}>
          <BonusLine category={category} />
          <View direction="row" alignItems="center" spacing={1}>
            <Typography variant="h7" noWrap>
              {itemName(structure)}
            </Typography>
            {country ? <Flag country={country} height={10} /> : null}
            {city ? (
              <Typography color="textSecondary" noWrap>
                {city}
              </Typography>
            ) : null}
          </View>
        </Animated.View>
        <PlatformView style={styles.disc} pointerEvents="none">
          <Animated.View style={words}>
            <Typography variant="h4" color="black" noWrap>
              {structureBonus(category)}
            </Typography>
          </Animated.View>
        </PlatformView>
        <Carousel
          ref={carousel}
          data={structures}
          keyExtractor={({ category }) => category.type}
          progress={progress}
          onProgressChange={(value) =>
            setShown(Math.min(Math.max(Math.round(value), 0), structures.length - 1))
          }
          onConfigurePanGesture={(pan) => pan.activeOffsetX([-FIRST_PIXELS, FIRST_PIXELS])}
          style={{ width: readableWidth(width) - 34, height: PICTURE_HEIGHT }}
          renderItem={({ item }) => (
            <Pressable
              onPress={() => open(item.category.type)}
              role="button"
              aria-label={item.category.name}
              testID={`structure-${item.category.type}`}
              style={styles.slide}
            >
              <Image src={item.url} newLibrary width="100%" height={PICTURE_HEIGHT} resizeMode="contain" />
            </Pressable>
          )}
        />
        <View direction="row" justify="space-between" alignItems="center" px={2}>
          <Arrow
            icon="arrow_back_ios"
            to={structures[shown - 1]?.category.name}
            onClick={() => slide(shown - 1)}
          />
          <View alignItems="center">
            <Rating
              size="xLarge"
              value={category.level}
              maxStars={maxLevel(category)}
              emptyIconColor={theme.palette.text.light.secondary}
            />
            <Animated.View style={words}>
              <Typography variant="h5" align="center" noWrap>
                {category.name}
              </Typography>
            </Animated.View>
          </View>
          <Arrow
            icon="arrow_forward_ios"
            to={structures[shown + 1]?.category.name}
            onClick={() => slide(shown + 1)}
          />
        </View>
      </View>
      <View direction="row" spacing={1}>
        {structures.map(({ category: { type, name }, url }, index) => (
          <Thumbnail
            key={type}
            url={url}
            label={name}
            place={index}
            progress={progress}
            onClick={() => slide(index)}
          />
        ))}
      </View>
    </View>
  );
}

interface ArrowProps {
  icon: 'arrow_back_ios' | 'arrow_forward_ios';
  /** The building that it brings; there is no arrow without one. */
  to?: string;
  onClick: () => void;
}

function Arrow({ icon, to, onClick }: ArrowProps) {
  // Without a neighbour the arrow is invisible and disabled but keeps its 44 by 44 box, so the
  // stars and the name between the arrows don't shift at the first and last building.
  return (
    <IconButton
      backgroundColor="transparent"
      disabled={!to}
      onClick={onClick}
      aria-label={to}
      style={{ opacity: to ? 1 : 0, width: 44, height: 44 }}
    >
      <Icon name={icon} fontSize={22} color={theme.palette.text.light.secondary} />
    </IconButton>
  );
}

interface ThumbnailProps {
  url?: string;
  label: string;
  /**
   * The index in structures, on the same scale as progress.
   */
  place: number;
  progress: SharedValue<number>;
  onClick: () => void;
}

function Thumbnail({ url, label, place, progress, onClick }: ThumbnailProps) {
  // Fades with the distance between the carousel and this place. At a progress of 0.25 the first
  // thumbnail has 0.75, the second 0.25 and the third 0, so the highlight seems to pass from one
  // to the next during a drag.
  const highlight = useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - Math.abs(progress.value - place)) }));
  return (
    <Pressable onPress={onClick} role="button" aria-label={label} style={styles.thumbnail}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.highlight, highlight]} />
      <Image src={url} newLibrary width="100%" height={95} resizeMode="contain" />
    </Pressable>
  );
}

/**
 * The disc takes up 82 from the right edge (22 + 60). The words' right padding of 96 keeps long
 * names 14 away from it.
 */
const styles = StyleSheet.create({
  words: { gap: 8, alignItems: 'flex-start', paddingTop: 16, paddingLeft: 16, paddingRight: 96 },
  disc: {
    position: 'absolute',
    top: 16,
    right: 22,
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FBC741',
  },
  slide: { flex: 1, justifyContent: 'center' },
  thumbnail: { flex: 1, minHeight: 95, borderRadius: 10, overflow: 'hidden' },
  highlight: { backgroundColor: rgba('white', 0.1) },
});
