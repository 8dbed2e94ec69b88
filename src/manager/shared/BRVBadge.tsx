/*
 * Draws a team badge with effects behind it that depend on its level. The level selects a look
 * from a table, and the look supplies the colour of the glow and, where there is one, the flame
 * animation. Flames, glow and picture are rendered in that order, so the picture ends up on top.
 * The component is memoized with `compare`, which decides whether new props lead to a new
 * rendering.
 */
import { memo } from 'react';
import { Platform, Pressable, StyleSheet } from 'react-native';
import { type Animation, assets } from '@/assets';
import { compare, Image, PlatformView } from '@/components/MD';
import { AnimationPlayer } from '@/platform/animationPlayer';
import { Glow } from './Glow';

interface BRVBadgeProps {
  url?: string;
  /** In px. */
  size?: number;
  /** 1 to 4: how rare it is. */
  level?: number;
  /** Flames in the level's colour. Phones that draw no soft glow show them always. */
  aura?: boolean;
  /** Lifts a common badge from its ground. */
  shadow?: boolean;
  onClick?: () => void;
  'aria-label'?: string;
  testID?: string;
}

interface LevelLook {
  glow: string;
  aura?: Animation;
}

const { animation } = assets;
/**
 * Kept apart from the table because it serves twice: level 4 adds red flames to it, and levels
 * beyond the table use it as it is, without flames.
 */
const rarest: LevelLook = { glow: '#fe595d' };
const looks: Readonly<Record<number, LevelLook | undefined>> = {
  1: { glow: '#5ecafd', aura: animation.blue },
  2: { glow: '#71fc7a', aura: animation.green },
  3: { glow: '#e1faa7', aura: animation.yellow },
  4: { ...rarest, aura: animation.red },
};

/** A manager's team badge. */
export const BRVBadge = memo(function BRVBadge({
  url,
  size = 30,
  level = 0,
  aura = false,
  shadow = false,
  onClick,
  'aria-label': label,
  testID,
}: BRVBadgeProps) {
  // Level 0 has no look at all, level 3 takes its entry from the table, and level 5, which has
  // none, falls back to `rarest`.
  const look = level > 0 ? (looks[level] ?? rarest) : undefined;
  // Asking for an aura is not enough, as the look must have one too: levels 0 and 5 stay without
  // flames on every platform.
  const flames = aura || Platform.OS === 'android' ? look?.aura : undefined;
  // The animation is drawn larger than its box and cut off by it. For a size of 30 the box is 33
  // by 39 px and the animation gets a size of 60.
  return (
    <Pressable
      disabled={!onClick}
      onPress={onClick}
      testID={testID}
      {...(onClick && { role: 'button' })}
      aria-label={label}
      style={[styles.box, { width: size, height: size }]}
    >
      {flames ? (
        <PlatformView style={[styles.aura, { width: size * 1.1, height: size * 1.3 }]} pointerEvents="none">
          <AnimationPlayer animation={flames} size={size * 2} autoPlay loop />
        </PlatformView>
      ) : null}
      {look ? <Glow size={size} color={look.glow} /> : null}
      {!look && shadow ? <Glow size={size} color="#000000" opacity={0.7} /> : null}
      <Image src={url} newLibrary width={size} height={size} resizeMode="contain" />
    </Pressable>
  );
}, compare);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  aura: { position: 'absolute', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
