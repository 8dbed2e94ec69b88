import { AppState } from 'react-native';
import { serverTimestamp } from '@/api/realtime';
import { uuid } from '@/platform/uuid';
import { setOffset, setUniqueOffset } from '@/store/slices/persisted';
import { fieldsOf, numberOf } from '../records/fields';
import { ifConnectWrite } from './ifConnectWrite';
import type { LineServices } from './LineServices';

const FIRST_PROBE_MS = 100;
const PROBE_INTERVAL_MS = 15_000;
/** A write that takes longer has waited for the connection, and says nothing about the clock. */
const SLOW_PROBE_MS = 2000;
/** A connection that has not answered by then is dead, whatever the client believes. */
const LONGEST_SILENCE_MS = 6000;
/** After that the figure of the last opening has to do. */
const LONGEST_WAIT_MS = 5000;

/**
 * Measures this device's lead over the server's clock for as long as the line is open. The probes also find out when
 * the connection has died without a word, as it does while a phone sleeps: `onSilence` hears of it.
 */
export function openClock(
  { client, league: { db }, store, uid }: Pick<LineServices, 'client' | 'league' | 'store' | 'uid'>,
  onSilence: () => void,
) {
  const openedAt = Date.now();
  let isOpen = true;
  let isMeasured = false;
  let isForcing = false;

  function probePath(): string {
    const known = store.getState().persisted.uniqueOffset;
    const id = known ?? uuid();
    if (!known) store.dispatch(setUniqueOffset(id));
    return `offset/${uid}/${id}`;
  }

  /** Null when the write was slow. */
  async function measureLead(): Promise<number | null> {
    const path = probePath();
    const start = Date.now();
    const silence = setTimeout(() => isOpen && onSilence(), LONGEST_SILENCE_MS);
    try {
      await client.update(path, { time: serverTimestamp() }, db);
    } finally {
      clearTimeout(silence);
    }
    if (Date.now() - start > SLOW_PROBE_MS) return null;
    const time = numberOf(fieldsOf((await client.get(path, db)).val()).time);
    if (!time) throw new Error('the server has no time');
    return start - time;
  }

  /** A forced figure replaces the stored one; others only raise it, since what they lack is the time on the way. */
  async function recalculateOffset(force: boolean): Promise<void> {
    try {
      const lead = await measureLead();
      if (!isOpen) return;
      if (lead === null) {
        if (force) await recalculateOffset(true);
        return;
      }
      isMeasured ||= force;
      if (force || lead > (store.getState().persisted.offset ?? 0))
        store.dispatch(setOffset({ offset: lead }));
    } catch (error) {
      console.warn('set time error:', error);
    }
  }

  function measure(): void {
    if (isForcing) return;
    isForcing = true;
    void recalculateOffset(true).finally(() => {
      isForcing = false;
    });
  }

  const refine = () => ifConnectWrite(() => recalculateOffset(false), 'offset', store.getState());

  const firstProbe = setTimeout(measure, FIRST_PROBE_MS);
  const probes = setInterval(refine, PROBE_INTERVAL_MS);
  const foreground = AppState.addEventListener('change', (state) => {
    if (state === 'active') measure();
  });

  return {
    measure,
    /** Measures with the connection already up: the first probe may have waited for it a little. */
    refine,
    /** Server time in ms. */
    now: () => Date.now() - (store.getState().persisted.offset ?? 0),
    isKnown: () => isMeasured || Date.now() - openedAt > LONGEST_WAIT_MS,
    close(): void {
      isOpen = false;
      clearTimeout(firstProbe);
      clearInterval(probes);
      foreground?.remove();
    },
  };
}
