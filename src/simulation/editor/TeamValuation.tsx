import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { PlatformView, Rating, Tooltip, Typography, theme, useViewport, ViewHeader } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import type { RuleSet } from '@/store/records/players';
import { getFinalValue } from '../squad/getFinalValue';
import type { IndexName, Indici } from '../squad/Indici';
import { overallStars, starsOf } from './stars';

interface TeamValuationProps {
  indici?: Indici;
  type: RuleSet;
}

interface Row {
  label: TextKey;
  explanation: TextKey;
  group: keyof Indici;
  cell: IndexName;
  isMantraOnly?: boolean;
}

const left: readonly Row[] = [
  { label: 'goalkeepers_label', explanation: 'algorithm_goalkeeper_rating_text', group: 'P', cell: 'rating' },
  { label: 'defense_pos_label', explanation: 'algorithm_defender_rating_text', group: 'D', cell: 'rating' },
  { label: 'midfielders_label', explanation: 'algorithm_midfielder_rating_text', group: 'C', cell: 'rating' },
  {
    label: 'position_attacking_midfielder',
    explanation: 'algorithm_tw_rating_text',
    group: 'T',
    cell: 'rating',
    isMantraOnly: true,
  },
  { label: 'attack_pos_label', explanation: 'algorithm_attacker_rating_text', group: 'A', cell: 'rating' },
];

const right: readonly Row[] = [
  {
    label: 'formation_starting_label',
    explanation: 'algorithm_starting_players_rating_text',
    group: 'tot',
    cell: 'tit',
  },
  { label: 'reliability_label', explanation: 'algorithm_reliability_rating_text', group: 'tot', cell: 'aff' },
  {
    label: 'integrity_full_title',
    explanation: 'algorithm_physical_integrity_rating_text',
    group: 'tot',
    cell: 'inf',
  },
  { label: 'bonus_title', explanation: 'algorithm_bonus_rating_text', group: 'tot', cell: 'bonus' },
];

/** What a squad is worth, as a whole and in every respect. A press says what a row goes by. */
export function TeamValuation({ indici, type }: TeamValuationProps) {
  const isNarrow = useViewport().width < LEAST_WIDTH;
  const rowsOf = (rows: readonly Row[]) => rows.filter((row) => !row.isMantraOnly || type === 'mantra');
  return (
    <PlatformView>
      <ViewHeader
        title={translation.t('team_evaluation_title')}
        icon={assets.icons.light.diamond}
        align="center"
        divider={false}
      />
      <PlatformView style={styles.overall} testID="squad-value">
        <Tooltip title={translation.t('overall_team_evaluation')}>
          <PlatformView style={styles.box}>
            <Rating size="large" value={overallStars(getFinalValue(indici, type))} />
          </PlatformView>
        </Tooltip>
      </PlatformView>
      <PlatformView style={isNarrow ? styles.stacked : styles.columns}>
        <PlatformView style={styles.column}>
          {rowsOf(left).map((row) => (
            <StarsRow key={row.label} side="left" indici={indici} {...row} />
          ))}
        </PlatformView>
        {isNarrow ? null : <PlatformView style={styles.divider} />}
        <PlatformView style={styles.column}>
          {rowsOf(right).map((row) => (
            <StarsRow key={row.label} side={isNarrow ? 'left' : 'right'} indici={indici} {...row} />
          ))}
        </PlatformView>
      </PlatformView>
    </PlatformView>
  );
}

function StarsRow({
  side,
  indici,
  label,
  explanation,
  group,
  cell,
}: Row & { side: 'left' | 'right'; indici?: Indici }) {
  return (
    <Tooltip title={translation.t(explanation)}>
      <PlatformView style={styles[side]}>
        <Typography variant="body2" color="textSecondary" align={side} style={styles.label}>
          {translation.t(label)}
        </Typography>
        <Rating size={STAR} value={starsOf(indici?.[group][cell].val)} />
      </PlatformView>
    </Tooltip>
  );
}

/** In px. */
const STAR = 15;
/** Of a window in which the columns stand beside each other, in px. */
const LEAST_WIDTH = 360;

const styles = StyleSheet.create({
  overall: { alignItems: 'center', marginBottom: 12 },
  box: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: theme.palette.background.secondary,
  },
  columns: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  stacked: { alignItems: 'center', gap: 12 },
  column: { gap: 4 },
  divider: { width: 1, backgroundColor: theme.palette.elements.divider.primary },
  left: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32 },
  right: { flexDirection: 'row-reverse', alignItems: 'center', gap: 4, minHeight: 32 },
  label: { width: 84 },
});
