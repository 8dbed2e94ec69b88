import { readAgain } from '@/api/cachedReply';
import { isShut } from '@/api/isShut';
import { lineBack } from '@/api/lineBack';
import { generalApi } from '@/api/main/generalApi';
import { store } from '@/store/store';
import { overridesOwner } from './useOverrides';

/** For `lineBack`: the league is wanted soon, but without a sign-in, which another tab may renew, asking hardly helps. */
const waits = () => (store.getState().auth.isExpired ? 2 : 0);

/** Reads the league again, with the roles that it has chosen, until both have come or it is closed. */
export function openLeagueReader(fantaleague_id: string) {
  let isOpen = true;
  let last = 0;

  async function read() {
    const { getFantaleague, getPlayerOverride } = generalApi.endpoints;
    const league = await readAgain(getFantaleague, { fantaleague_id });
    await readAgain(getPlayerOverride, overridesOwner(league));
  }

  async function reload(): Promise<void> {
    last += 1;
    const present = last;
    while (isOpen && present === last) {
      try {
        return await read();
      } catch (error) {
        if (isShut(error)) return;
      }
      await lineBack(waits());
    }
  }

  return {
    reload,
    close() {
      isOpen = false;
    },
  };
}
