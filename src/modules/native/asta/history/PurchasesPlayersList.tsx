import { StyleSheet } from 'react-native';
import { NothingHere } from '@/components/layout/NothingHere';
import { LazyLoading, PlatformView, rgba } from '@/components/MD';
import { translation } from '@/i18n';
import { selectIsAdministrator } from '@/modules/shared/asta/selectors';
import { FlashList } from '@/platform/FlashList';
import { ListCell } from '@/platform/ListCell';
import { useAppSelector } from '@/store/hooks';
import type { HistoryRow } from './historyRows';
import { StoricoPlayerPurchase } from './StoricoPlayerPurchase';

interface PurchasesListProps {
  /** Null until the room has heard of its purchases. */
  rows: HistoryRow[] | null;
  onDeletePurchase: (row: HistoryRow) => void;
}

export function PurchasesPlayersList({ rows, onDeletePurchase }: PurchasesListProps) {
  const isAdministrator = useAppSelector(selectIsAdministrator);
  return (
    <LazyLoading ready={rows !== null} delay={300} loading="circular" flex1>
      {rows?.length ? (
        <FlashList
          data={rows}
          CellRendererComponent={ListCell}
          keyExtractor={({ purchase_id }) => purchase_id}
          ItemSeparatorComponent={Divider}
          renderItem={({ item }) => (
            <StoricoPlayerPurchase
              row={item}
              onClick={isAdministrator ? () => onDeletePurchase(item) : undefined}
            />
          )}
        />
      ) : (
        <NothingHere of="auction" text={translation.t('auction_history_screen_text')} />
      )}
    </LazyLoading>
  );
}

const Divider = () => <PlatformView style={styles.divider} />;

const styles = StyleSheet.create({ divider: { height: 1, backgroundColor: rgba('white', 0.2) } });
