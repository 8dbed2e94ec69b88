import type { assets } from '@/assets';

interface LiveEvent {
  /** Points that it adds to the player's rating. */
  bonus: number;
  icon: keyof typeof assets.icons.colored;
  type: string;
}

const assist: LiveEvent = { bonus: 1, icon: 'assist', type: 'assist' };

/** What a player did, by the feed's code. The feed knows more codes; those neither count nor show. */
const liveEvents: Readonly<Record<number, LiveEvent | undefined>> = {
  1: { bonus: -0.5, icon: 'yellow_card', type: 'yellow' },
  2: { bonus: -1, icon: 'red_card', type: 'red' },
  3: { bonus: 3, icon: 'gol_fatto', type: 'goal_done' },
  4: { bonus: -1, icon: 'gol_subito', type: 'goal_conceived' },
  7: { bonus: 3, icon: 'penalty_parato', type: 'penalty_saved' },
  8: { bonus: -3, icon: 'penalty_sbagliato', type: 'penalty_missed' },
  9: { bonus: 3, icon: 'penalty_fatto', type: 'penalty_scored' },
  10: { bonus: -2, icon: 'autogol', type: 'own_goal' },
  14: { bonus: 0, icon: 'sub_out', type: 'sub_out' },
  15: { bonus: 0, icon: 'sub_in', type: 'sub_in' },
  16: { bonus: 0, icon: 'var', type: 'var' },
  17: { bonus: 0, icon: 'injured', type: 'injured' },
  21: assist,
  22: assist,
  23: assist,
};

/** A player's events that count, place by place in each list, and the sum of their bonuses. */
export function convertEvents(events: readonly number[], minutes: readonly number[] = []) {
  const known = events.flatMap((code, place) => {
    const event = liveEvents[code];
    return event ? { ...event, minute: minutes[place] } : [];
  });
  return {
    bonusList: known.map(({ icon }) => icon),
    bonus: known.reduce((sum, { bonus }) => sum + bonus, 0),
    eventsTimesConverted: known.map(({ minute }) => minute),
    bonusTypes: known.map(({ type }) => type),
  };
}
