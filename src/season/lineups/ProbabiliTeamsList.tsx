/*
 * Draws a scrolling row with one pair of buttons for each match, home club first. The matches and
 * the selected club carry long names while the buttons work with short codes, so names are turned
 * into codes on the way in and back into long names before `onPress` is called.
 */
import { StyleSheet } from 'react-native';
import { GroupButtons, theme } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';
import type { NextMatch } from '@/store/records/seasons';
import { mapTeams, mapTeamsLongToShort } from '@/store/records/teams';

interface ProbabiliTeamsListProps {
  /** By their key. */
  matches: Readonly<Record<string, NextMatch>>;
  /** The long name of the club that is shown. */
  selectedClub: string;
  onPress: (match: string, club: string) => void;
}

/** The clubs of a match day, two and two. */
export function ProbabiliTeamsList({ matches, selectedClub, onPress }: ProbabiliTeamsListProps) {
  // Each pair gets the same `value`; it matches a button just in the pair that holds the selected
  // club.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {Object.entries(matches).map(([key, { home_team, away_team }], index) => (
        <GroupButtons
          key={key}
          type="teams"
          noAnim
          backgroundColor={theme.palette.background.secondary}
          value={mapTeamsLongToShort[selectedClub]}
          onChange={(code) => onPress(key, mapTeams[code] ?? home_team)}
          buttons={[clubButton(home_team, `team1-${index}`), clubButton(away_team, `team2-${index}`)]}
        />
      ))}
    </ScrollView>
  );
}

function clubButton(club: string, testID: string) {
  // A club that has no short code in the map keeps its long name, as id and as label.
  const code = mapTeamsLongToShort[club] ?? club;
  return { id: code, label: code, testID };
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: 8, paddingHorizontal: 8 },
});
