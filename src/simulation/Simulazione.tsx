import { deepEqual } from 'fast-equals';
import { useLayoutEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackPage } from '@/analytics';
import { useGetPlayerStrategyFilterByPlayer, useGetPlayersRating } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { PageColumn } from '@/components/layout/PageColumn';
import { Dialog, LazyLoading, useAction } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { selectPlayersById } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { TeamSummary } from '@/store/records/auctions';
import type { RuleSet } from '@/store/records/players';
import type { Simulation, SimulationSlot, Strategy } from '@/store/records/strategies';
import { store } from '@/store/store';
import { Budget } from './editor/Budget';
import { CreatorsStrategy } from './editor/CreatorsStrategy';
import { HeaderSimulation } from './editor/HeaderSimulation';
import { MissingStrategy } from './editor/MissingStrategy';
import { completionPlayers, hasFewTiers, prepareRosa, squadOf } from './editor/prepareCompletion';
import { SquadGrid } from './editor/SquadGrid';
import { readLatestSquad, saveSquad } from './editor/saveSquad';
import { emptied, inTheirRoles, isLocked } from './editor/shownSquad';
import { type AskedSlot, type Planning, withAnswer } from './editor/slots';
import { TeamValuation } from './editor/TeamValuation';
import { useSquad } from './editor/useSquad';
import { whyUnchanged } from './editor/whyUnchanged';
import { calcolaIndici } from './squad/calcolaIndici';
import { completeSquad } from './squad/completeSquad';

interface SimulazioneProps {
  /** In an auction's room. */
  isAsta?: boolean;
  /** The auction's in its room, else the strategy's. */
  strategyType: RuleSet | undefined;
  /** How the person's team stands in the auction; whom it has bought is locked in the squad. */
  purchasedPlayers?: TeamSummary;
}

/** The squad that the person wants to buy with the open strategy. */
export function Simulazione(props: SimulazioneProps) {
  useTrackPage('/simulazione');
  const strategy = useAppSelector((state) => state.strategy.strategy);
  if (!strategy) return <MissingStrategy />;
  // Nothing of one strategy's squad is to be seen, or answered, in another's.
  return <Editor key={strategy.strategy_id} strategy={strategy} {...props} />;
}

const OPENING_DELAY_MS = 300;

function Editor({
  strategy,
  strategyType,
  isAsta,
  purchasedPlayers,
}: SimulazioneProps & { strategy: Strategy }) {
  const { strategy_id, credits, budget } = strategy;
  const { bottom } = useSafeAreaInsets();
  const players = useAppSelector(selectPlayersById);
  const entriesLoad = useGetPlayerStrategyFilterByPlayer({ strategy_id });
  const [entries] = entriesLoad;
  const [ratings] = useGetPlayersRating();
  const hasPlayers = Object.keys(players).length > 0;
  const planning: Planning | undefined = entries && hasPlayers ? { players, entries, credits } : undefined;
  const { squad, inAuction, load } = useSquad(strategy_id, planning, purchasedPlayers);
  const [isWarned, setIsWarned] = useState(false);
  const completion = useAction();
  /** The squad that the last completion has left as it was. */
  const [unchanged, setUnchanged] = useState<{ squad: Simulation; reason: TextKey }>();

  /** Dialogs answer when the squad may have changed. */
  const latest = useRef(squad);
  useLayoutEffect(() => {
    latest.current = squad;
  });
  const type = strategyType ?? 'classic';
  const counted = (whole: Simulation) => (type === 'mantra' ? whole : inTheirRoles(whole, players));
  const isBought = (slot: SimulationSlot) => purchasedPlayers !== undefined && isLocked(slot);

  function save(edited: Simulation) {
    const simulation = inAuction(edited);
    latest.current = simulation;
    saveSquad({ strategy_id, simulation });
  }
  function edit(asked: AskedSlot, change: (slot: SimulationSlot) => SimulationSlot) {
    const edited = latest.current && withAnswer(latest.current, asked, change, isBought);
    if (edited) save(edited);
  }

  async function complete() {
    const known = await readLatestSquad(strategy_id);
    const present = known ? inAuction(known) : latest.current;
    if (!planning || !present) return;
    const sold = isAsta ? store.getState().purchases.purchases : null;
    const gone = new Set(
      sold?.filter((one) => one.fantateam_id !== purchasedPlayers?.fantateam_id).map((one) => one.player_id),
    );
    const candidates = completionPlayers(planning, ratings ?? {}, (player_id) => gone.has(player_id));
    const rosa = prepareRosa(counted(present), budget, (id) => Boolean(players[id]) && !gone.has(id));
    const completed = completeSquad(candidates, credits, rosa, false, planning.entries, ratings ?? {});
    const reason = whyUnchanged(rosa, completed, candidates);
    setUnchanged(reason && { squad: present, reason });
    if (!reason) save(squadOf(completed));
  }
  function askToComplete() {
    if (entries && hasFewTiers(entries)) setIsWarned(true);
    else completion.run(complete);
  }

  const retry = retryOf(load, entriesLoad);
  if (retry) return <LoadFailure onRetry={retry} />;
  const isReady = planning && squad;
  return (
    <>
      <LazyLoading ready={Boolean(isReady)} delay={OPENING_DELAY_MS} loading="circular" flex1>
        {isReady ? (
          <PageColumn gap={20} covered={isAsta ? 0 : bottom}>
            <CreatorsStrategy strategy={strategy} />
            {type === 'mantra' ? null : (
              <HeaderSimulation
                onComplete={askToComplete}
                isCompleting={completion.running}
                unchanged={deepEqual(unchanged?.squad, squad) ? unchanged?.reason : undefined}
              />
            )}
            <Budget simulazione={squad} credits={credits} />
            <TeamValuation
              indici={ratings && calcolaIndici(counted(squad), planning.entries, players, ratings, type)}
              type={type}
            />
            <SquadGrid
              squad={squad}
              type={type}
              planning={planning}
              isLocked={isBought}
              onEdit={edit}
              onClear={() => save(emptied(squad))}
            />
          </PageColumn>
        ) : null}
      </LazyLoading>
      <Dialog
        open={isWarned}
        onClose={() => setIsWarned(false)}
        title={translation.t('error_few_tiers')}
        text={translation.t('simulation_instructions_complete_tiers')}
        actionButtonText={translation.t('proceed_anyway_btn')}
        actionClick={() => {
          setIsWarned(false);
          completion.run(complete);
        }}
        hideCloseButton
        testID="few-tiers"
      />
    </>
  );
}
