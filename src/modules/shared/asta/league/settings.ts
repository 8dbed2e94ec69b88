import type { AuctionLeague, Fantaleague, RosterSettings } from '@/store/records/auctions';
import type { PriceModifier } from '@/store/records/players';
import { readLeague } from '../records/readLeague';

/** The rules of an auction as its forms edit them. */
export interface AuctionSettings {
  /** The rule and its figures belong together: a form replaces both. */
  roster: RosterSettings;
  astaMode: AuctionLeague['asta_mode'];
  raiseMode: AuctionLeague['raise_mode'];
  callAtQuotaz: boolean;
  /** Seconds after a first call, and after every later bid. */
  counterFirst: number;
  counter: number;
  /** False, like "no_mod", means none. */
  mod: PriceModifier | false;
  /** Absent where nobody has touched the switch. */
  isPrivate?: boolean;
}

/** What the forms change of a league they have read. */
export type SettingsEdits = Partial<AuctionSettings>;

export function settingsOf(record: Fantaleague): AuctionSettings {
  const league = readLeague(record);
  const { number_of_players_selection, players_settings_data } = league;
  return {
    roster: { number_of_players_selection, players_settings_data } as RosterSettings,
    astaMode: league.asta_mode,
    raiseMode: league.raise_mode,
    callAtQuotaz: league.call_at_quotaz,
    counterFirst: league.counter_time_first,
    counter: league.counter_time,
    mod: league.mod || false,
    isPrivate: record.is_private,
  };
}

const fieldNames = {
  astaMode: 'asta_mode',
  raiseMode: 'raise_mode',
  callAtQuotaz: 'call_at_quotaz',
  counterFirst: 'counter_time_first',
  counter: 'counter_time',
  mod: 'mod',
  isPrivate: 'is_private',
} as const satisfies Record<Exclude<keyof AuctionSettings, 'roster'>, keyof Fantaleague>;

/** These rules as a new league, or the update of one, carries them. Absent ones stay out of it. */
export function settingsFields({ roster, ...rules }: SettingsEdits): Partial<Fantaleague> {
  const names = Object.keys(fieldNames) as (keyof typeof fieldNames)[];
  const given = names.filter((name) => rules[name] !== undefined);
  return { ...roster, ...Object.fromEntries(given.map((name) => [fieldNames[name], rules[name]])) };
}
