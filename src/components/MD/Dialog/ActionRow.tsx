import { ActivityIndicator, View as PlatformView, StyleSheet } from 'react-native';
import { translation } from '@/i18n';
import { Button, type ButtonProps } from '../Button/Button';
import type { GlyphName } from '../Icon/Icon';
import type { ColorName } from '../theme/palette';
import { theme } from '../theme/theme';
import { View } from '../View/View';

export interface ActionRowProps {
  /** Without it there is no action button. The dialog is busy until a returned promise has settled. */
  actionClick?: () => unknown;
  actionButtonText?: string;
  actionButtonColor?: ColorName;
  actionButtonTextColor?: string;
  actionButtonIcon?: GlyphName;
  iconPosition?: 'start' | 'end' | 'none';
  actionButtonDisabled?: boolean;
  /** In units of 4 px. */
  actionButtonBorderRadius?: number;
  actionButtonButtonGradient?: boolean;
  hideCloseButton?: boolean;
  closeButtonText?: string;
  closeButtonColor?: ColorName;
  closeButtonVariant?: ButtonProps['variant'];
  /** In units of 4 px. */
  closeButtonBorderRadius?: number;
  /** What the close button does in place of `onClose`. The dialog follows a returned promise, too. */
  onSecondButtonClick?: () => unknown;
}

interface RowProps extends ActionRowProps {
  /** Shows a spinner in place of the buttons. */
  busy: boolean;
  onClose?: () => void;
  testID: string;
}

export function ActionRow({
  actionClick,
  actionButtonText = translation.t('confirm_dialog_action_btn'),
  actionButtonColor = 'info',
  actionButtonTextColor,
  actionButtonIcon = 'check',
  iconPosition = 'start',
  actionButtonDisabled,
  actionButtonBorderRadius = 2,
  actionButtonButtonGradient,
  hideCloseButton = false,
  closeButtonText = translation.t('cancel_dialog_action_btn'),
  closeButtonColor = theme.palette.colors.grey[400],
  closeButtonVariant = actionClick ? 'text' : 'contained',
  closeButtonBorderRadius = 2,
  onClose,
  onSecondButtonClick = onClose,
  testID,
  busy,
}: RowProps) {
  if (busy) {
    return (
      <PlatformView style={[styles.row, styles.busy]}>
        <ActivityIndicator size="small" color={theme.palette.text.secondary} />
      </PlatformView>
    );
  }
  if (hideCloseButton && !actionClick) return null;
  return (
    <View direction="row" fullWidth alignItems="center" px={2} spacing={1} style={styles.row}>
      {hideCloseButton ? null : (
        <Button
          flex1
          oppositeColor
          variant={closeButtonVariant}
          color={closeButtonColor}
          borderRadius={closeButtonBorderRadius}
          height={BUTTON_HEIGHT}
          breaksLabel
          sx={narrowSides}
          onClick={() => onSecondButtonClick?.()}
        >
          {closeButtonText}
        </Button>
      )}
      {actionClick ? (
        <Button
          flex1
          color={actionButtonColor}
          textColor={actionButtonTextColor}
          gradient={actionButtonButtonGradient}
          borderRadius={actionButtonBorderRadius}
          height={BUTTON_HEIGHT}
          breaksLabel
          sx={narrowSides}
          disabled={actionButtonDisabled}
          startIcon={iconPosition === 'start' ? actionButtonIcon : undefined}
          endIcon={iconPosition === 'end' ? actionButtonIcon : undefined}
          testID={`${testID}-action-btn`}
          onClick={() => actionClick()}
        >
          {actionButtonText}
        </Button>
      ) : null}
    </View>
  );
}

const BUTTON_HEIGHT = 44;
/** Leaves half of a small phone's dialog to the label's longest word. */
const narrowSides = { paddingLeft: 0.5, paddingRight: 0.5 };

const styles = StyleSheet.create({
  /** The same with buttons and spinner, so that the dialog keeps its height. */
  row: { minHeight: 52 },
  busy: { justifyContent: 'center' },
});
