import { Pressable, StyleSheet } from 'react-native';
import { PlatformView, PriceView, rgba, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { selectIsAdministrator } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { selectHasCallTurn, selectIsSkipped, selectSummary, selectTeam } from './selectTeam';
import { COLUMN_WIDTH, DIMMED } from './sizes';

interface TeamsCardHeadProps {
  fantateam_id: string;
  /** Opens the team's menu, for whoever runs the auction. */
  onMenu: (fantateam_id: string) => void;
}

export function TeamsCardHead({ fantateam_id, onMenu }: TeamsCardHeadProps) {
  const name = useAppSelector((state) => selectTeam(state, fantateam_id)?.team_name);
  const creditsLeft = useAppSelector((state) => {
    const { max_credits = 0, spent = 0 } = selectSummary(state, fantateam_id) ?? {};
    return max_credits - spent;
  });
  const hasCallTurn = useAppSelector((state) => selectHasCallTurn(state, fantateam_id));
  const isSkipped = useAppSelector((state) => selectIsSkipped(state, fantateam_id));
  const isAdministrator = useAppSelector(selectIsAdministrator);
  return (
    <PlatformView style={isSkipped && styles.dimmed}>
      <Pressable
        role="button"
        disabled={!isAdministrator}
        accessibilityLabel={`${translation.t('team_setup_label')}: ${name}`}
        onPress={() => onMenu(fantateam_id)}
        style={[styles.head, hasCallTurn && styles.onTurn]}
      >
        <PriceView price={creditsLeft} />
        <Typography variant="body3" weight={800} noWrap>
          {name}
        </Typography>
      </Pressable>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  head: { width: COLUMN_WIDTH, alignItems: 'center', padding: 4 },
  onTurn: { backgroundColor: rgba(theme.palette.info.main, 0.5) },
  dimmed: { opacity: DIMMED },
});
