/*
 * Puts a title above a `CardTable` and fixes the table's look, so that starters and reserves are
 * shown alike.
 */
import { assets } from '@/assets';
import { View, ViewHeader } from '@/components/MD';
import { CardTable, type CardTableProps } from '@/players/table/CardTable';

/**
 * `CardTable` may do without rows, columns or `isMantra`; here they must be given, while
 * `onRowUpdate` stays optional.
 */
interface ProbabiliTableProps
  extends Required<Pick<CardTableProps, 'rows' | 'columns' | 'isMantra'>>,
    Pick<CardTableProps, 'onRowUpdate'> {
  title: string;
  testID: string;
}

/** One club's probable starters or reserves. */
export function ProbabiliTable({ title, testID, ...table }: ProbabiliTableProps) {
  return (
    <View spacing={1} testID={testID}>
      <ViewHeader icon={assets.icons.light.field} title={title} />
      <CardTable
        {...table}
        mainId="player_id"
        virtual={false}
        fullWidth
        showHeader={false}
        divider
        pxContent={1}
      />
    </View>
  );
}
