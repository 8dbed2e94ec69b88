import { useState } from 'react';
import { useGetPlayersByYear } from '@/api/main/hooks';
import { Dialog, TextField, View } from '@/components/MD';
import { translation } from '@/i18n';
import { selectPlayersById, selectTeamsById } from '@/modules/shared/asta/selectors';
import { pastPlayersQuery } from '@/players/loading/pastPlayersQuery';
import { useAppSelector } from '@/store/hooks';
import { type HistoryRow, historyRows } from './historyRows';
import { PurchasesPlayersList } from './PurchasesPlayersList';
import { useDeletePurchase } from './useDeletePurchase';

/** What has happened to every player called in the open auction. Its administrator can take purchases back. */
export function StoricoPurchases() {
  const purchases = useAppSelector((state) => state.purchases.purchases);
  const players = useAppSelector(selectPlayersById);
  const teams = useAppSelector(selectTeamsById);
  const [pastPlayers] = useGetPlayersByYear(pastPlayersQuery);
  const deletePurchase = useDeletePurchase();
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState<HistoryRow | null>(null);
  /** The answer may come when the next purchase is already being asked about. */
  const close = () => setChosen((current) => (current === chosen ? null : current));
  return (
    <View flex={1} p={1} spacing={1}>
      <TextField
        fullWidth
        size="medium"
        margin="none"
        icon="search"
        placeholder={translation.t('search_label')}
        value={search}
        onChange={({ value }) => setSearch(value)}
        testID="history-search"
      />
      <PurchasesPlayersList
        rows={purchases && historyRows({ purchases, players, pastPlayers, teams }, search)}
        onDeletePurchase={setChosen}
      />
      <Dialog
        open={chosen !== null}
        onClose={close}
        title={translation.t('remove_purchase_label')}
        subTitle={chosen?.playerName}
        text={translation.t('confirm_remove_purchase_text')}
        minWidth={300}
        actionClick={async () => {
          if (chosen) await deletePurchase(chosen.purchase_id);
          close();
        }}
        testID="delete-purchase"
      />
    </View>
  );
}
