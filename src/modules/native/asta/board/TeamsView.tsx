import { startTransition, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { compare, PlatformView, Transition, useViewport } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import { selectTeamIds } from './selectTeam';
import { COLUMN_WIDTH } from './sizes';
import { TeamsCardBody } from './TeamsCardBody';
import { TeamsCardHead } from './TeamsCardHead';
import { TeamsSettings } from './TeamsSettings';

/** All teams of the league side by side. The heads stay while the rest scrolls down; sideways all move as one. */
export function TeamsView() {
  const teamIds = useAppSelector(selectTeamIds, compare);
  const drawn = useDrawnColumns(teamIds.length);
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
            {teamIds.slice(0, drawn).map((id) => (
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

/** First as many as fit, then one after the other whenever there is time: a roster takes a slow phone a while. */
function useDrawnColumns(count: number): number {
  const { width } = useViewport();
  const [drawn, setDrawn] = useState(Math.ceil(width / COLUMN_WIDTH));
  useEffect(() => {
    if (drawn < count) startTransition(() => setDrawn(drawn + 1));
  }, [drawn, count]);
  return drawn;
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  board: { flexDirection: 'column', minWidth: '100%', height: '100%' },
  row: { flexDirection: 'row' },
});
