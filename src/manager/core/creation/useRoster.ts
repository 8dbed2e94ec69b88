import { useEffect, useEffectEvent } from 'react';
import { useGetBRVCredits, useGetBRVInfo, useGetBRVTeam, useGetPlayersPrices } from '@/api/game/hooks';
import { retryOf } from '@/api/retryOf';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ClassicRole } from '@/store/records/players';
import { setBrvFormation, setBrvTeam } from '@/store/slices/persisted';
import { creditsLeft } from '../../shared/creditsLeft';
import type { GamePlayers } from '../gamePlayers';
import { STARTERS } from '../rules/gameConstants';
import { useGamePlayerLoads, useGamePlayers } from '../useGamePlayers';
import { useSinceOpening } from '../useSinceOpening';
import { getFormationFromPlayers, type Roster, rosterOf, savedRoster, usualFormation } from './roster';

/** The roster under construction, kept on the device, with what its players cost this manager. */
export function useRoster() {
  const kept = useAppSelector(({ persisted }) => persisted.brvTeam);
  const formation = useAppSelector(({ persisted }) => persisted.brvFormation) || usualFormation;
  const { players, saved, prices, info, used_credits, ...loading } = useRosterData();
  const base = savedRoster(saved);
  const paid = new Map(
    base.length > 0 ? saved?.map(({ player_id, start_price }) => [player_id, start_price]) : [],
  );
  useSavedRoster(base, players);

  const priceOf = (player_id: string) => paid.get(player_id) || prices?.[player_id]?.price || 0;

  /** With his price; nobody who has none can be had. */
  function rowOf(player_id: string | null): PlayerTableRow | null {
    const player = player_id && players?.[player_id];
    const fvm = player && priceOf(player_id);
    return fvm ? { ...player, fvm } : null;
  }
  const rows = rosterOf(kept).map(rowOf);
  const roster: Roster = rows.map((row) => row?.player_id ?? null);
  const spent = rows.reduce((sum, row) => sum + (row?.fvm ?? 0), 0);
  /** Structures and choices cost credits too, which stay spent whoever is in the team. */
  const otherCosts = used_credits - base.reduce((sum, player_id) => sum + priceOf(player_id), 0);
  const credits = loading.isReady ? creditsLeft(info, { used_credits: spent + otherCosts }) : undefined;

  return {
    ...loading,
    formation,
    rows,
    roster,
    credits,
    isValid: credits !== undefined && credits >= 0 && rows.every((row) => row !== null),
    /** The saved one that it was made of; empty without one. */
    base,
    isSaved: roster.join() === base.join(),
    /** Another one than the saved one, which takes its place when the page is opened again. */
    isChanged: loading.isReady && base.length > 0 && rosterOf(kept).join() !== base.join(),
    playersFor: (role: ClassicRole) =>
      Object.keys(players ?? {})
        .map(rowOf)
        .filter((row) => row?.role === role && row.team),
  };
}

function useRosterData() {
  const players = useGamePlayers();
  const queries = [
    useSinceOpening('getBrvTeam', useGetBRVTeam({ refetchOnFocus: true })),
    useGetPlayersPrices({ refetchOnMountOrArgChange: true }),
    useGetBRVInfo(),
  ] as const;
  const [[saved], [prices], [info]] = queries;
  // Who has no team yet has spent nothing.
  const hasTeam = savedRoster(saved).length > 0;
  const spending = useGetBRVCredits({
    skip: !hasTeam,
    refetchOnMountOrArgChange: true,
    refetchOnFocus: true,
  });
  // A team that another phone has saved was paid for, too.
  const rereadSpending = useEffectEvent(() => hasTeam && spending[2]());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new team alone says so
  useEffect(() => void rereadSpending(), [saved]);
  const needed = hasTeam ? [...queries, spending] : queries;
  return {
    players,
    saved,
    prices,
    info,
    used_credits: (hasTeam && spending[0]?.used_credits) || 0,
    isReady: players !== undefined && needed.every(([data]) => data !== undefined),
    /** Asks again for what could not be had. */
    retry: retryOf(...useGamePlayerLoads(), ...needed),
  };
}

/**
 * Puts a roster that the game has saved in place of the one on the device: once its players are known, and again when
 * it has changed. New figures of the players leave alone what is being built.
 */
function useSavedRoster(ids: readonly string[], players: GamePlayers | undefined) {
  const dispatch = useAppDispatch();
  const take = useEffectEvent(() => {
    const roles = ids.slice(0, STARTERS).map((id) => players?.[id]?.role);
    dispatch(setBrvFormation(getFormationFromPlayers(roles)));
    dispatch(setBrvTeam([...ids]));
  });
  const known = players && ids.join();
  useEffect(() => {
    if (known) take();
  }, [known]);
}
