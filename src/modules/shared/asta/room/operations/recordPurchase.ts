import { crashReporter } from '@/platform/crashReporter';
import type { Purchase } from '@/store/records/auctions';
import type { Desk } from '../Desk';

/** Writes the purchase for the room, and only then for the main service, whose answer nobody waits for. */
export async function recordPurchase({ line, savePurchase }: Desk, purchase: Purchase): Promise<boolean> {
  const now = Date.now();
  const stamped = { ...purchase, created_at: purchase.created_at ?? now, updated_at: now };
  if ((await line.addPurchase(stamped)) !== 'written') return false;
  savePurchase(stamped).catch((error: unknown) =>
    crashReporter.report('A purchase has not reached the main service', error),
  );
  return true;
}
