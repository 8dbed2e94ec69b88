import { LoadFailure } from '@/components/layout/LoadFailure';
import { CircularProgress, View } from '@/components/MD';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import { PlayerEditableValues } from '@/strategy/PlayerEditableValues';
import { NotesBox } from './notes/NotesBox';
import { OpenLatestStrategy } from './OpenLatestStrategy';
import { SeasonGrid } from './SeasonGrid';
import { keyFigures } from './statisticGroups';
import type { GridType } from './statistics/statisticTile';
import type { PlannedEntry } from './usePlannedEntry';
import { useSeasonRecord } from './useSeasonRecord';

interface AuctionTabProps {
  player: PlayerWithStats;
  planned: PlannedEntry;
  isMantra: boolean;
  /** Whose tier is planned, in a mantra strategy. */
  role?: string;
  mode: GridType;
}

/** What the open strategy plans for the player, beside what speaks for him. */
export function AuctionTab({ player, planned, isMantra, role, mode }: AuctionTabProps) {
  const strategy = useAppSelector((state) => state.strategy.strategy);
  // The auction to come has nothing to do with the season whose statistics are shown.
  const current = useSeasonRecord(player.player_id, appConfig.currentSeason);
  const { entry, credits, isInRoom, status, retry } = planned;
  const mod = useAppSelector((state) => (isInRoom ? state.appGeneral : strategy)?.mod);
  const participants = useAppSelector((state) => (isInRoom ? state.appGeneral : strategy)?.participants);
  // Whatever is edited is saved over what the server has, which an editor must therefore show.
  const canEdit = strategy && entry && status === 'loaded';
  return (
    <View p={2} spacing={2}>
      {strategy ? null : <OpenLatestStrategy />}
      {strategy && status === 'loading' ? <CircularProgress /> : null}
      {strategy && status === 'failed' ? <LoadFailure onRetry={retry} /> : null}
      {canEdit ? (
        <PlayerEditableValues
          key={`${entry.strategy_id} ${entry.player_id}`}
          player={current ?? player}
          playerStrategy={entry}
          credits={credits}
          isInRoom={isInRoom}
          customFasce={strategy.custom_fasce}
          period={strategy.period}
          isMantra={isMantra}
          role={role}
          mod={mod}
          participants={participants}
        />
      ) : null}
      <SeasonGrid group={keyFigures} player={player} mode={mode} isMantra={isMantra} />
      {canEdit ? <NotesBox entry={entry} /> : null}
    </View>
  );
}
