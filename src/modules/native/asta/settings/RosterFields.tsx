import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { PlatformView, Select, TextField, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { selectPlayersPerRoleOpt } from '@/modules/shared/asta/records/options';
import type { RosterRule } from '@/store/records/auctions';
import type { RuleSet } from '@/store/records/players';
import {
  type Bound,
  bounds,
  type FigureGroup,
  figureGroups,
  placeOf,
  type RosterDraft,
  rosterProblem,
  startingDraft,
} from './rosterDraft';
import { SettingHeading } from './SettingHeading';

const boundLabels: Readonly<Record<Bound, string>> = {
  min: translation.t('min_players_to_buy_label_short'),
  max: translation.t('max_players_to_buy_label_short'),
};

/** A mantra league has roles of its own, which only these can do without. */
const mantraRules: readonly RosterRule[] = ['no-limit-per-role', 'min-max-goalie-others'];

interface RosterFieldsProps {
  asta_type: RuleSet;
  roster: RosterDraft;
  onChange: (roster: RosterDraft) => void;
}

/** How many players a team buys. */
export function RosterFields({ asta_type, roster, onChange }: RosterFieldsProps) {
  const { rule, figures } = roster;
  const problem = rosterProblem(roster);
  const offered = selectPlayersPerRoleOpt.filter(
    ({ id }) => asta_type !== 'mantra' || mantraRules.includes(id),
  );

  const fieldOf = (group: FigureGroup, bound?: Bound) => {
    const place = placeOf(group, bound);
    return (
      <FigureField
        key={place}
        group={group}
        bound={bound}
        value={figures[place] ?? ''}
        isWrong={problem?.places.includes(place) ?? false}
        onChange={(text) => onChange({ rule, figures: { ...figures, [place]: text } })}
        testID={`roster-${place}`}
      />
    );
  };
  return (
    <View spacing={1.5}>
      <SettingHeading icon={assets.icons.light.cup} title={translation.t('players_in_team_label')} />
      <View direction="row">
        <Select
          size="large"
          fullWidth
          options={offered}
          optionLabel="name"
          valueLabel="id"
          value={rule}
          // A rule that is held without being offered.
          placeholder={selectPlayersPerRoleOpt.find(({ id }) => id === rule)?.name}
          onChange={(_, chosen) => onChange(startingDraft(chosen))}
          aria-label={translation.t('players_in_team_label')}
          testID="roster-rule"
        />
      </View>
      {rule === 'static' ? (
        <View direction="row" spacing={1}>
          {figureGroups[rule].map((group) => fieldOf(group))}
        </View>
      ) : rule === 'no-limit-per-role' ? (
        <View direction="row" spacing={1}>
          {bounds.map((bound) => (
            <View key={bound} direction="row" alignItems="center" spacing={1} flex1>
              <Typography color="textSecondary">{boundLabels[bound]}</Typography>
              {fieldOf('squad', bound)}
            </View>
          ))}
        </View>
      ) : (
        bounds.map((bound) => (
          <View key={bound} direction="row" alignItems="center" spacing={1}>
            <Typography color="textSecondary" style={{ width: BOUND_WIDTH }}>
              {boundLabels[bound]}
            </Typography>
            {figureGroups[rule].map((group) => fieldOf(group, bound))}
          </View>
        ))
      )}
      {problem ? (
        <Typography role="alert" color={theme.palette.error.focus}>
          {problem.text}
        </Typography>
      ) : null}
    </View>
  );
}

interface FigureFieldProps {
  group: FigureGroup;
  bound?: Bound;
  value: string;
  isWrong: boolean;
  onChange: (text: string) => void;
  testID: string;
}

function FigureField({ group, bound, value, isWrong, onChange, testID }: FigureFieldProps) {
  const badge = group === 'otherRoles' ? 'MOV' : group === 'squad' ? undefined : group;
  return (
    <PlatformView style={[styles.figure, badge !== undefined && styles.badged]}>
      <TextField
        fullWidth
        margin="none"
        size="medium"
        height={44}
        fontSize={16}
        textAlign="center"
        inputProps={{ type: 'number' }}
        borderColor={isWrong ? theme.palette.error.focus : undefined}
        aria-invalid={isWrong}
        value={value}
        onChange={({ value: text }) => onChange(text)}
        aria-label={[bound && boundLabels[bound], badge].filter(Boolean).join(' ')}
        testID={testID}
      />
      {badge ? (
        <PlatformView
          pointerEvents="none"
          style={[styles.badge, { backgroundColor: theme.specific.roles[badge === 'MOV' ? 'D' : badge] }]}
        >
          <Typography color="white" fontSize={10} weight={900}>
            {badge}
          </Typography>
        </PlatformView>
      ) : null}
    </PlatformView>
  );
}

/** In px. */
const BOUND_WIDTH = 36;
const BADGE = 18;

const styles = StyleSheet.create({
  figure: { flex: 1 },
  badged: { paddingTop: BADGE / 2 },
  badge: {
    position: 'absolute',
    top: 0,
    left: 6,
    minWidth: BADGE,
    height: BADGE,
    paddingHorizontal: 4,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
