import { StyleSheet } from 'react-native';
import { PlatformView, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { roleGroupOf } from '@/modules/shared/asta/rosters/roleGroupOf';
import { selectActivePlayer, selectMyTeam } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { useMyMaxOffer } from './useMaxAmount';

const percent = (share: number) => `${share.toFixed(1)}%`;

/** What the own team can still spend, once it has paid this amount, if it can. */
export function BudgetLine({ amount }: { amount: number }) {
  const league = useAppSelector(({ asta }) => asta.asta);
  const myTeam = useAppSelector(selectMyTeam);
  const summary = useAppSelector(({ asta }) => myTeam && asta.teamPurchasesInfo?.[myTeam.fantateam_id]);
  const player = useAppSelector(selectActivePlayer);
  const maxOffer = useMyMaxOffer();
  if (!summary || !league) return <PlatformView style={styles.row} />;

  const credits = summary.max_credits - summary.spent - (amount > maxOffer ? 0 : amount);
  const group = player && roleGroupOf(player, league);
  const { used = 0, value: planned } = (group && summary.budgets[group]) ?? {};
  return (
    <PlatformView style={styles.row}>
      <Figure label={translation.t('max_bidding_label')} value={`$${maxOffer}`} />
      <Figure label={translation.t('credits_lowC_label')} value={`$${credits}`} />
      {group ? (
        <Figure
          label={`budget ${group}`}
          value={planned ? `${percent(used)}/${percent(planned)}` : percent(used)}
        />
      ) : null}
    </PlatformView>
  );
}

function Figure({ label, value }: { label: string; value: string }) {
  return (
    <Typography noWrap fontSize={11} color="textSecondary">
      {`${label} `}
      <Typography fontSize={11} weight={700} style={styles.figure}>
        {value}
      </Typography>
    </Typography>
  );
}

const styles = StyleSheet.create({
  row: { height: 16, flexDirection: 'row', justifyContent: 'space-between', gap: 6 },
  figure: { fontVariant: ['tabular-nums'] },
});
