/*
 * Sizes and composes the invitation's pictures for the window at hand. The upper half holds the
 * event's ground and creator, the lower half the medals with this creator's own medal on top.
 * Gradients in the page's colour hide the pictures' edges. Everything hangs on one computed
 * height, which both halves share, and the component has no state or actions.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { assets } from '@/assets';
import { Image, PlatformView, readableWidth, rgba, theme } from '@/components/MD';
import type { BRVEvent } from '@/store/records/game';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { medalPicture } from '../../shared/gamePictures';

/** In px: what the invitation's texts and its button take of the window. */
const REST = 350;
/** Of the medals' picture. */
const RATIO = 1.56;

/** The event's ground and creator over what there is to win. The pictures fade into the page. */
export function InvitationScene({ event }: { event: BRVEvent }) {
  const window = useWindowDimensions();
  // What REST leaves of the window is held between 300 and 460, then halved. A window of 700 gives
  // 350 / 2 = 175; at 650 or less it stays 150, and at 810 or more 230. The medals are at most
  // RATIO times this wide, so their half never grows taller than it: 273 wide for 175.
  const height = Math.min(460, Math.max(300, window.height - REST)) / 2;
  return (
    <PlatformView style={{ width: '100%', maxWidth: readableWidth(window.width) }}>
      <PlatformView style={{ height }}>
        <PlatformView style={styles.stadium}>
          <Image
            src={event.brvInfo.userItem.url}
            newLibrary
            width="100%"
            height="100%"
            resizeMode="contain"
          />
        </PlatformView>
        <PlatformView style={styles.creator}>
          <Image src={event.image} newLibrary width="100%" height="100%" resizeMode="contain" />
        </PlatformView>
        <LinearGradient colors={[clear, ground]} locations={[0.55, 1]} style={StyleSheet.absoluteFill} />
      </PlatformView>
      <PlatformView style={[styles.medals, { maxWidth: RATIO * height }]}>
        <Image src={assets.general.creators_medals} width="100%" height="100%" />
        <LinearGradient colors={edges} locations={[0, 0.3, 0.8, 1]} style={StyleSheet.absoluteFill} />
        <LinearGradient
          colors={edges}
          locations={[0, 0.1, 0.9, 1]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
        <PlatformView style={styles.medal}>
          <CreatorBadge height={100} shadow={false} absolute={false} src={medalPicture(event.creator_id)} />
        </PlatformView>
      </PlatformView>
    </PlatformView>
  );
}

/**
 * These constants stand below the component but are read only when it renders, after the module
 * has been evaluated.
 */
const ground = theme.palette.background.primary;
const clear = rgba(ground, 0);
/**
 * Solid at both ends and clear between. It is laid over the medals twice, from top to bottom and
 * from left to right, so all four sides fade. Each use needs four locations, one per colour.
 */
const edges = [ground, clear, clear, ground] as const;

/**
 * The medal's negative top lifts it 40 into the upper half, across the seam between the two.
 */
const styles = StyleSheet.create({
  stadium: { position: 'absolute', left: 0, width: '70%', height: '100%', opacity: 0.6 },
  creator: { position: 'absolute', right: 0, width: '50%', height: '100%' },
  medals: { width: '100%', aspectRatio: RATIO, alignSelf: 'center' },
  medal: { position: 'absolute', top: -40, right: 0 },
});
