import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, PlatformView, rgba, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';

export interface ToolbarProps {
  /** Names the page that the back control leads to. */
  title?: string;
  navigation?: { goBack(): void };
  /** In place of going back. */
  onBack?: () => void;
  /** Draws the back control as a pill with the arrow alone. */
  noText?: boolean;
  customButtonAction?: () => ReactNode;
  /** Whatever is not "flex-end" centres the custom control across the whole row. */
  alignCustomButton?: ViewStyle['alignItems'];
  toolbarZIndex?: number;
  style?: StyleProp<ViewStyle>;
  onBackTestID?: string;
}

/** The row at the top of a page: the way back, whether edits wait for a line, and what the page adds to it. */
export function Toolbar({
  title,
  navigation,
  onBack = () => navigation?.goBack(),
  noText = false,
  customButtonAction,
  alignCustomButton = 'flex-end',
  toolbarZIndex,
  style,
  onBackTestID = `navigationID-${title}`,
}: ToolbarProps) {
  const areEditsWaiting = useAppSelector(({ appGeneral }) => appGeneral.waitingEdits.length > 0);
  const isAtEnd = alignCustomButton === 'flex-end';
  return (
    <PlatformView style={[styles.row, { zIndex: toolbarZIndex }, style]}>
      {customButtonAction && !isAtEnd && (
        <PlatformView style={styles.wholeRow} pointerEvents="box-none">
          {customButtonAction()}
        </PlatformView>
      )}
      <Pressable
        onPress={onBack}
        role="button"
        aria-label={title || translation.t('back_button_label')}
        testID={onBackTestID}
        style={({ pressed }) => [styles.back, noText && styles.pill, pressed && styles.pressed]}
      >
        {(navigation || noText) && <Icon name="arrow_back_ios" fontSize={20} sx={styles.arrow} />}
        {!noText && Boolean(title) && (
          <Typography variant="h6" weight={400} color="white" noWrap style={styles.title}>
            {title}
          </Typography>
        )}
        {areEditsWaiting && !noText ? (
          <Icon name="cloud_off" fontSize={18} color={theme.palette.warning.focus} sx={styles.waiting} />
        ) : null}
      </Pressable>
      {customButtonAction && isAtEnd && customButtonAction()}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  wholeRow: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  back: { minWidth: 44, minHeight: 44, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  waiting: { marginLeft: 8 },
  /** The glyph leaves more room on its right. */
  arrow: { marginLeft: 6, marginRight: -2 },
  pill: {
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 1,
    borderColor: rgba('white', 0.3),
    backgroundColor: theme.palette.background.general_color,
  },
  pressed: { opacity: 0.6 },
});
