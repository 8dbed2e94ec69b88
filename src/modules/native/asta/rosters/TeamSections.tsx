import { StyleSheet } from 'react-native';
import { Accordion } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';
import { useRosterEditor } from './RosterEditorContext';
import { TeamView } from './TeamView';

/** One section for each team, all closed at first. */
export function TeamSections() {
  const { rosters, league } = useRosterEditor();
  const names = new Map(league.fantateams.map(({ fantateam_id, team_name }) => [fantateam_id, team_name]));
  return (
    <ScrollView contentContainerStyle={styles.column}>
      {rosters.teams.map((team) => (
        <Accordion
          key={team.fantateam_id}
          summaryText={names.get(team.fantateam_id)}
          testID={`edit-team-${team.fantateam_id}`}
        >
          <TeamView team={team} />
        </Accordion>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 } });
