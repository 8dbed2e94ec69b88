/*
 * Draws a season's places as soft spots over a picture of the pitch. The points become groups of
 * equal heat, each group gets a look for its halo and one for its core, and SoftDiscs draws all
 * places of a group at once. While the points load, and when there are none, the bare pitch is
 * shown.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg from 'react-native-svg';
import type { Heatmap } from '@/api/main/players';
import { compare, Image, type ImageProps, View } from '@/components/MD';
import { appear } from '@/components/MD/styles/appear';
import { heatSpots } from './heatSpots';
import { SoftDiscs } from './SoftDiscs';
import { coreLook, haloLook } from './spotLook';

interface PlayerHeatmapProps {
  /** Absent while it loads, null when there is none. */
  heatmapData?: Heatmap | null;
  pitchImage: ImageProps['src'];
  /** In px. */
  width: number;
  /** In units of 4 px. */
  borderRadius?: number;
}

/**
 * Width by height: a map 302 px wide is 200 px high.
 */
const PITCH_RATIO = 1.51;
/** The share of the width and height in which the player's places are drawn. */
const SURFACE = 0.93;

/** Where a player was on the pitch in a season: the more often, the redder. */
export const PlayerHeatmap = memo(function PlayerHeatmap(props: PlayerHeatmapProps) {
  const { heatmapData, pitchImage, width, borderRadius = 3 } = props;
  const height = width / PITCH_RATIO;
  return (
    <View
      centerCenter
      overflowHidden
      borderRadius={borderRadius}
      backgroundColor="black"
      style={{ width: width - 16, height }}
      testID="player-heatmap"
    >
      <Image
        src={pitchImage}
        width="100%"
        height="100%"
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
      {heatmapData?.points.length ? (
        <Animated.View style={[styles.overlay, fadeIn]}>
          <HeatSpots points={heatmapData.points} mapWidth={width} mapHeight={height} />
        </Animated.View>
      ) : null}
    </View>
  );
}, compare);

interface HeatSpotsProps {
  points: Heatmap['points'];
  /**
   * The whole map's measures, not those of the smaller surface, since the looks of the spots are
   * shares of the map's width.
   */
  mapWidth: number;
  mapHeight: number;
}

function HeatSpots({ points, mapWidth, mapHeight }: HeatSpotsProps) {
  // A map of 300 px by 198.68 px gives a surface of 279 px by 184.77 px, which the overlay centres
  // on the pitch.
  const [width, height] = [mapWidth * SURFACE, mapHeight * SURFACE];
  // The groups come coolest first, and SVG paints later elements over earlier ones, so hotter
  // spots end on top. Halos and cores are drawn in two passes for the same reason: in a single
  // one, the halo of a hot group would cover the cores of cooler ones.
  const groups = heatSpots(points, width, height);
  return (
    <Svg width={width} height={height}>
      {groups.map(({ heat, centres }) => (
        <SoftDiscs key={`halo ${heat}`} centres={centres} disc={haloLook(heat, mapWidth)} />
      ))}
      {groups.map(({ heat, centres }) => (
        <SoftDiscs key={`core ${heat}`} centres={centres} disc={coreLook(heat, mapWidth)} />
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

/**
 * Filling backwards applies the first frame during the delay too; without it the spots would show
 * at full strength for 50 ms before they fade in.
 */
const fadeIn = {
  animationName: appear,
  animationDuration: 300,
  animationDelay: 50,
  animationFillMode: 'backwards',
} as const;
