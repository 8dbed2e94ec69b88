import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { gameApi } from '@/api/game/gameApi';
import { useUpsertBrvConfirmation } from '@/api/game/hooks';
import { GameRefusal, refusalOf } from '@/api/game/refusal';
import { problemOf } from '../../shared/problemOf';
import {
  addRenewal,
  editSlots,
  noEdits,
  type RenewalEdits,
  type RenewalSlots,
  removeRenewal,
  sameRenewals,
} from './renewalEdits';
import { type Club, type RenewalRecord, renewalKind, renewalRecord } from './renewalRecords';

const CHANGED_ELSEWHERE =
  'Le tue riconferme sono cambiate su un altro dispositivo. Controllale e scegli di nuovo.';

const readSaved = (): Promise<RenewalSlots> => readAgain(gameApi.endpoints.getBrvConfirmations, undefined);

/** What is reported of a save. */
function reportOf(slots: RenewalSlots<RenewalRecord>) {
  const entries = slots.flatMap((slot) => {
    if (!slot) return [];
    const { name, object_id, renew, fvm } = slot;
    return [[name || object_id, renew || fvm || 0] as const];
  });
  return {
    riconferme: entries.map(([name]) => name),
    prezzi: entries.map(([, price]) => price),
    riconferme_map: Object.fromEntries(entries),
  };
}

/** The manager's renewals with what he has changed, and the way to save that. */
export function useRenewalsManager(saved: RenewalSlots, club: Club) {
  const upsert = useUpsertBrvConfirmation();
  const [edits, setEdits] = useState<RenewalEdits>(noEdits);
  const [isSaving, setIsSaving] = useState(false);
  const [error, setError] = useState<string>();
  const slotsIn = (list: RenewalSlots) => editSlots(list, edits, renewalKind(club));
  const { slots } = slotsIn(saved);

  const confirmations = slots.map((slot) => slot && renewalRecord(slot, club));

  async function save() {
    // A second phone may have renewed somebody since.
    const { slots: wanted, fits } = slotsIn(await readSaved());
    if (!fits) {
      setEdits(noEdits);
      throw new GameRefusal(CHANGED_ELSEWHERE);
    }
    const reply = upsert(wanted.map((slot) => slot && renewalRecord(slot, club))).unwrap();
    const isDone = async () => sameRenewals(await readSaved(), wanted);
    const refusal = refusalOf(await carriedOut(reply, isDone));
    if (refusal) throw new GameRefusal(refusal);
    await readSaved();
    setEdits(noEdits);
  }

  async function handleSaveConfirmations() {
    setIsSaving(true);
    const problem = await problemOf(save());
    const report = reportOf(confirmations);
    if (problem) trackEvent(mixpanel_events.errore_salvataggio_riconferme, { ...report, error: problem });
    else trackEvent(mixpanel_events.gioco_riconferme_salvate, report);
    setError(problem);
    setIsSaving(false);
  }

  return {
    confirmations,
    isChanged: !sameRenewals(saved, slots),
    isSaving,
    error,
    forgetError: () => setError(undefined),
    handleSaveConfirmations,
    choose: (place: number, record: RenewalRecord) =>
      setEdits((current) => addRenewal(current, place, record)),
    remove: (object_id: string) => setEdits((current) => removeRenewal(current, object_id)),
  };
}
