import { useGetSeasonTeamPlayers } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { NothingHere } from '@/components/layout/NothingHere';
import { Dialog, LazyLoading } from '@/components/MD';
import { translation } from '@/i18n';
import { CardTable } from '@/players/table/CardTable';
import type { ProbableLineups } from '@/store/records/seasons';
import { getLineupPlayers } from '../rules/getLineupPlayers';
import { useCurrentPlayers } from './useCurrentPlayers';

interface TeamPlayersDialogProps {
  open: boolean;
  season_team_id: string;
  handleCloseDialog: () => void;
  isMantra?: boolean;
  probabili?: ProbableLineups;
  title: string;
}

/** The whole roster of an asker's team. */
export function TeamPlayersDialog({
  open,
  season_team_id,
  handleCloseDialog,
  isMantra = false,
  probabili,
  title,
}: TeamPlayersDialogProps) {
  const [roster, status, refetch] = useGetSeasonTeamPlayers({ season_team_id }, { skip: !open });
  const season = useCurrentPlayers();
  const table =
    roster && season && probabili ? getLineupPlayers(roster, season, isMantra, probabili) : undefined;
  return (
    <Dialog open={open} onClose={handleCloseDialog} title={title} noActions>
      {!roster && status === 'rejected' ? (
        <LoadFailure onRetry={refetch} />
      ) : (
        <LazyLoading ready={table !== undefined} loading="circular">
          {table?.rows.length ? (
            <CardTable
              {...table}
              skipOrder
              virtual={false}
              showHeader={false}
              highlightRows
              isMantra={isMantra}
            />
          ) : (
            <NothingHere of="people" text={translation.t('no_players_label')} top={0} />
          )}
        </LazyLoading>
      )}
    </Dialog>
  );
}
