import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Dialog, Input, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { saveTeams, type TeamChanges } from '@/modules/shared/asta/league/saveTeams';
import { selectIsAdministrator, selectMyTeam, selectTeamsById } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { Fantateam } from '@/store/records/auctions';
import type { MenuDialogProps } from './menuEntries';

/** The administrator names all teams and sets their budgets; everybody else names his own team. */
export function TeamNamesDialog({ onClose }: MenuDialogProps) {
  const league_id = useAppSelector(({ asta }) => asta.asta?.fantaleague_id) ?? '';
  const isAdministrator = useAppSelector(selectIsAdministrator);
  const allTeams = useAppSelector(selectTeamsById);
  const ownTeam = useAppSelector(selectMyTeam);
  // Only what was typed, so that it stays while friends join their teams.
  const [changes, setChanges] = useState<TeamChanges>({});

  const stored = isAdministrator ? Object.values(allTeams) : ownTeam ? [ownTeam] : [];
  const teams = stored.map((team) => ({ ...team, ...changes[team.fantateam_id] }));
  const isComplete = teams.every(({ team_name }) => team_name.trim());

  const change = (fantateam_id: string, fields: TeamChanges[string]) =>
    setChanges((typed) => ({ ...typed, [fantateam_id]: { ...typed[fantateam_id], ...fields } }));

  const isChanged = teams.some((team, place) => !shallowEqual(team, stored[place]));

  async function save() {
    if (isChanged) await saveTeams(league_id, changes);
    onClose();
  }
  return (
    <Dialog
      open
      onClose={onClose}
      isChanged={isChanged}
      saveChanges={isComplete ? save : undefined}
      title={translation.t(isAdministrator ? 'modify_teams_label' : 'edit_team_name_label')}
      minWidth={300}
      pxContent={0}
      actionClick={save}
      actionButtonText={translation.t('save_lowC_btn')}
      actionButtonDisabled={!isComplete}
      testID="team-names"
    >
      {/* Room for what a field says below itself. */}
      <View spacing={1.75}>
        <View direction="row" justify="space-between">
          <Typography color="textSecondary">{translation.t('enter_team_name')}</Typography>
          {isAdministrator ? (
            <Typography color="textSecondary">{translation.t('credits_cap_label')}</Typography>
          ) : null}
        </View>
        {teams.map((team) => (
          <View key={team.fantateam_id} direction="row" alignItems="center" spacing={1}>
            <TeamName team={team} onChange={(team_name) => change(team.fantateam_id, { team_name })} />
            {isAdministrator ? (
              <Input
                type="amount"
                aria-label={`${translation.t('credits_cap_label')} ${team.team_name}`}
                value={team.max_credits}
                onChange={(credits) => change(team.fantateam_id, { max_credits: Math.trunc(credits) })}
                step={10}
                min={1}
                max={10_000}
                maxWidth={150}
                testID={`team-credits-${team.position}`}
              />
            ) : null}
          </View>
        ))}
      </View>
    </Dialog>
  );
}

const TeamName = ({ team, onChange }: { team: Fantateam; onChange: (name: string) => void }) => (
  <Input
    flex1
    height={44}
    placeholder={translation.t('enter_team_name')}
    aria-label={`${translation.t('enter_team_name')} ${team.position}`}
    value={team.team_name}
    onChange={({ value }) => onChange(value)}
    error={team.team_name.trim() ? null : translation.t('enter_name_label')}
    testID={`team-name-${team.position}`}
  />
);
