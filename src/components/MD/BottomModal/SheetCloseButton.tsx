/*
 * Draws a cross in a box of 44 by 44 px, 8 px from the top and right edges. Closing is left to the
 * caller's `onClick`. The button holds no text, so the translated label gives it its name.
 */
import { StyleSheet } from 'react-native';
import { translation } from '@/i18n';
import { rgba } from '../colors/shades';
import { Icon } from '../Icon/Icon';
import { IconButton } from '../IconButton/IconButton';

/** Lies in the sheet's upper right corner, above what the sheet shows. */
export function SheetCloseButton({ onClick, testID }: { onClick: () => void; testID: string }) {
  return (
    <IconButton
      onClick={onClick}
      aria-label={translation.t('close_button')}
      backgroundColor={rgba('white', 0.1)}
      style={styles.corner}
      testID={testID}
    >
      <Icon name="close" fontSize={26} />
    </IconButton>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 8, right: 8, width: 44, height: 44 },
});
