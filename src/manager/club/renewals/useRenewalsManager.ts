/*
 * Holds the manager's unsaved changes to his renewals and saves them. The edits are kept apart and
 * laid over the saved list on each render, so a list that changes underneath is taken into
 * account. A save reads the list again, lays the same edits over it, sends the result and reads
 * once more before it drops the edits. Success and failure are both tracked, with a report of what
 * was on the screen.
 */
import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useUpsertBrvConfirmation } from '@/api/game/hooks';
import { agreed, GameRefusal } from '@/api/game/refusal';
import { failureText } from '@/components/MD';
import { translation } from '@/i18n';
import { useGameAction } from '../../shared/useGameAction';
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

const readSaved = (): Promise<RenewalSlots> => readAgain(gameApi.endpoints.getBrvConfirmations, undefined);

/** What is reported of a save. */
function reportOf(slots: RenewalSlots<RenewalRecord>) {
  // Empty slots vanish from the report. A missing or zero renew falls back to the fvm, then to 0:
  // a renew of 0 with an fvm of 20 is reported as 20.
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
  const { runSteps, isBusy, problem, forgetProblem } = useGameAction();
  // Used for the list on the screen and again for the fresh one in save, so both follow the same
  // rules.
  const slotsIn = (list: RenewalSlots) => editSlots(list, edits, renewalKind(club));
  const { slots } = slotsIn(saved);

  const confirmations = slots.map((slot) => slot && renewalRecord(slot, club));

  async function save() {
    // A second phone may have renewed somebody since.
    const { slots: wanted, fits } = slotsIn(await readSaved());
    // Nothing has been sent at this point. The edits are dropped as a whole, which leaves the
    // manager with the saved list to start from.
    if (!fits) {
      setEdits(noEdits);
      throw new GameRefusal(translation.t('renewals_changed_elsewhere'));
    }
    const reply = upsert(wanted.map((slot) => slot && renewalRecord(slot, club))).unwrap();
    // The check compares a new reading with what was wanted, by ids and regardless of their
    // places.
    await agreed(reply, async () => sameRenewals(await readSaved(), wanted));
    // Until the new list is there, the edits stand for it.
    await readSaved().then(
      () => setEdits(noEdits),
      () => undefined,
    );
  }

  async function handleSaveConfirmations() {
    const report = reportOf(confirmations);
    const saveOrReport = () =>
      save().catch((reason) => {
        const error = failureText(reason);
        trackEvent(mixpanel_events.errore_salvataggio_riconferme, { ...report, error });
        // Thrown again so that tracking does not swallow the failure and runSteps still learns of
        // it.
        throw reason;
      });
    if (await runSteps(saveOrReport)) trackEvent(mixpanel_events.gioco_riconferme_salvate, report);
  }

  return {
    confirmations,
    isChanged: !sameRenewals(saved, slots),
    isSaving: isBusy,
    error: problem,
    forgetError: forgetProblem,
    handleSaveConfirmations,
    // Works on the current edits, not on those of the last render, so a removal followed at once
    // by a choice keeps both.
    choose: (place: number, record: RenewalRecord) =>
      setEdits((current) => addRenewal(current, place, record)),
    remove: (object_id: string) => setEdits((current) => removeRenewal(current, object_id)),
  };
}
