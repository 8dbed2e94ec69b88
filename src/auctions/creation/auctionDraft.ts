import { crashReporter } from '@/platform/crashReporter';
import { parseJson } from '@/platform/json';
import { storage } from '@/platform/storage';
import type { ChosenRoles } from '@/strategy/playerRoles';
import type { NewAuction } from './NewAuction';

interface AuctionDraft {
  auction: NewAuction;
  roles: ChosenRoles;
}

const KEY = 'new_auction';

/** What the person has begun earlier, else what is proposed. */
export function readDraft(proposed: NewAuction): AuctionDraft {
  try {
    const { auction, roles } = parseJson(storage.getString(KEY) ?? '{}') as Partial<AuctionDraft>;
    // An earlier version of the app may have known fewer settings.
    const settings = { ...proposed.settings, ...auction?.settings };
    return { auction: { ...proposed, ...auction, settings }, roles: roles ?? {} };
  } catch {
    return { auction: proposed, roles: {} };
  }
}

/** Where the storage is full, the auction lasts as long as its page. */
export function keepDraft(draft: AuctionDraft) {
  try {
    storage.set(KEY, JSON.stringify(draft));
  } catch (error) {
    crashReporter.report('A new auction could not be kept', error);
  }
}

export const forgetDraft = () => storage.remove(KEY);
