import { useState } from 'react';
import { assets } from '@/assets';
import { PageColumn } from '@/components/layout/PageColumn';
import { UnsavedPage } from '@/components/layout/UnsavedPage';
import { FailureLine, Image, Select, Typography, theme, useAction, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { ImportedLeague, OutsideTeam } from '@/store/records/seasons';
import { ContinueBar } from './ContinueBar';
import { leagueImporter } from './importChosen';
import { competitionsOf, logoOf } from './outsideLeague';
import { repairAuctionMaker } from './repairAuction';

interface ChooseTeamProps {
  league: ImportedLeague;
  isRepair: boolean;
  onBack: () => void;
  /** With the auction that has been created, if it was to be one. */
  onDone: (team: OutsideTeam, fantaleague_id?: string) => void;
}

/** Which of the league's teams is the person's own. */
export function ChooseTeam({ league, isRepair, onBack, onDone }: ChooseTeamProps) {
  const [competitionId, setCompetitionId] = useState<string | number>();
  const [teamId, setTeamId] = useState<string | number>();
  const [takeOver] = useState(() => (isRepair ? repairAuctionMaker() : leagueImporter()));

  const competitions = competitionsOf(league);
  const competition = competitions.find(({ id }) => id === competitionId) ?? competitions[0];
  const teams = competition?.teams ?? [];
  const team = teams.find(({ team_id }) => team_id === teamId) ?? teams[0];

  const { run, running, failure } = useAction();
  const confirm = async () => {
    if (competition && team) onDone(team, await takeOver({ league, competition, team }));
  };

  return (
    <>
      {/* What is being taken over goes on without the person. */}
      <UnsavedPage isChanged={false} onStepBack={running ? undefined : onBack} />
      <PageColumn gap={24}>
        <Typography variant="h4" align="center" uppercase>
          {`${translation.t('league_found_label')}!`}
        </Typography>
        <LeagueCard league={league} />
        {competitions.length > 1 ? (
          <View spacing={1}>
            <Typography color="textSecondary">{translation.t('select_competition_label')}</Typography>
            <Select
              size="large"
              backgroundColor={theme.palette.background.input}
              options={competitions}
              optionLabel="name"
              valueLabel="id"
              value={competition?.id}
              disabled={running}
              onChange={(_, id) => {
                setCompetitionId(id);
                setTeamId(undefined);
              }}
              placeholder={translation.t('select_competition_prompt')}
              aria-label={translation.t('select_competition_label')}
              testID="competition-SL"
            />
          </View>
        ) : null}
        {team ? (
          <View spacing={1}>
            <Typography color="textSecondary">{translation.t('select_your_team_label')}</Typography>
            <Select
              size="large"
              backgroundColor={theme.palette.background.input}
              options={teams}
              optionLabel="name"
              valueLabel="team_id"
              value={team.team_id}
              disabled={running}
              onChange={(_, id) => setTeamId(id)}
              placeholder={translation.t('select_team_sing')}
              aria-label={translation.t('select_your_team_label')}
              testID="team-SL"
            />
          </View>
        ) : null}
        <FailureLine>{team ? failure : translation.t('teams_not_found_error')}</FailureLine>
      </PageColumn>
      <ContinueBar busy={running} disabled={!team} onClick={() => run(confirm)} />
    </>
  );
}

/** In px. */
const LOGO = 80;

function LeagueCard({ league }: Pick<ChooseTeamProps, 'league'>) {
  return (
    <View
      alignItems="center"
      spacing={1}
      p={2}
      gradient="wisdom"
      borderRadius={theme.borders.borderRadius.card}
      style={{ width: 180, alignSelf: 'center' }}
    >
      <View overflowHidden borderRadius={LOGO}>
        <Image
          src={logoOf(league) || assets.general.no_logo_team}
          placeholder={assets.general.no_logo_team}
          width={LOGO}
          height={LOGO}
        />
      </View>
      <Typography variant="h8">{translation.t('league_label')}</Typography>
      <Typography variant="h7" align="center" uppercase noWrap>
        {league.legaName}
      </Typography>
    </View>
  );
}
