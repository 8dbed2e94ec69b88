import { assets } from '@/assets';
import { TextField, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { EntryWithNumberSelector, SettingHeading } from '@/modules/native/asta/settingsForm';
import { type NewTeam, withCount } from './NewAuction';

interface TeamsFieldsProps {
  teams: readonly NewTeam[];
  onChange: (change: (teams: readonly NewTeam[]) => readonly NewTeam[]) => void;
}

/** How many teams there are, with their names and budgets. */
export function TeamsFields({ teams, onChange }: TeamsFieldsProps) {
  const edit = (fantateam_id: number, change: Partial<NewTeam>) =>
    onChange((current) =>
      current.map((team) => (team.fantateam_id === fantateam_id ? { ...team, ...change } : team)),
    );
  return (
    // Room for what a field says below itself.
    <View spacing={1.75}>
      <SettingHeading icon={assets.icons.light.jersey} title={translation.t('teams_label')} />
      <EntryWithNumberSelector
        title={translation.t('team_number_label')}
        min={4}
        max={20}
        manuallySelectNumber={false}
        amount={teams.length}
        setAmount={(count) => onChange((current) => withCount(current, count))}
        testID="team-count"
      />
      <View direction="row" justify="space-between">
        <Typography color="textSecondary">{translation.t('enter_team_name')}</Typography>
        <Typography color="textSecondary">{translation.t('credits_cap_label')}</Typography>
      </View>
      {teams.map((team) => (
        <SingleFantaTeam
          key={team.fantateam_id}
          team={team}
          onChange={(change) => edit(team.fantateam_id, change)}
        />
      ))}
    </View>
  );
}

interface SingleFantaTeamProps {
  team: NewTeam;
  onChange: (change: Partial<NewTeam>) => void;
}

function SingleFantaTeam({ team, onChange }: SingleFantaTeamProps) {
  const { fantateam_id, fantateam_name, max_credits } = team;
  return (
    <View direction="row" alignItems="center" spacing={1}>
      <Typography color="textSecondary" align="right" style={{ width: '5%' }}>
        {fantateam_id}
      </Typography>
      <View flex1>
        <TextField
          fullWidth
          size="medium"
          margin="none"
          height={44}
          value={fantateam_name}
          onChange={({ value }) => onChange({ fantateam_name: value })}
          error={fantateam_name.trim() ? null : translation.t('enter_name_label')}
          aria-label={`${translation.t('enter_team_name')} ${fantateam_id}`}
          testID={`team-name-${fantateam_id}`}
        />
      </View>
      <View style={{ width: '40%' }}>
        <EntryWithNumberSelector
          min={1}
          max={10000}
          step={10}
          amount={max_credits}
          setAmount={(credits) => onChange({ max_credits: credits })}
          testID={`team-credits-${fantateam_id}`}
        />
      </View>
    </View>
  );
}
