import type { ReactNode } from 'react';
import type { ModalProps } from 'react-native';
import type { PictureSource } from '../Image/pictureSource';
import type { ColorName } from '../theme/palette';
import type { BreakpointName } from '../theme/theme';
import type { BoxStyle } from '../View/ViewProps';
import type { ActionRowProps } from './ActionRow';
import type { TypedBodyProps } from './TypedBody';

interface FrameProps {
  open?: boolean;
  /** Called by the X, the close button, Escape, the phone's back key and a press beside the dialog. */
  onClose?: () => void;
  /** The person has made something in the dialog that is saved nowhere yet: he is asked before `onClose` drops it. */
  isChanged?: boolean;
  /** What that question offers, if it can be done in one go. Closes the dialog, or rejects. */
  saveChanges?: () => unknown;
  /** Called when the closed dialog's window has left the screen, and the next one can open. */
  onGone?: () => void;
  hideXClose?: boolean;
  title?: string;
  subTitle?: string;
  /** A paragraph above the body. */
  text?: string;
  /** Above the body, and still there when that is scrolled. */
  header?: ReactNode;
  children?: ReactNode;
  /** Tells what the body shows from what it showed before: something else starts at its top. */
  bodyKey?: string;
  fullScreen?: boolean;
  fullHeight?: boolean;
  /** As far as the window has room. */
  minWidth?: BreakpointName | number;
  /** Of the box, or of the whole screen with `fullScreen`. */
  backgroundColor?: ColorName;
  /** What a full screen's colour runs to. */
  backgroundColor2?: ColorName;
  /** Stands in place of the box's colour. */
  backgroundImage?: PictureSource;
  /** In units of 4 px. */
  borderRadius?: number;
  borders?: boolean;
  paperStyle?: BoxStyle;
  /** At both sides of the box, in units of 8 px. */
  pxContent?: number;
  /** Around the body, in units of 8 px. */
  paddingContainer?: number;
  /** Lets the body reach the edges, those of the phone's screen included. */
  noPadding?: boolean;
  /** The body fills the height that there is, as in a full screen, and does its own scrolling. */
  flexChildren?: boolean;
  avoidKeyboard?: boolean;
  /** The X and the dialog's own messages suit a light ground. */
  oppositeColor?: boolean;
  /** Shows a spinner in place of the buttons, or over everything where there are none. */
  loading?: boolean;
  /** No buttons. */
  noActions?: boolean;
  /** Starts the test identifiers of the action button and the X. */
  testID?: string;
}

/** What the dialog does itself: its content fades in, in a window that comes and goes at once. */
type OwnSettings = 'style' | 'transparent' | 'visible' | 'animationType' | 'onShow' | 'onDismiss';

/** What the dialog does not know itself is a setting of the platform's modal. */
export type DialogProps<Element = unknown> = FrameProps &
  ActionRowProps &
  TypedBodyProps<Element> &
  Omit<ModalProps, OwnSettings | keyof FrameProps>;
