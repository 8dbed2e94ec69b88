/*
 * Draws a text in three steps: it settles the props, turns the look props into one style through
 * `textLook`, and hands the props that it does not own to the platform's text element. `animated`
 * only swaps that element for its animated twin. The finished text is then returned bare, beside a
 * `Notice` that has it read out, or inside a `HighlightBox`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Platform, Text as PlatformText, type TextProps, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { capitalizeFirstLetter } from '@/i18n/capitalizeFirstLetter';
import { Notice } from '@/platform/announcement';
import type { KitStyle } from '../styles/KitStyle';
import { passedOn } from '../styles/passedOn';
import type { ColorName } from '../theme/palette';
import { useRes } from '../theme/ResProvider';
import { theme } from '../theme/theme';
import type { OldSemantics } from '../View/semantics';
import { HighlightBox } from './HighlightBox';
import { oneLine } from './oneLine';
import { type TextLookProps, textLook, textLookNames } from './textLook';

interface TextBehaviourProps {
  children?: ReactNode;
  maxLines?: number;
  /** One line, whatever `maxLines` says. */
  noWrap?: boolean | 'visible';
  highlightType?: 'box';
  highlightColor?: ColorName;
  highlightStyle?: KitStyle<ViewStyle>;
  /** Lets `animatedStyle` move the text. */
  animated?: boolean;
  animatedStyle?: ComponentProps<typeof Animated.Text>['style'];
}

type PassedOnProps = Omit<TextProps, keyof TextLookProps | keyof TextBehaviourProps | OldSemantics>;
export type TypographyProps = TextLookProps & TextBehaviourProps & PassedOnProps;

/**
 * Typed as a full record, so that a prop added to either interface does not compile until it is
 * listed here as well.
 */
const ownNames: Readonly<Record<keyof TextLookProps | keyof TextBehaviourProps, true>> = {
  ...textLookNames,
  children: true,
  maxLines: true,
  noWrap: true,
  highlightType: true,
  highlightColor: true,
  highlightStyle: true,
  animated: true,
  animatedStyle: true,
};

/** Left to itself, an iPhone turns "FC Bomber" into "Fc Bomber". */
const losesCapitals = ({ capitalize, children }: TypographyProps) =>
  Platform.OS === 'ios' && capitalize === true && typeof children === 'string' && /\S\p{Lu}/u.test(children);

/** Phones know no such roles. */
const isNotice = ({ role }: TypographyProps) => role === 'alert' || role === 'status';

/**
 * The kit's text: in the platform's own font family and line height, whatever text size the system is set to. One with
 * the role "alert" or "status" is read out when it appears or changes.
 */
export function Typography(given: TypographyProps) {
  // "FC bomber" has a capital right after another letter, so the string itself becomes "FC
  // Bomber". `capitalize` must then be off, or the style would bring back the transform that loses
  // the second capital.
  const props = losesCapitals(given)
    ? { ...given, capitalize: false, children: capitalizeFirstLetter(String(given.children)) }
    : given;
  const { palette = theme.palette } = useRes();
  const look = textLook(palette, props);
  const passed = passedOn<PassedOnProps>(ownNames, props);
  const lines = props.noWrap ? 1 : props.maxLines;
  // Undefined spreads to nothing. The passed-on props are spread after this, so a caller's own
  // `numberOfLines` or `ellipsizeMode` wins.
  const cut = lines === undefined ? undefined : ({ numberOfLines: lines, ellipsizeMode: 'tail' } as const);
  // The look comes last and overrides `oneLine`, which exists in browsers only.
  const style = oneLine && lines === 1 ? [oneLine, look] : look;

  const text = props.animated ? (
    <Animated.Text allowFontScaling={false} {...cut} {...passed} style={[style, props.animatedStyle]}>
      {props.children}
    </Animated.Text>
  ) : (
    <PlatformText allowFontScaling={false} {...cut} {...passed} style={style}>
      {props.children}
    </PlatformText>
  );
  // Comes before the highlight is considered, so a notice is drawn without a box. Missing children
  // count as an empty text.
  if (isNotice(props)) {
    return (
      <>
        {text}
        <Notice text={String(props.children ?? '')} />
      </>
    );
  }
  if (props.highlightType !== 'box') return text;
  return (
    <HighlightBox color={props.highlightColor} style={props.highlightStyle}>
      {text}
    </HighlightBox>
  );
}
