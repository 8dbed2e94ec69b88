import { readAgain } from '@/api/cachedReply';
import { isShut } from '@/api/isShut';
import { generalApi } from '@/api/main/generalApi';
import { overridesOwner } from './useOverrides';

/** In ms. */
const PAUSE_AFTER_FAILURE = 5000;

/** Reads the league again, with the roles that it has chosen, until both have come or it is closed. */
export function openLeagueReader(fantaleague_id: string) {
  let isOpen = true;
  let next: ReturnType<typeof setTimeout> | undefined;

  async function reload(): Promise<void> {
    clearTimeout(next);
    const { getFantaleague, getPlayerOverride } = generalApi.endpoints;
    try {
      const league = await readAgain(getFantaleague, { fantaleague_id });
      await readAgain(getPlayerOverride, overridesOwner(league));
    } catch (error) {
      if (isOpen && !isShut(error)) next = setTimeout(reload, PAUSE_AFTER_FAILURE);
    }
  }

  return {
    reload,
    close() {
      isOpen = false;
      clearTimeout(next);
    },
  };
}
