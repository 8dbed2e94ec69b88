/*
 * Shows the days, hours, minutes and seconds until a deadline, each as a number in a box over a
 * translated label. `useTimeLeft` supplies the four figures and renders anew with each tick, while
 * `parts` decides their order on screen. Nothing is reported when the time is up; the figures just
 * stay at 0.
 */
import { StyleSheet, Text } from 'react-native';
import { translation } from '@/i18n';
import { rgba } from '../colors/shades';
import { Image } from '../Image/Image';
import type { PictureSource } from '../Image/pictureSource';
import { Typography, type TypographyProps } from '../Typography/Typography';
import { type ColorName, shadeOf } from '../theme/palette';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import { type DateTime, useTimeLeft } from './useTimeLeft';

export interface CountDownProps {
  /**
   * Null, undefined and a date that cannot be read all show zeros, like a deadline that has
   * passed.
   */
  deadline?: DateTime | null;
  labelVariant?: TypographyProps['variant'];
  labelColor?: TypographyProps['color'];
  /** A palette entry's name. */
  timeColor?: string;
  fontSize?: number;
  /** Of each box, in px. */
  size?: number;
  /** Between a box and its label; this and the next two count in units of 8 px. */
  spacing?: number;
  generalSpacing?: number;
  p?: number;
  backgroundColor?: ColorName;
  /** Under each number. */
  backgroundImage?: PictureSource;
}

/**
 * Each `name` must be a key of what `useTimeLeft` returns, and each `label` a translation key. `as
 * const` keeps them as literal types, so that the lookup by `name` is checked.
 */
const parts = [
  { name: 'days', label: 'days_label' },
  { name: 'hours', label: 'hours_label' },
  { name: 'minutes', label: 'minutes_filter_short' },
  { name: 'seconds', label: 'seconds_label' },
] as const;

/** The time left in four boxes. */
export function CountDown({
  deadline,
  labelVariant = 'h8',
  labelColor = 'light',
  timeColor = 'light',
  fontSize = 40,
  size = 60,
  spacing = 0.5,
  generalSpacing = 2,
  p = 2,
  backgroundColor,
  backgroundImage,
}: CountDownProps) {
  // Whole units with the rest carried down: 53 hours and 189 seconds give 2, 5, 3 and 9. They are
  // plain numbers without leading zeros, and the days have no upper limit.
  const timeLeft = useTimeLeft(deadline);
  // The number is a bare `Text`, which takes a finished colour, so the palette name is resolved
  // here.
  const color = shadeOf(theme.palette, timeColor, 'main');
  // The picture is taken out of the layout and comes before the number, which is therefore centred
  // in the box and painted on top. Font scaling is off because the box has a fixed size that
  // enlarged digits could outgrow.
  return (
    <View p={p} role="timer">
      <View
        direction="row"
        centerCenter
        spacing={generalSpacing}
        backgroundColor={backgroundColor}
        borderRadius={2}
        p={1}
      >
        {parts.map(({ name, label }) => (
          <View key={name} centerCenter minWidth={50} spacing={spacing}>
            <View centerCenter borderRadius={5} style={[styles.box, { width: size, height: size }]}>
              {backgroundImage ? (
                <View borderRadius={3} overflowHidden style={{ position: 'absolute' }}>
                  <Image src={backgroundImage} width={size} height={size} />
                </View>
              ) : null}
              <Text allowFontScaling={false} style={[styles.number, { fontSize, color }]}>
                {timeLeft[name]}
              </Text>
            </View>
            <Typography align="center" variant={labelVariant} color={labelColor}>
              {translation.t(label)}
            </Typography>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: rgba('black', 0.25), boxShadow: '-0.5px 2px 2px black' },
  /** The font's digits stand high on their line. */
  number: { fontFamily: 'Teko-SemiBold', top: 4 },
});
