/*
 * Works out the current week in UTC from the context's clock and answers with its bounds as ISO
 * strings.
 */
import type { Call } from '../../http/call';

const day = 24 * 3_600_000;

/** From Monday to Monday. */
export function adviceWeek({ context: { clock } }: Call) {
  const today = new Date(clock.now()).setUTCHours(0, 0, 0, 0);
  // `getUTCDay` counts from Sunday as 0. Adding 6 modulo 7 makes Monday 0 and Sunday 6, so a
  // Sunday still belongs to the week begun six days before.
  const daysSinceMonday = (new Date(today).getUTCDay() + 6) % 7;
  const monday = today - daysSinceMonday * day;
  return { weekStart: new Date(monday).toISOString(), weekEnd: new Date(monday + 7 * day).toISOString() };
}
