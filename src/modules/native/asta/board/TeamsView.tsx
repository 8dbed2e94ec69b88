import { startTransition, useEffect, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { compare, PlatformView, Transition, useViewport } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';
import { useAppSelector } from '@/store/hooks';
import { selectBoardHeight, selectTeamIds } from './selectTeam';
import { COLUMN_WIDTH } from './sizes';
import { TeamsCardBody } from './TeamsCardBody';
import { TeamsCardHead } from './TeamsCardHead';
import { TeamsSettings } from './TeamsSettings';

/** All teams of the league side by side. The heads stay while the rest scrolls down; sideways all move as one. */
export function TeamsView() {
  const teamIds = useAppSelector(selectTeamIds, compare);
  const height = useAppSelector(selectBoardHeight);
  const { drawn, onScroll } = useDrawnColumns(teamIds.length);
  const [menuTarget, setMenuTarget] = useState<string>();
  if (teamIds.length === 0) return null;

  return (
    <Transition in timeout={500} sx={styles.all}>
      <ScrollView
        horizontal
        bounces={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
        testID="board"
        contentContainerStyle={[styles.board, { width: teamIds.length * COLUMN_WIDTH }]}
      >
        <PlatformView style={styles.row}>
          {teamIds.map((id) => (
            <TeamsCardHead key={id} fantateam_id={id} onMenu={setMenuTarget} />
          ))}
        </PlatformView>
        <ScrollView showsVerticalScrollIndicator={false}>
          <PlatformView style={[styles.row, { minHeight: height }]}>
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

/**
 * Those on the screen at once, and whenever there is time as many as the next swipe can bring: a roster takes a slow
 * phone a while. What is drawn stays.
 */
function useDrawnColumns(count: number) {
  const { width } = useViewport();
  const fitting = Math.ceil(width / COLUMN_WIDTH);
  /** How many columns have been on the screen. */
  const [reached, setReached] = useState(fitting);
  const [prepared, setPrepared] = useState(0);
  const drawn = Math.max(reached, prepared);
  const wanted = Math.min(count, reached + fitting);
  useEffect(() => {
    if (drawn < wanted) startTransition(() => setPrepared(drawn + 1));
  }, [drawn, wanted]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const last = Math.ceil((nativeEvent.contentOffset.x + width) / COLUMN_WIDTH);
    if (last > reached) setReached(last);
  }
  return { drawn, onScroll };
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  board: { flexDirection: 'column', minWidth: '100%', height: '100%' },
  row: { flexDirection: 'row' },
});
