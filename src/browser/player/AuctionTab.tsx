import { Button, Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { navigationRef } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerStrategy } from '@/store/records/strategies';
import { closeDialogs } from '@/store/slices/appGeneral';
import { PlayerEditableValues } from '@/strategy/PlayerEditableValues';
import { NotesBox } from './notes/NotesBox';
import { SeasonGrid } from './SeasonGrid';
import { keyFigures } from './statisticGroups';
import type { GridType } from './statistics/statisticTile';
import { useSeasonRecord } from './useSeasonRecord';

interface AuctionTabProps {
  player: PlayerWithStats;
  entry?: PlayerStrategy;
  isMantra: boolean;
  mode: GridType;
}

/** What the open strategy plans for the player, beside what speaks for him. */
export function AuctionTab({ player, entry, isMantra, mode }: AuctionTabProps) {
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const mod = useAppSelector(({ appGeneral }) => appGeneral.mod);
  const participants = useAppSelector(({ appGeneral }) => appGeneral.participants);
  // The auction to come has nothing to do with the season whose statistics are shown.
  const current = useSeasonRecord(player.player_id, appConfig.currentSeason);
  const isPlanned = strategy && entry;
  return (
    <View p={2} spacing={2}>
      {isPlanned ? (
        <PlayerEditableValues
          key={`${entry.strategy_id} ${entry.player_id}`}
          player={current ?? player}
          playerStrategy={entry}
          credits={strategy.credits}
          customFasce={strategy.custom_fasce}
          period={strategy.period}
          isMantra={isMantra}
          mod={mod}
          participants={participants}
        />
      ) : (
        <NoStrategy />
      )}
      <SeasonGrid group={keyFigures} player={player} mode={mode} isMantra={isMantra} />
      {isPlanned ? <NotesBox entry={entry} /> : null}
    </View>
  );
}

function NoStrategy() {
  const dispatch = useAppDispatch();
  function createStrategy() {
    dispatch(closeDialogs());
    navigationRef.navigate('Crea Nuova Strategia');
  }
  return (
    <View spacing={2} py={2} alignItems="center">
      <Typography>{translation.t('no_strategy_text')}</Typography>
      <Button onClick={createStrategy}>{translation.t('go_to_create_strategy_label')}</Button>
    </View>
  );
}
