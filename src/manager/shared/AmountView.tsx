/*
 * Shows a figure in a small pill, with an optional icon that overhangs the left edge and an
 * optional smaller text behind the figure. The font size drives the rest of the measures: the
 * least height, the touch area and the size of the appended text are derived from it. The pill
 * acts as a button only when it is given a handler.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';
import { Image, type PictureSource, PlatformView, Typography, theme } from '@/components/MD';
import { touchRoomInRow } from '@/platform/touchRoom';

interface AmountViewProps {
  /**
   * A value of 0 is shown as 0. Without a value the text stays empty, and a given label is read
   * out with nothing behind its colon.
   */
  value?: string | number;
  /** Behind the figure, smaller. */
  append?: string;
  icon?: PictureSource;
  /** Sizes in px. */
  iconSize?: number;
  fontSize?: number;
  minWidth?: number;
  /** Without it the bare figure. */
  backgroundColor?: boolean;
  textColor?: string;
  /**
   * Without it the pill is disabled and has no button role, so it is not announced as something to
   * press.
   */
  onClick?: () => void;
  'aria-label'?: string;
  testID?: string;
}

/** How much the manager has of something. */
export function AmountView({
  value,
  append,
  icon,
  iconSize = 27,
  fontSize = 15,
  minWidth,
  backgroundColor = true,
  textColor = theme.palette.text.light.primary,
  onClick,
  'aria-label': label,
  testID,
}: AmountViewProps) {
  // The default font size of 15 gives 25 px. The touch area is worked out from the same number as
  // the style, so the two must keep sharing it.
  const minHeight = fontSize + 10;
  return (
    <Pressable
      disabled={!onClick}
      onPress={onClick}
      {...touchRoomInRow(minHeight)}
      {...(onClick && { role: 'button' })}
      aria-label={label && `${label}: ${value ?? ''}`}
      testID={testID}
      style={[styles.pill, backgroundColor && styles.framed, { minWidth, minHeight }]}
    >
      {backgroundColor ? (
        <LinearGradient
          colors={['#936DBB', '#514BA3', '#1B1666']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={[StyleSheet.absoluteFill, styles.ground]}
        />
      ) : null}
      {icon ? (
        <PlatformView style={styles.icon}>
          <Image src={icon} width={iconSize} height={iconSize} resizeMode="contain" />
        </PlatformView>
      ) : null}
      <Typography fontSize={fontSize} weight={600} color={textColor} noWrap>
        {value}
      </Typography>
      {append ? (
        <Typography variant="h8" fontSize={fontSize - 3} color={textColor} noWrap>
          {append}
        </Typography>
      ) : null}
    </Pressable>
  );
}

/**
 * The icon is out of the flow, so the left padding is what keeps the figure clear of it. At the
 * default 27 px it reaches from -9 to 18, which leaves 2 px before the text at 20; a larger
 * `iconSize` needs more padding.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 20,
    paddingRight: 6,
    borderRadius: 4,
  },
  framed: {
    borderTopWidth: 1.5,
    borderTopColor: '#7570B6',
    borderBottomWidth: 1.5,
    borderBottomColor: 'rgba(19, 15, 68, 0.5)',
  },
  ground: { borderRadius: 4 },
  icon: { position: 'absolute', left: -9, top: 0, bottom: 0, justifyContent: 'center' },
});
