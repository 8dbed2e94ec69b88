/*
 * Shows a value with the dollar picture after it, by handing StaticCellNative a look of its own.
 */
import type { ColumnLook } from '../TableColumn';
import { Dollar } from './Dollar';
import { StaticCellNative } from './StaticCellNative';

interface FVMCellNativeProps {
  value: string | number;
  header?: string;
  cellProps?: ColumnLook;
}

/** A market value in the manager game's credits. */
export function FVMCellNative({ value, header, cellProps }: FVMCellNativeProps) {
  const { width, border, classes, tdClasses } = cellProps ?? {};
  // Takes over just these four settings, so a column's `highlight`, `append`, `textColor` or
  // `headerLines` has no effect here.
  const look: ColumnLook = { width, border, classes, tdClasses, appendIcon: <Dollar /> };
  return <StaticCellNative value={value} header={header} cellProps={look} />;
}
