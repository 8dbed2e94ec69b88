import { StyleSheet } from 'react-native';
import { theme } from '@/components/MD';
import { CELL_HEIGHT } from './cells';

/** In px. */
export const matchupStyles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  column: { gap: 4 },
  cell: {
    width: 75,
    height: CELL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: theme.palette.background.secondary,
  },
});
