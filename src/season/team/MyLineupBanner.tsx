import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Image, PlatformView, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';

interface MyLineupBannerProps {
  onClick?: () => void;
  title?: string;
  desc?: string;
  /** Of the texts. */
  size?: 'small' | 'large';
  /** Floats over the middle of its box's foot; else the banner fills its box. */
  absolute?: boolean;
  /** Of a floating banner, in px. */
  bottomMargin?: number;
  testID?: string;
}

/** Leads to one's own team and its best eleven. */
export function MyLineupBanner({
  onClick,
  title,
  desc,
  size = 'small',
  absolute = false,
  bottomMargin,
  testID,
}: MyLineupBannerProps) {
  const isLarge = size === 'large';
  return (
    <Pressable
      onPress={onClick}
      disabled={!onClick}
      role={onClick && 'button'}
      aria-label={title || translation.t('recommended_formation_label')}
      testID={testID}
      style={({ pressed }) => [
        styles.box,
        absolute ? [styles.floating, { bottom: bottomMargin }] : styles.filling,
        pressed && styles.pressed,
      ]}
    >
      <LinearGradient colors={WINE} start={BOTTOM_LEFT} end={TOP_RIGHT} style={StyleSheet.absoluteFill} />
      <PlatformView style={styles.pitch}>
        <Image src={assets.general.field_round} width={PITCH} height={PITCH} />
      </PlatformView>
      {title || desc ? (
        <PlatformView style={styles.texts}>
          {title ? <Typography variant={isLarge ? 'h6' : 'h8'}>{title}</Typography> : null}
          {desc ? (
            <Typography variant={isLarge ? 'body2' : 'body3'} color="textSecondary">
              {desc}
            </Typography>
          ) : null}
        </PlatformView>
      ) : null}
    </Pressable>
  );
}

const WINE = ['#5B0E45', '#8F2748'] as const;
const BOTTOM_LEFT = { x: 0, y: 1 };
const TOP_RIGHT = { x: 1, y: 0 };
/** In px. */
const PITCH = 45;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    overflow: 'hidden',
  },
  /** The box cuts off what stands out of it, the keyboard's ring too. */
  filling: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 8, borderRadius: 16, outlineOffset: -4 },
  floating: {
    position: 'absolute',
    alignSelf: 'center',
    maxWidth: '90%',
    padding: 8,
    borderRadius: 100,
    boxShadow: `0 2px 12px ${theme.palette.background.strong}`,
  },
  pressed: { opacity: 0.8 },
  pitch: { width: PITCH, height: PITCH, borderRadius: PITCH, overflow: 'hidden' },
  texts: { flexShrink: 1 },
});
