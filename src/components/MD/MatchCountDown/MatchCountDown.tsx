import { Text, type TextStyle } from 'react-native';
import { translation } from '@/i18n';
import { type DateTime, useTimeLeft } from '../CountDown/useTimeLeft';
import type { KitTextStyle } from '../styles/KitStyle';
import { Typography, type TypographyProps } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { ViewProps } from '../View/ViewProps';

type Part = 'd' | 'h' | 'm' | 's';
type Unit = keyof ReturnType<typeof useTimeLeft>;

export interface MatchCountDownProps {
  date?: DateTime | null;
  toShow?: readonly Part[];
  variant?: TypographyProps['variant'];
  /** With a `fontFamily` it must be a colour's value, no name. */
  textColor?: string;
  /** The surface behind: on "light" the last three hours are red. */
  bgColor?: string;
  /** Stands before the numbers. */
  text?: string;
  preTextColor?: string;
  fontSize?: number;
  /** A font that ships with the app, in place of `variant`. */
  fontFamily?: string;
  /** The text shadow that goes with a `fontFamily`. */
  shadow?: TextStyle;
  /** Of each number, in px. */
  minWidth?: number;
  containerMinWidth?: number;
  alignItems?: ViewProps['alignItems'];
  /** Colons in place of the units' letters. */
  hideInitials?: boolean;
  /** Zeros that do not move. */
  empty?: boolean;
}

const LAST_HOURS = 3;
const allParts: readonly Part[] = ['d', 'h', 'm', 's'];

/** The time left in one line of text. */
export function MatchCountDown(props: MatchCountDownProps) {
  const {
    toShow = allParts,
    textColor = 'textSecondary',
    hideInitials,
    empty = false,
    minWidth = 12,
  } = props;
  const { days, hours, minutes, seconds } = useTimeLeft(props.date, !empty);
  const isUrgent = days === 0 && hours < LAST_HOURS && props.bgColor === 'light';
  const color = isUrgent ? theme.palette.error.main : textColor;

  const twoDigits = (value: number) => (empty ? '00' : String(value).padStart(2, '0'));
  const unit = (name: Unit) => {
    if (hideInitials) return name === 'seconds' ? '' : ' : ';
    return translation.t(`${name}_initials`);
  };
  const shown = [
    { part: 'd', figure: empty ? '00' : days, unit: unit('days') },
    { part: 'h', figure: twoDigits(hours), unit: unit('hours') },
    { part: 'm', figure: twoDigits(minutes), unit: unit('minutes') },
    { part: 's', figure: twoDigits(seconds), unit: unit('seconds') },
  ] as const;

  return (
    <View minWidth={props.containerMinWidth ?? 80} alignItems={props.alignItems} role="timer">
      <View direction="row" alignItems="center" spacing={0.5}>
        {props.text ? (
          <CountDownText look={props} color={props.preTextColor ?? color}>
            {props.text}
          </CountDownText>
        ) : null}
        <View direction="row" spacing={hideInitials ? 0 : 0.5}>
          {shown
            .filter(({ part }) => toShow.includes(part) && (part !== 'd' || days > 0))
            .map(({ part, figure, unit }) => (
              <View key={part} direction="row">
                <View minWidth={minWidth}>
                  <CountDownText look={props} color={color} align="right">
                    {figure}
                  </CountDownText>
                </View>
                <CountDownText look={props} color={color}>
                  {unit}
                </CountDownText>
              </View>
            ))}
        </View>
      </View>
    </View>
  );
}

interface CountDownTextProps {
  look: Pick<MatchCountDownProps, 'variant' | 'fontSize' | 'fontFamily' | 'shadow'>;
  color: string;
  align?: 'right';
  children: string | number;
}

function CountDownText({ look, color, align, children }: CountDownTextProps) {
  const { variant = 'body3', fontSize, fontFamily, shadow } = look;
  if (!fontFamily) {
    return (
      <Typography variant={variant} color={color} fontSize={fontSize} align={align} style={steadyDigits}>
        {children}
      </Typography>
    );
  }
  return (
    <Text allowFontScaling={false} style={[{ textAlign: align, color, fontSize, fontFamily }, shadow]}>
      {children}
    </Text>
  );
}

const steadyDigits: KitTextStyle = { fontVariant: ['tabular-nums'] };
