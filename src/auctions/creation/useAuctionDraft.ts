import { deepEqual } from 'fast-equals';
import { useEffect, useState } from 'react';
import { useChosenRoles } from '@/strategy/playerRoles';
import { forgetDraft, keepDraft, readDraft } from './auctionDraft';
import { proposedAuction } from './NewAuction';

/** The auction that is being put together. It stays on the device: friends' names are often looked up elsewhere. */
export function useAuctionDraft() {
  const [proposed] = useState(proposedAuction);
  const [start] = useState(() => readDraft(proposed));
  const [auction, setAuction] = useState(start.auction);
  const roles = useChosenRoles(undefined, start.roles);
  const { chosen } = roles;
  const isChanged = !deepEqual({ auction, chosen }, { auction: proposed, chosen: {} });

  useEffect(() => {
    if (isChanged) keepDraft({ auction, roles: chosen });
    else forgetDraft();
  }, [isChanged, auction, chosen]);
  return { auction, setAuction, roles, isChanged };
}
