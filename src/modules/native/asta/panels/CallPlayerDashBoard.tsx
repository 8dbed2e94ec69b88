import { StyleSheet } from 'react-native';
import { PlatformView, Typography, theme } from '@/components/MD';
import { selectIsAdministrator, selectMyTeam } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { callHint } from './callHint';

/** Whose turn it is to call, while no player is in play. */
export function CallPlayerDashBoard() {
  const league = useAppSelector(({ asta }) => asta.asta);
  const next_turn = useAppSelector(({ auction }) => auction.auction?.next_turn ?? null);
  const isAdministrator = useAppSelector(selectIsAdministrator);
  const fantateam_id = useAppSelector(selectMyTeam)?.fantateam_id;
  if (!league) return null;
  const { title, text } = callHint(league, next_turn, { isAdministrator, fantateam_id });
  return (
    <PlatformView style={styles.panel}>
      <Typography weight={600}>{title}</Typography>
      {text ? <Typography variant="body2">{text}</Typography> : null}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  panel: { height: 95, marginBottom: 5, padding: 8, backgroundColor: theme.palette.background.secondary },
});
