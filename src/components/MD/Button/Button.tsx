/*
 * Draws a button and decides when a press counts. `Button` gets the seconds left from
 * `useTimerLock` and hands the lock with its props to `buttonLook`. The touchable takes the
 * container style, the gradient takes the fill and the inside, and the label takes the text style.
 * While loading, a spinner replaces icons, label and countdown; a lock replaces only the label.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Children, type ReactNode } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  View as PlatformView,
  StyleSheet,
  type TextStyle,
  TouchableHighlight,
  type ViewStyle,
} from 'react-native';
import { translation } from '@/i18n';
import { busyButton } from '@/platform/busyButton';
import { touchRoom } from '@/platform/touchRoom';
import { rgba } from '../colors/shades';
import { type GlyphName, Icon } from '../Icon/Icon';
import type { PictureSource } from '../Image/pictureSource';
import type { KitTextStyle } from '../styles/KitStyle';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { type ButtonLook, type ButtonLookProps, buttonLook } from './buttonLook';
import { type TimerLockProps, useTimerLock } from './useTimerLock';

/**
 * `iconType` tells this apart from `PictureIcons` and holds for both icons: left out or 'icon',
 * they are glyph names, and with 'image' they are pictures.
 */
interface GlyphIcons {
  iconType?: 'icon';
  startIcon?: GlyphName;
  endIcon?: GlyphName;
}

interface PictureIcons {
  iconType: 'image';
  startIcon?: PictureSource;
  endIcon?: PictureSource;
}

interface ButtonBehaviourProps {
  /** The label; a button without one is as wide as its icon asks. */
  children?: ReactNode;
  iconSize?: number;
  /** Of glyphs; they take the label's colour without it. */
  iconColor?: string;
  /** Of pictures. */
  iconOpacity?: number;
  /** Spreads icons and label over the whole width. */
  justify?: ViewStyle['justifyContent'];
  /** A small second line. */
  subtext?: string;
  /** Breaks a label that is too long for the button, which has to be high enough for two lines. */
  breaksLabel?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
  testID?: string;
  'aria-label'?: string;
}

export type ButtonProps = ButtonLookProps &
  TimerLockProps &
  ButtonBehaviourProps &
  (GlyphIcons | PictureIcons);

export function Button(props: ButtonProps) {
  const { variant = 'contained', loading = false, disabled = false, justify } = props;
  const secondsLeft = useTimerLock(props);
  // The comparison is with undefined, so 0 seconds left would still count as locked.
  const locked = secondsLeft !== undefined;
  // `iconOnly` goes by the children alone, so an icon that is passed as a child counts as a label.
  const look = buttonLook(theme.palette, { ...props, locked, iconOnly: !props.children });

  const row = (
    <PlatformView style={[styles.row, justify && { width: '100%', justifyContent: justify }]}>
      {props.startIcon && !loading ? (
        <PlatformView style={props.children ? styles.startIcon : null}>
          <ButtonIcon button={props} place="startIcon" color={look.text.color} />
        </PlatformView>
      ) : null}
      {locked && !loading ? (
        <WaitingText secondsLeft={secondsLeft} look={look} />
      ) : (
        <Label button={props} look={look} />
      )}
      {props.endIcon && !loading ? (
        <PlatformView style={props.children ? styles.endIcon : null}>
          <ButtonIcon button={props} place="endIcon" color={look.text.color} />
        </PlatformView>
      ) : null}
    </PlatformView>
  );
  // `disabled` and a lock switch the touchable off, while loading only takes the handler away. The
  // variants other than contained draw no gradient and so use neither `look.fill` nor
  // `look.inside`: the padding they need has to be in the container's style.
  return (
    <TouchableHighlight
      // The platform's touchables know a role by this name alone.
      accessibilityRole="button"
      aria-label={props['aria-label']}
      aria-busy={loading}
      testID={props.testID}
      disabled={disabled || locked}
      onPress={loading ? undefined : props.onClick}
      {...busyButton(loading)}
      {...touchRoom(Number(look.container.height))}
      activeOpacity={0.8}
      underlayColor={rgba('white', 0.1)}
      style={look.container}
    >
      {variant === 'contained' ? (
        <LinearGradient
          colors={look.fill}
          start={topLeft}
          end={bottomRight}
          style={[styles.filled, look.inside]}
        >
          {row}
        </LinearGradient>
      ) : (
        row
      )}
    </TouchableHighlight>
  );
}

interface ButtonIconProps {
  button: ButtonProps;
  place: 'startIcon' | 'endIcon';
  color: TextStyle['color'];
}

function ButtonIcon({ button, place, color }: ButtonIconProps) {
  const { iconSize = 18, iconColor = color, iconOpacity = 1 } = button;
  if (button.iconType === 'image')
    return <Icon src={button[place]} fontSize={iconSize} opacity={iconOpacity} />;
  return <Icon name={button[place]} fontSize={iconSize} sx={{ color: iconColor }} />;
}

function Label({ button, look }: { button: ButtonProps; look: ButtonLook }) {
  const { children, subtext, loading, variant = 'contained' } = button;
  if (loading)
    return <ActivityIndicator size="small" color={variant === 'contained' ? 'black' : look.text.color} />;

  const parts = Children.toArray(children);
  // `{1} via` gives a number and a string, so it is text and gets the label's style. A single
  // element among the children, or no children at all, makes it false, and the children are then
  // drawn as they are.
  const isText = parts.length > 0 && parts.every((part) => typeof part !== 'object');
  // A copy, so that the changes for the subtext don't reach `look.text`. Beside a text label it
  // drops the upper case; beside elements it keeps the label's setting.
  const smallStyle: KitTextStyle = { ...look.text, fontSize: 8 };
  if (isText) smallStyle.textTransform = 'none';
  const second = subtext ? <Typography style={smallStyle}>{subtext}</Typography> : null;
  if (!isText) {
    return (
      <>
        {children}
        {second}
      </>
    );
  }
  // This box stacks the subtext under the label. In the branch above there is none, so the subtext
  // stands next to the children in the row.
  return (
    <PlatformView style={button.breaksLabel && styles.breaking}>
      <Typography style={look.text}>{children}</Typography>
      {second}
    </PlatformView>
  );
}

function WaitingText({ secondsLeft, look }: { secondsLeft: number; look: ButtonLook }) {
  // The remainder drops whole hours: 3,700 s are 61 minutes, shown as 1, with 40 seconds. Zero
  // minutes go into the translation as an empty string, and the trim below removes a blank that
  // this may leave at the edge.
  const minutes = Math.floor(secondsLeft / 60) % 60;
  const waiting = translation.t('wait_time_label', { minutes: minutes || '', seconds: secondsLeft % 60 });
  const text = ` ${waiting.trim()}`;
  return <Typography style={[look.text, { textTransform: 'none' }]}>{text}</Typography>;
}

/**
 * Fractions of the box, not px: the gradient runs from corner to corner at any size.
 */
const topLeft = { x: 0, y: 0 };
const bottomRight = { x: 1, y: 1 };

/**
 * Boxes in React Native don't shrink by default, so without `breaking` a long label would keep its
 * full width in the row instead of wrapping.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  filled: { height: '100%', flex: 1, overflow: 'hidden' },
  breaking: { flexShrink: 1 },
  startIcon: { marginRight: 4 },
  endIcon: { marginLeft: 4 },
});
