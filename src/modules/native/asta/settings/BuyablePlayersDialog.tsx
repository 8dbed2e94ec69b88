import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Dialog, PlatformView, Switch, TextField, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import { selectPlayersById } from '@/modules/shared/asta/selectors';
import { FlashList } from '@/platform/FlashList';
import { ListCell } from '@/platform/ListCell';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPlayersToSkip } from '@/store/slices/persisted';

interface BuyablePlayersProps {
  fantaleague_id: string;
  onClose: () => void;
}

/** Whom the auction may call by itself. Only this device knows, which is the one that calls. */
export function BuyablePlayersDialog({ fantaleague_id, onClose }: BuyablePlayersProps) {
  const dispatch = useAppDispatch();
  const players = useAppSelector(selectPlayersById);
  const lists = useAppSelector(({ persisted }) => persisted.playersToSkip);
  const [search, setSearch] = useState('');
  const skipped = lists?.[fantaleague_id] ?? [];
  const wanted = search.trim().toLowerCase();
  const shown = Object.values(players)
    .filter(({ name }) => name.toLowerCase().includes(wanted))
    .sort((one, other) => one.name.localeCompare(other.name));

  function toggle(player_id: string) {
    const others = skipped.filter((id) => id !== player_id);
    const changed = others.length < skipped.length ? others : [...skipped, player_id];
    dispatch(setPlayersToSkip({ ...lists, [fantaleague_id]: changed }));
  }
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('select_buyable_players_label')}
      text={translation.t('buyable_players_device_text')}
      fullHeight
      flexChildren
      noActions
      testID="buyable-players"
    >
      <View flex={1} spacing={1}>
        <TextField
          fullWidth
          size="medium"
          margin="none"
          icon="search"
          placeholder={translation.t('search_label')}
          value={search}
          onChange={({ value }) => setSearch(value)}
          testID="buyable-players-search"
        />
        <View direction="row" justify="space-between" px={1}>
          <Typography color="textSecondary" capitalize>
            {translation.t('player_name_cardtable_title')}
          </Typography>
          <Typography color="textSecondary">{translation.t('purchasable_label')}</Typography>
        </View>
        <PlatformView style={styles.list}>
          <FlashList
            data={shown}
            CellRendererComponent={ListCell}
            extraData={skipped}
            keyExtractor={({ player_id }) => player_id}
            renderItem={({ item: { player_id, name } }) => (
              <PlatformView style={styles.row}>
                <Typography noWrap style={{ flex: 1 }}>
                  {startCase(name)}
                </Typography>
                <Switch
                  checked={!skipped.includes(player_id)}
                  onChange={() => toggle(player_id)}
                  aria-label={startCase(name)}
                  testID={`buyable-${player_id}`}
                />
              </PlatformView>
            )}
          />
        </PlatformView>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
});
