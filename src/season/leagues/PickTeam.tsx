import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { generalApi } from '@/api/main/generalApi';
import { FailureLine, useAction, View } from '@/components/MD';
import { translation } from '@/i18n';
import { store } from '@/store/store';
import { ContinueBar } from './ContinueBar';
import type { NamedLeague } from './NameLeague';
import { leagueMaker, openNewLeague } from './newLeague';
import { SelectPlayers } from './SelectPlayers';

interface PickTeamProps {
  league: NamedLeague;
  onDone: () => void;
}

const { createSeason } = generalApi.endpoints;

/** The person's own team in a league from scratch. */
export function PickTeam({ league, onDone }: PickTeamProps) {
  const [players, setPlayers] = useState<readonly string[]>([]);
  const [makeLeague] = useState(leagueMaker);
  const { run, running, failure } = useAction();

  async function create() {
    const made = await makeLeague({
      body: { ...league, players: [...players] },
      send: (body) => store.dispatch(createSeason.initiate(body, { track: false })).unwrap(),
      isMeant: ({ name }) => name === league.name,
    });
    trackEvent(mixpanel_events.nuova_lega_creata, { type: 'da_zero' });
    openNewLeague(made);
    onDone();
  }

  return (
    <>
      <SelectPlayers
        isMantra={league.type === 'mantra'}
        onPlayerAdded={(id) => setPlayers((current) => [...current, id])}
        onPlayerRemoved={(id) => setPlayers((current) => current.filter((other) => other !== id))}
      />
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
