import { fieldsOf, listOf, numberOf, textOf } from '@/modules/shared/asta/records/fields';
import type { LiveMatchRecord, LivePlayerEntry } from '@/store/records/matches';

/** A gap keeps its place, as 0: what belongs together stands at the same place of two lists. */
const figuresOf = (value: unknown) =>
  Array.from<unknown, number>(Object.assign([], value), (figure) => numberOf(figure) ?? 0);

function readEntry(value: unknown): LivePlayerEntry[] {
  const entry = fieldsOf(value);
  const id = numberOf(entry.id) ?? textOf(entry.id);
  if (id === null) return [];
  return [
    {
      ...entry,
      id,
      name: textOf(entry.name) ?? '',
      index: numberOf(entry.index) ?? Number.MAX_SAFE_INTEGER,
      vote: numberOf(entry.vote) ?? undefined,
      events: entry.events ? figuresOf(entry.events) : undefined,
      eventsMinutes: entry.eventsMinutes ? figuresOf(entry.eventsMinutes) : undefined,
    },
  ];
}

/** What the outside feed writes, complete; nothing for what is no match. */
export function readLiveMatch(value: unknown): LiveMatchRecord | undefined {
  const record = fieldsOf(value);
  const teamHome = textOf(record.teamHome);
  const teamAway = textOf(record.teamAway);
  if (!teamHome || !teamAway) return undefined;
  return {
    ...record,
    teamHome,
    teamAway,
    status: numberOf(record.status) ?? 0,
    goalHome: numberOf(record.goalHome) ?? 0,
    goalAway: numberOf(record.goalAway) ?? 0,
    playersHome: listOf(record.playersHome).flatMap(readEntry),
    playersAway: listOf(record.playersAway).flatMap(readEntry),
  };
}
