import { useEffect, useEffectEvent } from 'react';
import { useGetBRVInfo, useGetBRVTeam, useGetPlayersPrices } from '@/api/game/hooks';
import { retryOf } from '@/api/retryOf';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ClassicRole } from '@/store/records/players';
import { setBrvFormation, setBrvTeam } from '@/store/slices/persisted';
import type { GamePlayers } from '../gamePlayers';
import { STARTERS, TOTAL_CREDITS } from '../rules/gameConstants';
import { useGamePlayerLoads, useGamePlayers } from '../useGamePlayers';
import { useSinceOpening } from '../useSinceOpening';
import { getFormationFromPlayers, type Roster, rosterOf, savedRoster, usualFormation } from './roster';

/** The roster under construction, kept on the device, with what its players cost this manager. */
export function useRoster() {
  const kept = useAppSelector(({ persisted }) => persisted.brvTeam);
  const formation = useAppSelector(({ persisted }) => persisted.brvFormation) || usualFormation;
  const { players, saved, prices, info, ...loading } = useRosterData();
  const base = savedRoster(saved);
  const paid = new Map(
    base.length > 0 ? saved?.map(({ player_id, start_price }) => [player_id, start_price]) : [],
  );
  useSavedRoster(base, players);

  /** With his price; nobody who has none can be had. */
  function rowOf(player_id: string | null): PlayerTableRow | null {
    const player = player_id && players?.[player_id];
    const fvm = player && (paid.get(player_id) || prices?.[player_id]?.price);
    return fvm ? { ...player, fvm } : null;
  }
  const rows = rosterOf(kept).map(rowOf);
  const roster: Roster = rows.map((row) => row?.player_id ?? null);
  const spent = rows.reduce((sum, row) => sum + (row?.fvm ?? 0), 0);
  const credits = loading.isReady ? (info?.max_credits || TOTAL_CREDITS) - spent : undefined;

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
        .filter((row) => row?.role === role),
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
  return {
    players,
    saved,
    prices,
    info,
    isReady: players !== undefined && queries.every(([data]) => data !== undefined),
    /** Asks again for what could not be had. */
    retry: retryOf(...useGamePlayerLoads(), ...queries),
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
