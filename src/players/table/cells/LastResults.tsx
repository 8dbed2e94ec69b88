/*
 * Draws a row of small icons from a club's results, in the order given. Each icon's title is a
 * score line built from the clubs' codes and the goals.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, ResultMatchIcon } from '@/components/MD';
import type { ClubResult } from '@/store/records/matches';
import { mapTeamsLongToShort } from '@/store/records/teams';

interface LastResultsProps {
  /** From left to right. */
  results: readonly ClubResult[];
}

/** How a club's latest matches ended. A press on one tells the result. */
export function LastResults({ results }: LastResultsProps) {
  return (
    <PlatformView style={styles.row}>
      {results.map((match) => (
        <ResultMatchIcon
          key={`${match.home_team} ${match.away_team}`}
          result={match.result}
          title={scoreOf(match)}
          size={12}
          fontSize={8}
        />
      ))}
    </PlatformView>
  );
}

/**
 * A club that the map doesn't hold keeps its long name, so neither side of the score line is left
 * blank.
 */
const codeOf = (club: string) => mapTeamsLongToShort[club] ?? club;

/**
 * Home comes first on both sides of the dash: codes INT and MIL with 2 and 1 give "INT 2 - 1 MIL".
 */
function scoreOf({ home_team, home_result, away_result, away_team }: ClubResult): string {
  return `${codeOf(home_team)} ${home_result} - ${away_result} ${codeOf(away_team)}`;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 2.4 },
});
