import { translation } from '@/i18n';
import { setActivePlayerId, setAuctionState, setSelectedTeam } from '@/store/slices/asta';
import type { Line } from '../line/Line';
import type { Desk } from './Desk';
import type { RoomServices } from './Room';
import { readScene, type Scene } from './rules/Scene';

/** Without an answer for so long, the person hears that the line is slow. */
const patience = 3000;

interface DeskInput {
  fantaleague_id: string;
  line: Line;
  services: RoomServices;
  /** Shows what the records say. */
  settle(): void;
}

export function openDesk({ fantaleague_id, line, services, settle }: DeskInput): Desk & { close(): void } {
  const { store, say, savePurchase } = services;
  let isClosed = false;
  let isBusy = false;
  let assigning: string | null = null;

  const look = () => (isClosed ? null : readScene(store.getState(), fantaleague_id));

  async function run(operation: (scene: Scene) => Promise<boolean>, scene: Scene): Promise<boolean> {
    const slow = setTimeout(() => say(translation.t('connection_issues_text')), patience);
    try {
      return await operation(scene);
    } catch (error) {
      console.error(error);
      return false;
    } finally {
      clearTimeout(slow);
    }
  }

  return {
    line,
    say,
    savePurchase,
    look,
    settle,
    show(auctionState) {
      if (!isClosed && store.getState().asta.auctionState !== auctionState)
        store.dispatch(setAuctionState({ auctionState }));
    },
    choose(activePlayerId) {
      if (!isClosed && store.getState().asta.activePlayerId !== activePlayerId)
        store.dispatch(setActivePlayerId(activePlayerId));
    },
    get assigning() {
      return assigning;
    },
    setAssigning(player_id) {
      assigning = player_id;
      if (!isClosed && store.getState().asta.selectedTeam) store.dispatch(setSelectedTeam(null));
    },
    async once(operation) {
      const scene = look();
      if (isBusy || !scene) return false;
      isBusy = true;
      const isDone = await run(operation, scene);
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
