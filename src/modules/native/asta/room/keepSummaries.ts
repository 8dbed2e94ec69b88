import { createSelector } from '@reduxjs/toolkit';
import { generalApi } from '@/api/main/generalApi';
import { getTeamPurchasesInfo } from '@/modules/shared/asta/rosters/getTeamPurchasesInfo';
import { type PlayersById, selectPlayersById } from '@/modules/shared/asta/selectors';
import { unwrap } from '@/plain/rows';
import { pastPlayersQuery } from '@/players/loading/pastPlayersQuery';
import { setTeamPurchasesInfo } from '@/store/slices/asta';
import { type RootState, store } from '@/store/store';

/** Nobody, until the services have said who has left. */
const selectPastPlayers: (state: RootState) => PlayersById = createSelector(
  [(state: RootState) => generalApi.endpoints.getPlayers.select(pastPlayersQuery)(state).data],
  (players) => unwrap(players, 'player_id'),
);

/**
 * Sums up the teams' purchases, again at each change of what the sums are made from, so that whoever reacts to a
 * sale finds it counted. The result ends it.
 */
export function keepSummaries(): () => void {
  let last: readonly unknown[] = [];

  function update(): void {
    const state = store.getState();
    const { purchases } = state.purchases;
    const league = state.asta.asta;
    const players = selectPlayersById(state);
    const otherPlayers = selectPastPlayers(state);
    const { strategy } = state.strategy;
    const facts = [purchases, league, players, otherPlayers, strategy?.budget];
    const isKnown = facts.every((fact, index) => fact === last[index]);
    if (isKnown || !purchases || !league || Object.keys(players).length === 0) return;
    last = facts;
    const input = { purchases, league, players, otherPlayers, strategy };
    store.dispatch(setTeamPurchasesInfo(getTeamPurchasesInfo(input)));
  }

  update();
  return store.subscribe(update);
}
