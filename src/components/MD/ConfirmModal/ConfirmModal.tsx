/*
 * Presets a `Dialog` for asking a question: a picture and a text in a spaced column, any children
 * below it, and a fixed style for the buttons. It keeps no state; opening, closing, texts and
 * `loading` pass through to the dialog.
 */
import type { ReactNode } from 'react';
import { rgba } from '../colors/shades';
import { Dialog } from '../Dialog/Dialog';
import { Image } from '../Image/Image';
import type { PictureSource } from '../Image/pictureSource';
import { Typography } from '../Typography/Typography';
import type { ColorName } from '../theme/palette';
import { View } from '../View/View';

export interface ConfirmModalProps {
  open?: boolean;
  onClose?: () => void;
  /** The dialog is busy until a returned promise has settled. */
  onConfirm?: () => unknown;
  title?: string;
  image?: PictureSource;
  /** The picture's height in px. */
  imageSize?: number;
  /** Under the picture. */
  body?: ReactNode;
  children?: ReactNode;
  loading?: boolean;
  /**
   * False hides the close button too, whatever `hideCloseButton` says.
   */
  showButtons?: boolean;
  hideCloseButton?: boolean;
  closeButtonText?: string;
  actionButtonText?: string;
  backgroundColor?: ColorName;
  borders?: boolean;
}

/**
 * What is named here is translated or given a default, and the rest travels on in `dialogProps`.
 */
export function ConfirmModal({
  onConfirm,
  image,
  imageSize = 146,
  body,
  children,
  showButtons = true,
  hideCloseButton = false,
  backgroundColor = '#262334',
  borders = false,
  ...dialogProps
}: ConfirmModalProps) {
  // The fixed props come after the spread and so win over equal names in it. A `body` that is a
  // text is wrapped in `Typography`, because React Native draws text only inside a text element;
  // other nodes are placed as they are.
  return (
    <Dialog
      {...dialogProps}
      backgroundColor={backgroundColor}
      borders={borders}
      actionClick={onConfirm}
      actionButtonColor="contrast"
      iconPosition="end"
      closeButtonVariant="contained"
      closeButtonColor={rgba('white', 0.1)}
      hideCloseButton={!showButtons || hideCloseButton}
      noActions={!showButtons}
    >
      <View spacing={2}>
        {image ? (
          <View overflowHidden borderRadius={3}>
            <Image newLibrary src={image} width="100%" height={imageSize} />
          </View>
        ) : null}
        {typeof body === 'string' ? <Typography align="center">{body}</Typography> : body}
      </View>
      {children}
    </Dialog>
  );
}
