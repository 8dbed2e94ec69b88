import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { compare, PlatformView, Transition } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import { selectTeamIds } from './selectTeam';
import { COLUMN_WIDTH } from './sizes';
import { TeamsCardBody } from './TeamsCardBody';
import { TeamsCardHead } from './TeamsCardHead';
import { TeamsSettings } from './TeamsSettings';

/** All teams of the league side by side. The heads stay while the rest scrolls down; sideways all move as one. */
export function TeamsView() {
  const teamIds = useAppSelector(selectTeamIds, compare);
  const [menuTarget, setMenuTarget] = useState<string>();
  if (teamIds.length === 0) return null;

  return (
    <Transition in timeout={500} sx={styles.all}>
      <ScrollView
        horizontal
        bounces={false}
        contentContainerStyle={[styles.board, { width: teamIds.length * COLUMN_WIDTH }]}
      >
        <PlatformView style={styles.row}>
          {teamIds.map((id) => (
            <TeamsCardHead key={id} fantateam_id={id} onMenu={setMenuTarget} />
          ))}
        </PlatformView>
        <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false}>
          <PlatformView style={styles.row}>
            {teamIds.map((id) => (
              <TeamsCardBody key={id} fantateam_id={id} />
            ))}
          </PlatformView>
        </ScrollView>
      </ScrollView>
      {menuTarget ? (
        <TeamsSettings fantateam_id={menuTarget} onClose={() => setMenuTarget(undefined)} />
      ) : null}
    </Transition>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  board: { flexDirection: 'column', minWidth: '100%', height: '100%' },
  row: { flexDirection: 'row' },
});
