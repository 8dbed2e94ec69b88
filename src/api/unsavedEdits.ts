import { deepEqual } from 'fast-equals';
import { onAppLeave } from '@/platform/appLeave';
import { inTime } from '@/platform/inTime';
import { setShowSnackbar, setWaitingEdits } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { personIn } from './jwt';
import {
  type EditName,
  findKeptEdits,
  forgetKeptEdits,
  isAnythingKept,
  type KeptEdit,
  type KeptEdits,
  keepEdits,
} from './keptEdits';
import { forgetLine, tryLine, untilDone } from './lineBack';
import { type ShownEdit, showAgain } from './optimisticEdit';

/** How long a request may hold up what waits behind it while somebody signs out or restarts the app, in ms. */
const USUAL_ANSWER = 1000;
/** How long he waits after that. */
const LONGEST_WAIT = 2000;
/** How long somebody waits for an action that needs his edits to be saved, and how often it looks, in ms. */
const PATIENCE = 5000;
const BETWEEN_LOOKS = 100;

/** What one feature has still to save. */
export interface UnsavedEdits {
  name: EditName;
  /** In the order in which they were made. */
  edits(): readonly KeptEdit[];
  /** The records whose edits wait for a line. */
  waitingRecords(): readonly string[];
  /** Resolves when all of it is saved or refused. */
  end(): Promise<unknown>;
  /** The app may end: sends what could go out at once. */
  leave(): void;
  /** Sends what waits behind a request without waiting for its end. The server may get the two in the wrong order. */
  overtake(): void;
  drop(): void;
  /** What the screens show of it. */
  shown(): readonly ShownEdit[];
  /** There is no line: whatever is under way waits. */
  awaitLine(): void;
  resume(edits: readonly KeptEdit[]): void;
}

const features: UnsavedEdits[] = [];

/** Of earlier runs of the app, by features whose code is not there yet. */
let kept: KeptEdits = {};

const signedIn = () => personIn(store.getState().auth.token);

export const markOf = (name: EditName, record: string) => `${name} ${record}`;

function findUnsaved(): KeptEdits {
  const edits: KeptEdits = { ...kept };
  for (const feature of features) {
    const all = [...(kept[feature.name] ?? []), ...feature.edits()];
    if (all.length > 0) edits[feature.name] = all;
  }
  return edits;
}

/** Writes down on the device what is still to be saved, and marks what waits for a line. */
export function noteEdits(): void {
  keepEdits(signedIn(), findUnsaved());
  markWaiting();
}

/** For what the person has edited just now. */
export function noteNewEdit(): void {
  askedFor = undefined;
  noteEdits();
}

/** The sign-in that has run out, once the person was asked for a new one. */
let askedFor: string | null | undefined;

/** For edits that wait for a new sign-in. He is asked once, and again when he edits more or comes back to the app. */
export function askForSignIn(): void {
  const { isExpired, token } = store.getState().auth;
  if (!isExpired || askedFor === token) return;
  askedFor = token;
  // The usual message does.
  tellFailure();
}

/** The person is told of the first edit that finds no line. */
export function markWaiting(): void {
  const marks = features.flatMap(({ name, waitingRecords }) =>
    waitingRecords().map((record) => markOf(name, record)),
  );
  const { waitingEdits } = store.getState().appGeneral;
  if (deepEqual(marks, waitingEdits)) return;
  store.dispatch(setWaitingEdits(marks));
  if (waitingEdits.length > 0) return;
  store.dispatch(setShowSnackbar({ message: 'edit_waiting_text', withMargin: true }));
}

export function addFeature(feature: UnsavedEdits): void {
  features.push(feature);
  // The feature's module is still being evaluated.
  queueMicrotask(() => resume(feature));
}

function resume(feature: UnsavedEdits) {
  const { [feature.name]: edits, ...others } = kept;
  if (!edits) return;
  kept = others;
  feature.resume(edits);
  noteEdits();
}

/**
 * Sends what earlier runs of the app have not got saved for whoever is signed in. `load` brings the code of the feature
 * that has edited it.
 */
export async function resumeKeptEdits(load: (name: EditName) => Promise<unknown>): Promise<void> {
  const person = signedIn();
  if (!person) return;
  const { edits, forget } = await findKeptEdits(person);
  if (signedIn() !== person) return;
  kept = edits;
  noteEdits();
  forget();
  features.forEach(resume);
  for (const name of Object.keys(kept) as EditName[]) untilDone(() => load(name));
}

/**
 * For whoever restarts the app or signs out: resolves when every edit is saved or refused, or after a while without a
 * network, to whether none is left.
 */
export async function saveWaitingEdits(): Promise<boolean> {
  leaveAll();
  const end = Promise.all(features.map((feature) => feature.end()));
  await inTime(end, USUAL_ANSWER).catch(() => {
    for (const feature of features) feature.overtake();
    return inTime(end, LONGEST_WAIT).catch(() => undefined);
  });
  return !areEditsLeft();
}

/** What a sign-out would drop: other tabs and earlier runs may have left some, too. */
const areEditsLeft = () =>
  isAnythingKept(signedIn()) || features.some((feature) => feature.edits().length > 0);

/**
 * For an action that goes by what the services have, such as a copy: resolves to whether they have every edit that it
 * concerns, after a while at most. Unlike a restart it hurries none, so that each still heeds what other phones have
 * changed.
 */
export async function areEditsSaved(concerns: (name: EditName, edit: object) => boolean): Promise<boolean> {
  const isAnyLeft = () =>
    Object.entries(findUnsaved()).some(([name, edits]) =>
      edits.some(({ edit }) => concerns(name as EditName, edit)),
    );
  if (isAnyLeft()) tryLine();
  for (let left = PATIENCE; left > 0 && isAnyLeft(); left -= BETWEEN_LOOKS) {
    await new Promise((resolve) => setTimeout(resolve, BETWEEN_LOOKS));
  }
  return !isAnyLeft();
}

/** There is no line: whatever is still to be saved counts as waiting from now on. */
export function awaitLine(): void {
  for (const feature of features) feature.awaitLine();
  markWaiting();
}

function leaveAll() {
  askedFor = undefined;
  for (const feature of features) feature.leave();
  tryLine();
}
onAppLeave(leaveAll);

/** For when the person signs out: nothing may go out in the next one's name, nor be told to him. */
export function dropWaitingEdits(): void {
  forgetLine();
  for (const feature of features) feature.drop();
  kept = {};
  forgetKeptEdits(signedIn());
  store.dispatch(setWaitingEdits([]));
}

let isLookDue = false;
// What is read while edits are under way lacks them. By the next microtask nothing has been drawn of it.
store.subscribe(() => {
  if (isLookDue || features.every((feature) => feature.edits().length === 0)) return;
  isLookDue = true;
  queueMicrotask(() => {
    isLookDue = false;
    // A browser that knows of a line may be wrong, but not one that knows of none: a request may hang for long.
    const isOffline = !store.getState().api.config.online;
    showAgain(features.flatMap((feature) => feature.shown()));
    if (isOffline) awaitLine();
  });
});
