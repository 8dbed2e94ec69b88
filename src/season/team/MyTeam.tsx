import { StyleSheet } from 'react-native';
import { useTrackPage } from '@/analytics';
import { useGetNextMatches, useGetProbabili } from '@/api/main/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { NothingHere } from '@/components/layout/NothingHere';
import { LazyLoading, PlatformView, theme, View, ViewHeader } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { calculateDeployability } from '@/lineup/deployability/calculateDeployability';
import { SeasonSelector } from '@/players/chips/SeasonSelector';
import { buildMySeasonTeam } from '@/players/list/buildMySeasonTeam';
import { defaultMatchViewStats } from '@/players/list/defaultStatistics';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import type { Season, SeasonTeam } from '@/store/records/seasons';
import { useFreshSeason } from '../data/useFreshSeason';
import { ISSelector } from '../ISSelector';
import { useScores } from '../useScores';
import { BestLineup } from './BestLineup';
import { changeRoster } from './changeRoster';
import { NoLeague } from './NoLeague';
import { Roster } from './Roster';
import { UnpublishedIndex } from './UnpublishedIndex';
import { useOwnTeam } from './useOwnTeam';

interface MyTeamProps {
  showSeasonSelector?: boolean;
  showISSelector?: boolean;
}

/** One's own roster in the selected league, ready for the next match day. */
export function MyTeam({ showSeasonSelector = false, showISSelector = false }: MyTeamProps) {
  useTrackPage('/stagione');
  useFreshSeason();
  const { league, team, players, hasNone, retry } = useOwnTeam();
  const hasChips = showSeasonSelector || showISSelector;
  return (
    <PlatformView style={styles.column}>
      <View pt={2}>
        {showSeasonSelector ? <SeasonSelector showLabel={false} /> : null}
        {showISSelector ? <ISSelector /> : null}
      </View>
      <ViewHeader
        icon={assets.icons.light.rocket}
        title={translation.t('recommended_formation_label')}
        align="center"
        divider={false}
        pt={hasChips ? 1 : 0}
        // A sheet has its close button beside the title.
        px={hasChips ? 1 : 6}
      />
      {hasNone ? (
        <NoLeague />
      ) : retry ? (
        <LoadFailure onRetry={retry} />
      ) : (
        <LazyLoading ready={Boolean(league && team && players)} loading="circular">
          {league && team && players ? (
            <OwnTeam
              key={team.season_team_id}
              league={league}
              team={team}
              players={players}
              hasIndexChips={showISSelector}
            />
          ) : null}
        </LazyLoading>
      )}
    </PlatformView>
  );
}

interface OwnTeamProps {
  league: Season;
  team: SeasonTeam;
  players: readonly PlayerWithStats[];
  hasIndexChips: boolean;
}

/** In ms: the page or sheet opens before the pitch is drawn. */
const PITCH_DELAY = 300;

function OwnTeam({ league: { season_id, season_type }, team, players, hasIndexChips }: OwnTeamProps) {
  const isMantra = season_type === 'mantra';
  const table = useRosterTable(team, players, isMantra);
  const index = useAppSelector(({ season }) => season.selectedIS.id);
  const scores = useScores();
  return (
    <>
      {scores.retry ? (
        <LoadFailure onRetry={scores.retry} />
      ) : scores.isPause ? (
        <NothingHere of="match" text={translation.t('no_probable_lineups')} top={24} />
      ) : scores.isUnpublished ? (
        <UnpublishedIndex hasChips={hasIndexChips} />
      ) : (
        // Another index has its own best eleven; by the end of the delay the old one's scores are gone.
        <LazyLoading
          key={index}
          ready={scores.isReady}
          delay={PITCH_DELAY}
          loading="circular"
          minHeight={600}
        >
          <BestLineup roster={table.rows} isMantra={isMantra} />
        </LazyLoading>
      )}
      <Roster
        table={table}
        isMantra={isMantra}
        players={players}
        onChange={(type, player_id) =>
          changeRoster({
            type,
            season_id,
            seasonTeamPlayer: { season_team_id: team.season_team_id, player_id },
          })
        }
      />
    </>
  );
}

function useRosterTable(team: SeasonTeam, players: readonly PlayerWithStats[], isMantra: boolean) {
  const [lineups] = useGetProbabili({});
  const [next] = useGetNextMatches({ season: appConfig.season });
  const { selectedIS, deployability, deployableValues, deployabilityVarno } = useAppSelector(
    ({ season }) => season,
  );
  const statistics = useAppSelector(({ persisted }) => persisted.selectedMatchViewStats);
  const strategy = useAppSelector((state) => state.strategy.strategy);
  return buildMySeasonTeam(
    team,
    players,
    lineups,
    next?.nextMatches,
    isMantra,
    deployability ?? undefined,
    selectedIS.id,
    deployableValues,
    false,
    deployabilityVarno,
    Object.values(statistics ?? defaultMatchViewStats).flat(),
    strategy,
    calculateDeployability,
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: theme.breakpoints.values.md, alignSelf: 'center' },
});
