import type { UnknownAction } from '@reduxjs/toolkit';
import { crashReporter } from '@/platform/crashReporter';
import { setActivePlayerId, setAuctionState, setSelectedTeam } from '@/store/slices/asta';
import type { Line } from '../line/Line';
import type { Desk } from './Desk';
import type { RoomServices } from './Room';
import { readScene } from './rules/Scene';

interface DeskInput {
  fantaleague_id: string;
  line: Line;
  services: RoomServices;
  /** Shows what the records say. */
  settle(): void;
}

export function openDesk({ fantaleague_id, line, services, settle }: DeskInput): Desk & { close(): void } {
  const { store, say, savePurchase, reloadLeague } = services;
  let isClosed = false;
  let isBusy = false;
  let assigning: string | null = null;

  function dispatch(action: UnknownAction): void {
    if (!isClosed) store.dispatch(action);
  }

  const look = () => (isClosed ? null : readScene(store.getState(), fantaleague_id));

  return {
    line,
    say,
    savePurchase,
    reloadLeague,
    look,
    settle,
    show(auctionState) {
      if (store.getState().asta.auctionState !== auctionState) dispatch(setAuctionState({ auctionState }));
    },
    choose(activePlayerId) {
      if (store.getState().asta.activePlayerId !== activePlayerId)
        dispatch(setActivePlayerId(activePlayerId));
    },
    get assigning() {
      return assigning;
    },
    setAssigning(player_id) {
      assigning = player_id;
      if (store.getState().asta.selectedTeam) dispatch(setSelectedTeam(null));
    },
    get isBusy() {
      return isBusy;
    },
    async once(operation) {
      const scene = look();
      if (isBusy || !scene) return false;
      isBusy = true;
      const isDone = await operation(scene).catch((error: unknown) => {
        crashReporter.report('An operation of the auction room has failed', error);
        return false;
      });
      isBusy = false;
      if (!isDone && look()?.state !== scene.state) settle();
      return isDone;
    },
    decline({ refusal }) {
      if (refusal) say(refusal);
      return false;
    },
    close() {
      isClosed = true;
    },
  };
}
