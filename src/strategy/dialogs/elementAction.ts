import type { Fantaleague } from '@/store/records/auctions';
import type { Strategy } from '@/store/records/strategies';
import { DEFAULT_CREDITS } from '../strategies/strategyActions';

export type ElementAction = 'create' | 'copy' | 'update' | 'update_credits' | 'delete';

/** What an action is about: a strategy, or an auction ("asta"). */
export type ActionElement =
  | { elementType: 'strategy'; element?: Strategy | null }
  | {
      elementType: 'asta';
      element?: Fantaleague | null;
      /** It is somebody else's: to delete it is to leave it. */
      isGuest?: boolean;
    };

interface ElementKey {
  elementId?: string;
  elementType: ActionElement['elementType'];
}

interface EnteredValues {
  name: string;
  credits: number;
  oldCredits?: number;
}

/** What the person has confirmed. */
export type ActionRequest = ElementKey &
  (
    | { type: 'delete' }
    | (EnteredValues & { type: Exclude<ElementAction, 'copy' | 'delete'> })
    | (EnteredValues & { type: 'copy'; copyId: string })
  );

export function describeElement(target: ActionElement) {
  if (target.elementType === 'strategy') {
    const { strategy_id, strategy_name, credits } = target.element ?? {};
    return { id: strategy_id, name: strategy_name, credits };
  }
  const { fantaleague_id, fantaleague_name, num_credits } = target.element ?? {};
  return { id: fantaleague_id, name: fantaleague_name, credits: num_credits };
}

/** What the fields hold when the dialog opens. */
export function proposedValues(type: ElementAction, target: ActionElement) {
  const { name = '', credits = DEFAULT_CREDITS } = describeElement(target);
  if (type === 'create') return { name: '', credits: String(DEFAULT_CREDITS) };
  return { name: type === 'copy' && name ? `${name} copia` : name, credits: String(credits) };
}

/** Undefined unless the text is a whole number above zero. */
export function readCredits(text: string): number | undefined {
  const credits = Number(text);
  return Number.isSafeInteger(credits) && credits > 0 ? credits : undefined;
}
