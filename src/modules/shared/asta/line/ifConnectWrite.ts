import { mixpanel_events, trackEvent } from '@/analytics';
import type { AuthState } from '@/store/slices/auth';

/**
 * Starts the write while the realtime connection is up. Otherwise it only counts the attempt: the database client
 * would keep the write, and send it when nobody wants it any more.
 */
export function ifConnectWrite<Result>(
  write: () => Result,
  label: string,
  { auth }: { auth: Pick<AuthState, 'connected'> },
): Result | undefined {
  if (auth.connected) return write();
  console.log(`Not connected, and not written: ${label}`);
  void trackEvent(mixpanel_events.asta_tentativo_di_scrittura_mentre_ofline);
  return undefined;
}
