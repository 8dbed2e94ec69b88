import { Pressable, StyleSheet } from 'react-native';
import { PlatformView, PriceView, rgba, Tooltip, Typography, theme } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { isAdministrator, isMine, selectIsAdministrator } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { selectHasCallTurn, selectIsSkipped, selectRaiseMark, selectSummary, selectTeam } from './selectTeam';
import { COLUMN_WIDTH, DIMMED } from './sizes';
import { type TeamMark, TeamMarks } from './TeamMarks';

interface TeamsCardHeadProps {
  fantateam_id: string;
  /** Opens the team's menu, for whoever runs the auction. */
  onMenu: (fantateam_id: string) => void;
}

/** Who a team is and what it has left. Pressed, it tells more, or opens the administrator's menu. */
export function TeamsCardHead({ fantateam_id, onMenu }: TeamsCardHeadProps) {
  const name = useAppSelector((state) => selectTeam(state, fantateam_id)?.team_name ?? '');
  const creditsLeft = useAppSelector((state) => {
    const { max_credits = 0, spent = 0 } = selectSummary(state, fantateam_id) ?? {};
    return max_credits - spent;
  });
  const isOnline = useAppSelector((state) => {
    const user_id = selectTeam(state, fantateam_id)?.user_id;
    return state.auction.onlineUsers.some((online) => isMine(user_id, online));
  });
  const hasCallTurn = useAppSelector((state) => selectHasCallTurn(state, fantateam_id));
  const isSkipped = useAppSelector((state) => selectIsSkipped(state, fantateam_id));
  const raiseMark = useAppSelector((state) => selectRaiseMark(state, fantateam_id));
  const isRunByIt = useAppSelector((state) =>
    isAdministrator(state.asta.asta, selectTeam(state, fantateam_id)?.user_id),
  );
  const canOpenMenu = useAppSelector(selectIsAdministrator);

  const marks = [
    isRunByIt && mark('administrator', 'auction_admin_label'),
    hasCallTurn && mark('callTurn', 'call_turn_label'),
    raiseMark === 'TURNO' && mark('raiseTurn', 'raise_turn_label'),
    raiseMark === 'FOLD' && { kind: 'folded' as const, meaning: 'Fold' },
  ].filter((each) => each !== false);
  const meanings = marks.map(({ meaning }) => meaning);
  const credits = `${creditsLeft} ${translation.t('credits_lowC_label')}`;

  const head = (
    <PlatformView style={[styles.head, hasCallTurn && styles.onTurn, raiseMark === 'FOLD' && styles.dimmed]}>
      <TeamMarks marks={marks} />
      <PriceView price={creditsLeft} />
      <PlatformView style={styles.name}>
        <PlatformView style={[styles.dot, isOnline && styles.online]} />
        <Typography variant="body3" weight={800} noWrap style={{ flexShrink: 1 }}>
          {name}
        </Typography>
      </PlatformView>
    </PlatformView>
  );
  return (
    <PlatformView style={[styles.column, isSkipped && styles.dimmed]} testID={`team-head-${fantateam_id}`}>
      {canOpenMenu ? (
        <Pressable
          role="button"
          aria-label={[name, credits, ...meanings].join(', ')}
          onPress={() => onMenu(fantateam_id)}
          style={({ pressed }) => pressed && { opacity: 0.8 }}
        >
          {head}
        </Pressable>
      ) : (
        <Tooltip title={[name, ...meanings].join('\n')}>{head}</Tooltip>
      )}
    </PlatformView>
  );
}

const mark = (kind: TeamMark['kind'], meaning: TextKey): TeamMark => ({
  kind,
  meaning: translation.t(meaning),
});

const styles = StyleSheet.create({
  column: { width: COLUMN_WIDTH },
  head: { alignItems: 'center', paddingVertical: 4, paddingHorizontal: 4, gap: 2 },
  onTurn: { backgroundColor: rgba(theme.palette.info.main, 0.5) },
  dimmed: { opacity: DIMMED },
  name: { flexDirection: 'row', alignItems: 'center', gap: 3, maxWidth: '100%' },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: theme.palette.error.main },
  online: { backgroundColor: theme.palette.success.focus },
});
