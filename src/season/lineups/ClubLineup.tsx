/*
 * Draws the expected line-up of one club in a match: its name with recent results, the pitch, then
 * advice and tables. `buildTitolariProbabili` makes the tables of both clubs, and
 * `getTitolariData` joins them with the lineups and the match into a home side and an away side.
 * The side of `club` feeds the pitch through `pitchOf` and the two tables, while `AdviseView` gets
 * both sides. The figure shown on the pitch is held by the parent and comes back through
 * `onFigures`.
 */
import { useDeferredValue } from 'react';
import { useGetPlayedMatches } from '@/api/main/hooks';
import { Transition, View } from '@/components/MD';
import { translation } from '@/i18n';
import { LINEUP_MODE } from '@/lineup/card/cardModes';
import type { FigureSet } from '@/lineup/card/figures';
import { getTitolariData } from '@/lineup/matchDay/getTitolariData';
import { Formazione } from '@/lineup/pitch/Formazione';
import type { NextMatch } from '@/store/records/seasons';
import { brivoloOpt } from '@/store/slices/season';
import { getResultLastNMatch } from '../serieA/getResultLastNMatch';
import { buildTitolariProbabili } from './buildTitolariProbabili';
import { AdviseView } from './forecast/AdviseView';
import type { MatchDayLineupsProps } from './MatchDayLineups';
import { ProbabiliTable } from './ProbabiliTable';
import { pitchOf } from './pitchOf';
import { TeamWithLogoAndMatch } from './TeamWithLogoAndMatch';

interface ClubLineupProps extends Omit<MatchDayLineupsProps, 'showSelector'> {
  matchKey: string;
  match: NextMatch;
  /** The long name of one of the match's clubs. */
  club: string;
  /** What the pitch tells of the players. */
  figures: FigureSet;
  onFigures: (figures: FigureSet) => void;
}

/**
 * Has to contain the figure that `MatchDayLineups` starts with, `titolarita`, since that is passed
 * to the pitch as the default.
 */
const offeredFigures: readonly FigureSet[] = ['stats', 'stats_5', 'match', 'titolarita'];

export function ClubLineup({ matchKey, match, club, lineups, matches, ...props }: ClubLineupProps) {
  const { isMantra, isCreator, selectedIS, showIS, playersMap, lite, onRowUpdate } = props;
  // The default covers the time before the played matches are there: the header is then drawn from
  // an empty list.
  const [played = []] = useGetPlayedMatches({});
  const source = { ...props, lineups, sourceId: selectedIS.id };
  const tables = buildTitolariProbabili(source, match);
  const data = getTitolariData(lineups, matches, matchKey, tables, playersMap, props.isCreatorDeployability);
  // Any name but the home team's picks the away side, so `club` must be spelled exactly as in the
  // match.
  const side = club === match.home_team ? data.casa : data.fuori;
  const table = { isMantra, onRowUpdate };
  // The pitch fills the window: what is under it may take its time.
  const isFull = useDeferredValue(!lite, false);
  // Without `lite` the first render still has `isFull` false and draws header and pitch; a
  // deferred render adds the rest. With `lite` it stays false.
  return (
    <Transition in>
      <View spacing={2}>
        <TeamWithLogoAndMatch team={club} lastResults={getResultLastNMatch(played, club, 5)} />
        <Formazione
          {...pitchOf(side)}
          formazioneTipo
          showModulo={false}
          managerMode={LINEUP_MODE}
          visualization={offeredFigures}
          defaultVisualization={props.figures}
          onVisualizationChange={props.onFigures}
          minMax={props.minMax}
          testID="probabili"
        />
        {isFull ? (
          <>
            {(showIS || props.retryAdvices) && selectedIS.id !== brivoloOpt.id ? (
              <AdviseView
                creator={selectedIS}
                canEdit={isCreator}
                match={match}
                lineups={props.advices && data}
                onRetry={props.retryAdvices}
                isMantra={isMantra}
              />
            ) : null}
            <ProbabiliTable
              {...table}
              {...side.titolari}
              title={translation.t('starters_table_label')}
              testID="titolari"
            />
            <ProbabiliTable
              {...table}
              {...side.riserve}
              title={translation.t('reserve_title')}
              testID="riserve"
            />
          </>
        ) : null}
      </View>
    </Transition>
  );
}
