import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { generalApi } from '@/api/main/generalApi';
import { UnsavedPage } from '@/components/layout/UnsavedPage';
import { FailureLine, useAction, View } from '@/components/MD';
import { translation } from '@/i18n';
import { store } from '@/store/store';
import { ContinueBar } from './ContinueBar';
import type { NamedLeague } from './NameLeague';
import { leagueMaker, openNewLeague } from './newLeague';
import { SelectPlayers } from './SelectPlayers';

interface PickTeamProps {
  league: NamedLeague;
  /** Ids of the chosen ones. */
  players: readonly string[];
  onChange: (players: readonly string[]) => void;
  onBack: () => void;
  onDone: () => void;
}

const { createSeason } = generalApi.endpoints;

/** The person's own team in a league from scratch. */
export function PickTeam({ league, players, onChange, onBack, onDone }: PickTeamProps) {
  const [makeLeague] = useState(leagueMaker);
  const { run, running, failure } = useAction();

  async function create() {
    const name = league.name.trim();
    const made = await makeLeague({
      body: { type: league.type, name, fantateam_name: league.fantateam_name.trim(), players: [...players] },
      send: (body) => store.dispatch(createSeason.initiate(body, { track: false })).unwrap(),
      isMeant: (other) => other.name === name,
    });
    trackEvent(mixpanel_events.nuova_lega_creata, { type: 'da_zero' });
    openNewLeague(made);
    onDone();
  }

  return (
    <>
      {/* What is being made goes on without the person. */}
      <UnsavedPage isChanged={!running} onStepBack={running ? undefined : onBack} />
      <SelectPlayers isMantra={league.type === 'mantra'} chosen={players} onChange={onChange} />
      {failure ? (
        <View px={2} pt={1}>
          <FailureLine>{failure}</FailureLine>
        </View>
      ) : null}
      <ContinueBar
        label={
          players.length > 0
            ? translation.t('continue_with_selected_btn', { players: players.length })
            : undefined
        }
        busy={running}
        onClick={() => run(create)}
      />
    </>
  );
}
