/*
 * Renders a pressable pill that holds either a line of text with optional icons and a count, or a
 * round picture. `Chip` settles the outer frame, its semantics and its height, then hands the
 * props to `Label` or `Picture` for the inside. Selection belongs to the caller: it arrives as
 * `isSelected` and changes the colours of the frame as well as of the content.
 */
import type { GestureResponderEvent } from 'react-native';
import { touchRoom } from '@/platform/touchRoom';
import { alpha } from '../colors/shades';
import { type GlyphName, Icon, type IconProps } from '../Icon/Icon';
import { Image } from '../Image/Image';
import type { PictureSource } from '../Image/pictureSource';
import { NameLine } from '../NameLine/NameLine';
import { Typography } from '../Typography/Typography';
import type { ColorName } from '../theme/palette';
import { theme } from '../theme/theme';
import { pressedState } from '../View/semantics';
import { View } from '../View/View';

export interface ChipProps {
  type?: 'text' | 'image';
  /** A text, or the picture of the type "image". */
  label?: PictureSource;
  /** Letters that have room; the middle of a longer text makes way. */
  longest?: number;
  isSelected?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
  /**
   * Switches `clickable` off and fades the chip to half its opacity.
   */
  disabled?: boolean;
  /** In px; a picture chip is as wide. */
  height?: number;
  fontSize?: number;
  /** In units of 8 px. */
  px?: number;
  /**
   * Drawn before the label, `endIcon` after it; both share the size, colour and opacity.
   */
  icon?: GlyphName;
  /** A picture in place of `icon`. */
  iconSrc?: PictureSource;
  iconSize?: number;
  /**
   * Wins over the text's colour, also while the chip is selected.
   */
  iconColor?: ColorName;
  endIcon?: GlyphName;
  /** A count after the label, unless it is 0. */
  badgeValue?: number;
  fadedChip?: boolean;
  /** Names a picture for screen readers. */
  id?: string | number;
  testID?: string;
}

const { palette, borders } = theme;

export function Chip(props: ChipProps) {
  // The default height is settled here because the frame and the picture are both measured from
  // it. A picture chip is a square of that side; a text chip fixes the height alone and may grow
  // wider than its minimum.
  const { type = 'text', isSelected = false, onClick, disabled = false, height = 20, testID } = props;
  // A text chip gets no `aria-label`, as its own text can name it. A picture has no text, so `id`
  // is turned into one, and an `id` of 0 still counts.
  const isPicture = type === 'image';
  return (
    <View
      {...(isPicture ? pictureLook(isSelected) : textLook(isSelected))}
      clickable={!disabled}
      onClick={onClick}
      role="button"
      aria-label={isPicture && props.id !== undefined ? String(props.id) : undefined}
      aria-disabled={disabled}
      {...pressedState(isSelected)}
      {...touchRoom(height)}
      testID={testID}
      centerCenter
      opacity={disabled ? 0.5 : 1}
      style={isPicture ? { width: height, height } : { height }}
    >
      {isPicture ? <Picture {...props} height={height} /> : <Label {...props} />}
    </View>
  );
}

const textLook = (isSelected: boolean) => ({
  minWidth: 50,
  borderRadius: borders.borderRadius.md,
  borderWidth: 0.3,
  borderColor: isSelected ? 'transparent' : alpha('white', 0.2),
  backgroundColor: isSelected ? palette.background.light.primary : 'secondary',
});

/**
 * `overflowHidden` keeps the tint that `Picture` lays over a selected chip within the rounded
 * corners. The border comes with selection and takes its room from the inside, since the chip's
 * width and height are fixed.
 */
const pictureLook = (isSelected: boolean) => ({
  borderRadius: 3,
  overflowHidden: true,
  ...(isSelected && { borderWidth: 1.5, borderColor: '#307BDF' }),
});

/** Of a letter, in parts of the font's size. */
const LETTER_WIDTH = 0.56;

/**
 * Picks between two ways to draw the text. One longer than `longest` goes to `NameLine` at a fixed
 * width: 20 letters at size 12 get 20 * 12 * 0.56 = 134.4 px. Shorter ones take a plain line as
 * wide as they need. A picture given as an object draws no text here.
 */
function Label({ isSelected, label, fontSize = theme.typography.size.xs, px = 1, ...props }: ChipProps) {
  // With infinity as the default no text is ever too long, so callers that set no limit get the
  // plain line. A badge of 10 reads "10", one of 11 reads "+10", and 0 draws none.
  const { longest = Number.POSITIVE_INFINITY, icon, iconSrc, endIcon, badgeValue, fadedChip } = props;
  const { opposite, primary } = palette.text;
  const color = isSelected ? opposite.primary : primary;
  const opacity = isSelected ? 1 : 0.5;
  // One look for both icons, so that they follow the selection together: full opacity when
  // selected, half otherwise.
  const iconLook: IconProps = {
    fontSize: props.iconSize,
    color: props.iconColor ?? color,
    opacity,
    sx: { opacity },
  };
  return (
    <View
      direction="row"
      alignItems="center"
      justify="space-between"
      spacing={1}
      px={px}
      opacity={fadedChip ? 0.3 : 1}
    >
      {icon || iconSrc ? <Icon {...iconLook} name={icon} src={iconSrc} /> : null}
      {typeof label === 'string' && label.length > longest ? (
        <NameLine fontSize={fontSize} color={color} style={{ width: longest * fontSize * LETTER_WIDTH }}>
          {label}
        </NameLine>
      ) : (
        <Typography noWrap fontSize={fontSize} color={color}>
          {typeof label === 'object' ? null : label}
        </Typography>
      )}
      {endIcon ? <Icon {...iconLook} name={endIcon} /> : null}
      {badgeValue ? (
        <View backgroundColor={palette.error.gradient} borderRadius={5} px={0.8} py={0.2}>
          <Typography fontSize="sm" align="center" color="textPrimary">
            {badgeValue > 10 ? '+10' : badgeValue}
          </Typography>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Stacks a translucent tint, if selected, below a white disc with the picture. The tint is
 * positioned absolutely, so it takes no room and the disc stays in the centre.
 */
function Picture({ label, isSelected, height = 20 }: ChipProps) {
  // The disc is 10 px smaller than the chip and its border takes 1 px on each side, which leaves
  // 12 less for the picture. A chip of 50 gets a disc of 40 and a picture of 38.
  const side = height - 12;
  return (
    <>
      {isSelected ? (
        <View
          backgroundColor={alpha('#3CAEEE', 0.4)}
          backgroundColor2={alpha('#264CD2', 0.4)}
          style={{ position: 'absolute', inset: 0 }}
        />
      ) : null}
      <View
        centerCenter
        overflowHidden
        borderRadius={100}
        border="solid 1px white"
        backgroundColor="white"
        style={{ width: height - 10, height: height - 10 }}
      >
        <Image
          src={label}
          width={side}
          height={side}
          resizeMode="contain"
          style={{ borderRadius: side / 2 }}
        />
      </View>
    </>
  );
}
