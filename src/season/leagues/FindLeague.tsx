import { useState } from 'react';
import { GameRefusal } from '@/api/game/refusal';
import { lambdaApi } from '@/api/serverless/lambdaApi';
import { assets } from '@/assets';
import { PageColumn } from '@/components/layout/PageColumn';
import {
  Accordion,
  FailureLine,
  Icon,
  Image,
  TextField,
  Typography,
  theme,
  useAction,
  View,
} from '@/components/MD';
import { RichText, translation } from '@/i18n';
import { getLegaSlug } from '@/players/score/getLegaSlug';
import { setImported } from '@/store/slices/season';
import { store } from '@/store/store';
import { ContinueBar } from './ContinueBar';
import { hasTeams, importedLeague, obstacleOf } from './outsideLeague';

interface FindLeagueProps {
  /** The league is to hold a repair auction. */
  isRepair: boolean;
  onFound: () => void;
  onFromScratch: () => void;
}

const { findOutsideLeague } = lambdaApi.endpoints;

const marks = {
  success: <Typography color={theme.palette.success.focus} />,
  warning: <Typography color={theme.palette.warning.focus} />,
};

/** The league's name on the outside platform. */
export function FindLeague({ isRepair, onFound, onFromScratch }: FindLeagueProps) {
  const [name, setName] = useState('');
  const { run, running, failure, forgetFailure } = useAction();

  async function find() {
    // Phone keyboards end a suggested word with a blank.
    const lega = getLegaSlug(name.trim());
    if (!lega) throw new GameRefusal(translation.t('name_needed_text'));
    const found = await store.dispatch(findOutsideLeague.initiate({ lega }, { track: false })).unwrap();
    const obstacle = obstacleOf(found);
    if (obstacle) throw new GameRefusal(translation.t(obstacle));
    const league = importedLeague(lega, found);
    store.dispatch(setImported(league));
    if (!hasTeams(league)) throw new GameRefusal(translation.t('teams_not_found_error'));
    onFound();
  }

  return (
    <>
      <PageColumn gap={24}>
        <View alignItems="center" spacing={2} pt={1} testID="sync-league-page">
          <Icon src={assets.icons.light.sync_player} fontSize={50} resizeMode="contain" />
          <Typography variant="h4" align="center" uppercase>
            {translation.t('synchronize_teams_title')}
          </Typography>
          <Typography align="center" color="textSecondary">
            <RichText
              text={translation.t(isRepair ? 'sync_teams_leagues' : 'sync_brivolo_leagues')}
              tags={marks}
            />
          </Typography>
        </View>
        <View spacing={1}>
          <TextField
            fullWidth
            size="large"
            margin="none"
            icon="search"
            placeholder={translation.t('enter_league_name_label')}
            value={name}
            onChange={({ value }) => {
              setName(value);
              forgetFailure();
            }}
            // The keyboard's key stays when the button is busy.
            onSubmitEditing={() => running || run(find)}
            returnKeyType="search"
            borderColor={failure ? theme.palette.error.main : theme.palette.success.main}
            testID="insert-lega-SL"
          />
          <FailureLine>{failure}</FailureLine>
        </View>
        <Accordion
          summaryText={translation.t('where_is_my_league_name_label')}
          capitalizeSummaryText
          backgroundColor={theme.palette.background.secondary}
          testID="where-is-league-name"
        >
          <View spacing={1} p={1}>
            <Typography color="textSecondary">{translation.t('league_name_help_text')}</Typography>
            <Image src={assets.general.nome_lega} width="100%" height={250} resizeMode="contain" />
          </View>
        </Accordion>
        <View
          clickable
          onClick={onFromScratch}
          role="button"
          minHeight={44}
          centerCenter
          testID="new-league-link"
        >
          <Typography align="center" color="textSecondary">
            {`${translation.t('no_use_of_legherevidazurid')} `}
            <Typography underline color="white">
              {translation.t(isRepair ? 'create_auction_from_scratch' : 'create_new_league')}
            </Typography>
          </Typography>
        </View>
      </PageColumn>
      <ContinueBar busy={running} onClick={() => run(find)} />
    </>
  );
}
