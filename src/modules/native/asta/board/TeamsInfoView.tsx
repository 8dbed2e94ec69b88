import { StyleSheet } from 'react-native';
import { PlatformView, rgba, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import { getMaxOffer } from '@/modules/shared/asta/rosters/getMaxOffer';
import { selectActivePlayer, selectMyTeam } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { TeamSummary } from '@/store/records/auctions';
import { type OpenPlaces, openPlaces } from './openPlaces';
import { COLUMN_WIDTH, INFO_HEIGHT } from './sizes';

interface TeamsInfoViewProps {
  summary: TeamSummary;
  /** In ordered bidding: the team has to raise or fold now. */
  isOnTurn: boolean;
}

/** The most that a team can bid now, and the places that it has to fill. */
export function TeamsInfoView({ summary, isOnTurn }: TeamsInfoViewProps) {
  const league = useAppSelector(({ asta }) => asta.asta);
  const role = useAppSelector((state) => selectActivePlayer(state)?.role);
  const isOwn = useAppSelector((state) => selectMyTeam(state)?.fantateam_id === summary.fantateam_id);
  if (!league) return null;
  const rule = league.number_of_players_selection;
  return (
    <PlatformView style={[styles.box, isOnTurn && styles.onTurn]}>
      <PlatformView style={styles.line}>
        <Typography {...small}>{translation.t('max_bid_title')}</Typography>
        <Typography {...small} color="textStrong">{`$${getMaxOffer(summary, rule, role)}`}</Typography>
      </PlatformView>
      {rule === 'no-limit-per-role' || rule === 'min-max-goalie-others' ? (
        <Typography {...small}>{startCase(translation.t('slot_missing_label'))}</Typography>
      ) : null}
      {openPlaces(summary, league).map((line) => (
        <PlacesLine key={`${line.role} ${line.figures[0]?.label}`} line={line} isOwn={isOwn} />
      ))}
    </PlatformView>
  );
}

function PlacesLine({ line: { role, figures, budget }, isOwn }: { line: OpenPlaces; isOwn: boolean }) {
  const isOverspent = isOwn && budget?.value !== undefined && budget.used > budget.value;
  return (
    <PlatformView style={styles.line}>
      {role ? <Typography {...small}>{role === 'otherRoles' ? 'MOV' : role}</Typography> : null}
      {figures.map(({ label = '', count }) => (
        <Typography key={label} {...small}>
          {label}
          <Typography {...small} color={count > 0 ? colorOf(role) : 'textAlpha'}>
            {count}
          </Typography>
        </Typography>
      ))}
      {budget ? (
        <Typography {...small} color={isOverspent ? theme.palette.error.focus : 'textSecondary'}>
          {`${budget.used.toFixed(1)}%`}
        </Typography>
      ) : null}
    </PlatformView>
  );
}

/** The role's colour in the shade that small text needs. */
function colorOf(role: OpenPlaces['role']) {
  if (!role) return 'textLight';
  return theme.palette[theme.specific.gradientRoles[role === 'otherRoles' ? 'D' : role]].focus;
}

const small = { variant: 'body3', weight: 700, color: 'textSecondary', noWrap: true } as const;

const styles = StyleSheet.create({
  box: {
    width: COLUMN_WIDTH,
    height: INFO_HEIGHT,
    paddingHorizontal: 5,
    justifyContent: 'space-evenly',
    backgroundColor: theme.palette.background.secondary,
  },
  onTurn: { backgroundColor: rgba(theme.palette.info.main, 0.2) },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
});
