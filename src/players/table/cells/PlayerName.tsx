/*
 * Writes a player's name for the name cells, in the target colour where he is one.
 */
import { StyleSheet } from 'react-native';
import { theme } from '@/components/MD';
import { CellValue, TARGET_COLOR } from './CellText';

interface PlayerNameProps {
  name?: string;
  isTarget?: boolean;
}

/** The player files write names in capitals. */
export function PlayerName({ name = '-', isTarget = false }: PlayerNameProps) {
  // CSS `capitalize` raises first letters but lowers none, so the capitals must go first: "DELLA
  // VALLE" becomes "della valle" and shows as "Della Valle".
  return <CellValue style={[styles.name, isTarget && styles.target]}>{name.toLowerCase()}</CellValue>;
}

const styles = StyleSheet.create({
  name: { flexShrink: 1, fontSize: theme.typography.size.md, textTransform: 'capitalize' },
  target: { color: TARGET_COLOR },
});
