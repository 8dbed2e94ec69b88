/*
 * Stacks the event's card from back to front: a background picture, a band with the stadium and
 * the opponent, and a shade that carries the text. Later children are drawn over earlier ones, so
 * their order matters. The caller's measures size the two figures, while the window's width
 * decides only the size of the headline.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { assets } from '@/assets';
import { alpha, Image, PlatformView, Typography, theme, View } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import type { BRVEvent } from '@/store/records/game';

interface EventTileProps {
  event: BRVEvent;
  /** Of the tile that the card fills, in px. */
  width: number;
  /**
   * Both figures take the full height, even though the band that holds them is only 115 px high.
   */
  height: number;
}

/** The week's special opponent in his stadium. */
export function EventTile({ event, width, height }: EventTileProps) {
  // Below 400 px of window the headline drops from `h6` to `h7`.
  const { width: windowWidth } = useWindowDimensions();
  const { day, image, expert, brvInfo } = event;
  // The shade runs from this colour at zero alpha to the same colour in full. Its three stops are
  // evenly spaced, so it is already full at half height and the text below stands on an even
  // ground.
  const ground = theme.palette.background.general_color;
  return (
    <View flex1 justify="flex-end" backgroundColor={ground}>
      <PlatformView style={StyleSheet.absoluteFill}>
        <Image src={assets.background.event_background} width="100%" height="100%" />
      </PlatformView>
      <PlatformView style={styles.band}>
        <PlatformView style={[styles.stadium, { width: width * 1.3, height }]}>
          <Image src={brvInfo?.userItem?.url} width="100%" height="100%" resizeMode="contain" />
        </PlatformView>
        <PlatformView style={[styles.opponent, { width: (width * 2.8) / 3, height }]}>
          <Image src={image} width="100%" height="100%" resizeMode="contain" />
        </PlatformView>
      </PlatformView>
      <LinearGradient colors={[alpha(ground, 0), ground, ground]} style={styles.shade}>
        <Typography variant="h8" fontSize={10} color="textSecondary" noWrap>
          {` ${translation.t('special_event_day', { day })}`}
        </Typography>
        <Typography variant={windowWidth < 400 ? 'h7' : 'h6'}>
          <RichText
            text={translation.t('expert_in_brivolo', { expertName: expert?.name })}
            tags={{ 0: <Typography variant="inherit" color="contrast" weight={900} /> }}
          />
        </Typography>
      </LinearGradient>
    </View>
  );
}

/**
 * The negative offsets push the figures past the tile's edges, and the surrounding tile clips
 * them. In a tile 150 px wide the stadium is 195 wide and spans -80 to 115, the opponent is 140
 * wide and spans 48 to 188, so they overlap between 48 and 115.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, width: '100%', height: 115 },
  stadium: { position: 'absolute', left: -80, top: 5 },
  opponent: { position: 'absolute', right: -38, top: 0 },
  shade: { minHeight: 100, justifyContent: 'flex-end', padding: 8, opacity: 0.9 },
});
