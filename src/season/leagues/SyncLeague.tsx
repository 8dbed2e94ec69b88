/*
 * Leads through a wizard of three steps in one of two branches: sync, chooseTeam, yourTeam for an
 * outside league, or sync, createSeason, createTeam for one made by hand. The step state decides
 * which page body draws, and the pages move it on through their callbacks. The draft league and
 * its players are kept here, above the pages, so they outlast a change of step. For a repair
 * auction the same component leaves for other screens, at once when starting from scratch and
 * otherwise after yourTeam.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { trackEvent, useTrackPage } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import { UnsavedPage } from '@/components/layout/UnsavedPage';
import { Stepper } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import type { OutsideTeam } from '@/store/records/seasons';
import { ChooseTeam } from './ChooseTeam';
import { FindLeague } from './FindLeague';
import { NameLeague, namelessLeague } from './NameLeague';
import { PickTeam } from './PickTeam';
import { TeamReady } from './TeamReady';

/** Where the wizard stands, with what the person has said or got on the way there. */
type Step =
  | { id: 'sync' | 'chooseTeam' | 'createSeason' | 'createTeam' }
  | { id: 'yourTeam'; team: OutsideTeam; fantaleague_id?: string };

/**
 * Both branches share the numbers 0 to 2, which is why three steps are enough for the Stepper. The
 * satisfies clause makes a new step id without an entry here a type error, while as const keeps
 * the titles literal.
 */
const steps = {
  sync: { number: 0, title: 'synchronize_teams_title' },
  chooseTeam: { number: 1, title: 'select_your_team_label' },
  yourTeam: { number: 2, title: 'your_team_text' },
  createSeason: { number: 1, title: 'create_league_btn' },
  createTeam: { number: 2, title: 'create_your_team_label' },
} as const satisfies Record<Step['id'], object>;

const auctionPage = 'Crea Asta';
/**
 * Both the screen to open and the value that from is compared with, so it has to stay the route's
 * name.
 */
const teamPage = 'Ottimizza';

/** A league to follow through the season, or a repair auction that starts from the league's rosters. */
export function SyncLeague({ navigation, route }: AppScreenProps<'Crea Lega'>) {
  // Without params this is a league to follow, not an auction.
  const isRepair = route.params?.type === 'riparazione';
  useTrackPage(isRepair ? '/crea-asta' : '/crea-lega');
  const [step, setStep] = useState<Step>({ id: 'sync' });
  // A step back finds what was said there.
  const [league, setLeague] = useState(namelessLeague);
  const [players, setPlayers] = useState<readonly string[]>([]);
  // Read from the store instead of the step, because onFound brings no league along.
  const imported = useAppSelector(({ season }) => season.imported);
  const { number, title } = steps[step.id];

  function startFromScratch() {
    // Replaces the wizard, so going back from the next screen does not land in it again.
    if (isRepair) return navigation.replace('Crea Asta Da Zero', { from: auctionPage });
    trackEvent('page_view', { page: '/crea-lega-da-zero' });
    setStep({ id: 'createSeason' });
  }

  function openTeam() {
    // Whoever has left meanwhile is busy with something else.
    if (!navigation.isFocused()) return;
    // Whoever came from the team page returns to the one still open below, instead of getting a
    // second. Otherwise the wizard gives way to it and passes on where the person came from.
    const from = route.params?.from;
    // It follows the new league by now.
    if (from === teamPage) navigation.goBack();
    else navigation.replace(teamPage, { from });
  }

  function body() {
    switch (step.id) {
      case 'sync':
        // Something can already be filled in here, after stepping back from createSeason. The
        // comparison goes field by field, so a draft set back to its first values counts as
        // unchanged.
        return (
          <>
            <UnsavedPage isChanged={!shallowEqual(league, namelessLeague) || players.length > 0} />
            <FindLeague
              isRepair={isRepair}
              onFound={() => setStep({ id: 'chooseTeam' })}
              onFromScratch={startFromScratch}
            />
          </>
        );
      case 'chooseTeam':
        // The store may hold no imported league, and ChooseTeam needs one; the body then stays
        // empty.
        return imported ? (
          <ChooseTeam
            league={imported}
            isRepair={isRepair}
            onBack={() => setStep({ id: 'sync' })}
            onDone={(team, fantaleague_id) => setStep({ id: 'yourTeam', team, fantaleague_id })}
          />
        ) : null;
      case 'yourTeam': {
        // The id is optional in the step, and only the way into the auction room uses it.
        const { team, fantaleague_id: asta } = step;
        const openRoom = () => navigation.replace('Asta', { from: auctionPage, asta });
        return <TeamReady team={team} isRepair={isRepair} onContinue={isRepair ? openRoom : openTeam} />;
      }
      case 'createSeason':
        return (
          <NameLeague
            draft={league}
            onChange={setLeague}
            onBack={() => setStep({ id: 'sync' })}
            onDone={() => setStep({ id: 'createTeam' })}
          />
        );
      case 'createTeam':
        // Back leads to createSeason, not to the start, and the name given there is still in the
        // draft.
        return (
          <PickTeam
            league={league}
            players={players}
            onChange={setPlayers}
            onBack={() => setStep({ id: 'createSeason' })}
            onDone={openTeam}
          />
        );
    }
  }

  return (
    <MainLayout navigation={navigation} route={route}>
      <Stepper numSteps={3} currentStep={number} title={translation.t(title)} />
      {body()}
    </MainLayout>
  );
}
