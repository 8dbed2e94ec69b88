import { createContext, useContext } from 'react';
import type { RosterEdits } from '@/modules/shared/asta/rosters/editor/RosterEdits';
import type { Rosters } from '@/modules/shared/asta/rosters/editor/rostersOf';
import type { PlayersById } from '@/modules/shared/asta/selectors';
import type { AuctionLeague } from '@/store/records/auctions';
import type { ReleaseRule } from './releaseRules';

export interface RosterEditor {
  rosters: Rosters;
  league: AuctionLeague;
  /** The season's. */
  players: PlayersById;
  rule: ReleaseRule;
  /** Null once the rosters are being saved: what is written must stay what is shown. */
  edit: ((change: (edits: RosterEdits) => RosterEdits) => void) | null;
}

export const RosterEditorContext = createContext<RosterEditor | null>(null);

export function useRosterEditor(): RosterEditor {
  const editor = useContext(RosterEditorContext);
  if (!editor) throw new Error('There is no roster editor around this');
  return editor;
}
