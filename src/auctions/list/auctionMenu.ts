import { translation } from '@/i18n';
import { changeLeague } from '@/modules/shared/asta/league/changeLeague';
import { leaveLeague } from '@/modules/shared/asta/league/leaveLeague';
import { saveCredits } from '@/modules/shared/asta/league/saveTeams';
import { isMine } from '@/modules/shared/asta/selectors';
import type { Fantaleague } from '@/store/records/auctions';
import type { SettingsElement, SettingsEntry } from '@/strategy/OverrideSettings';

type AuctionElement = Extract<SettingsElement, { elementType: 'asta' }>;
type Request = Parameters<AuctionElement['handleActionClick']>[0];

const leaving = { id: 'delete', testID: 'leave-auction' } as const;
const ofAdministrator: readonly SettingsEntry[] = [
  { value: translation.t('edit_auction_name'), id: 'update', testID: 'rename-auction' },
  { value: translation.t('edit_credits'), id: 'update_credits', testID: 'change-auction-credits' },
  { value: translation.t('eliminate_auction_label'), ...leaving },
];
const ofGuest: readonly SettingsEntry[] = [{ value: translation.t('leave_auction_label'), ...leaving }];

/** Name and credits are the administrator's. */
export const entriesFor = (uid: string | undefined, { admin_id }: Fantaleague) =>
  isMine(admin_id, uid) ? ofAdministrator : ofGuest;

/** Does what was confirmed. Only what the person has changed is sent: the rest may have changed elsewhere. */
export async function changeAuction(league: Fantaleague, request: Request): Promise<void> {
  switch (request.type) {
    case 'delete':
      return leaveLeague(league);
    case 'update':
      return changeLeague(league, { fantaleague_name: request.name });
    case 'update_credits':
      return saveCredits(league.fantaleague_id, request.credits);
  }
}
