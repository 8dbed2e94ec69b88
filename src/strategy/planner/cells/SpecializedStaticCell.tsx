import { Pressable, StyleSheet } from 'react-native';
import { PlatformView, rgba } from '@/components/MD';
import { CaptionedValue } from '@/players/table/cells/CellText';
import type { CellProps } from '../table/cellTypes';
import { cellWidth } from './cellWidth';

interface SpecializedStaticCellProps {
  value?: unknown;
  header?: string;
  cellProps?: CellProps;
  /** Without it a press goes to what the cell stands in. */
  handleClick?: () => void;
  /** A player without a club is marked with an asterisk. */
  row?: { team?: string; team_name_short?: string; type?: string };
}

/** A value that the person cannot change, under its caption. */
export function SpecializedStaticCell({
  value,
  header,
  cellProps,
  handleClick,
  row,
}: SpecializedStaticCellProps) {
  const hasClub = row?.team || row?.team_name_short || row?.type;
  const text = value == null ? '' : String(value);
  const content = <CaptionedValue caption={header} value={text && !hasClub ? `${text} *` : text} />;
  const box = [styles.box, cellWidth(cellProps?.width), lineOf(cellProps)];
  if (!handleClick) return <PlatformView style={box}>{content}</PlatformView>;
  return (
    <Pressable role="button" onPress={handleClick} style={box}>
      {content}
    </Pressable>
  );
}

function lineOf(cellProps?: CellProps) {
  if (cellProps?.border === 'left') return styles.leftLine;
  return cellProps?.border === 'right' ? styles.rightLine : null;
}

const line = rgba('#333', 0.7);

const styles = StyleSheet.create({
  box: { height: 45 },
  leftLine: { borderLeftWidth: 0.5, borderLeftColor: line },
  rightLine: { borderRightWidth: 0.5, borderRightColor: line },
});
