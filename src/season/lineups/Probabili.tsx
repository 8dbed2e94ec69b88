/*
 * Shows the page title and, below it, the line-ups of the next match day once their data is there.
 * `Probabili` records the visit and draws the header outside `Loaded`, so the title does not
 * depend on the replies. `Lineups` asks for the lineups, the next matches and the players, and
 * passes the first two on to `MatchDayLineups` together with its own props.
 */
import { useTrackPage } from '@/analytics';
import { useGetNextMatches, useGetProbabili } from '@/api/main/hooks';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { NothingHere } from '@/components/layout/NothingHere';
import { View, ViewHeader } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import type { CardTableProps } from '@/players/table/CardTable';
import { matchesByClubs } from '../data/matchDay';
import { useFreshSeason } from '../data/useFreshSeason';
import { usePlayers } from '../data/usePlayers';
import { MatchDayLineups } from './MatchDayLineups';
import type { ProbabiliInputs } from './useProbabiliInputs';

export interface ProbabiliProps extends ProbabiliInputs {
  /** The pitch alone. */
  lite?: boolean;
  /** Lets the person choose whose deployability index he sees. */
  showSelector?: boolean;
  onRowUpdate?: CardTableProps['onRowUpdate'];
}

/** How the clubs of the next match day are expected to line up. */
export function Probabili(props: ProbabiliProps) {
  useTrackPage('/probabili');
  useFreshSeason();
  return (
    <View spacing={1}>
      <ViewHeader
        icon={assets.icons.light.field}
        title={translation.t('probable_formation_title')}
        divider={false}
        align="center"
      />
      <Lineups {...props} />
    </View>
  );
}

function Lineups(props: ProbabiliProps) {
  // The order counts: the function inside `Loaded` takes the lineups first and the next matches
  // second. The players come third and are not read there.
  const replies = [
    useGetProbabili({}),
    useGetNextMatches({ season: appConfig.season }),
    usePlayers(),
  ] as const;
  return (
    <Loaded of={replies} minHeight={550}>
      {(lineups, next) => {
        const matches = matchesByClubs(next.nextMatches);
        // Both must have entries. `MatchDayLineups` relies on at least one match, and matches with
        // empty lineups would give nothing but empty tables, so either gap leads to the notice
        // instead.
        const isKnown = Object.keys(lineups).length > 0 && Object.keys(matches).length > 0;
        return isKnown ? (
          <MatchDayLineups {...props} lineups={lineups} matches={matches} />
        ) : (
          <NothingHere of="match" text={translation.t('no_probable_lineups')} top={48} />
        );
      }}
    </Loaded>
  );
}
