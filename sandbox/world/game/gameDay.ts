import type { GameDay } from '@/store/records/matches';
import type { Context } from '../../context';
import { lastDay } from '../season';

const hour = 3_600_000;
const matchLength = 2 * hour;
/** The divisions start with the first of these stages; each lasts three match days. */
export const firstStage = 21;
export const stageLength = 3;

type Times = Pick<Context, 'season'>;

const kickOffs = ({ season }: Times, day: number) =>
  season.matches(day).map(({ match_date }) => Date.parse(match_date));

export const stageStart = (day: number) =>
  firstStage + stageLength * Math.floor((Math.min(day, lastDay) - firstStage) / stageLength);

/** Teams, transfers and lineups are open until then. */
export const deadline = (times: Times, day: number) => Math.min(...kickOffs(times, day));

const lastWhistle = (times: Times, day: number) => Math.max(...kickOffs(times, day)) + matchLength;

/** Until then managers say what they keep for the next season. */
export const renewalsEnd = ({ season }: Times) => season.end() + 30 * 24 * hour;

/** The day after the season's last one is the game's last. */
export const dayNow = ({ season }: Times) => season.nextDay() || lastDay + 1;

export function gameDay(times: Times): Required<GameDay> {
  const day = dayNow(times);
  const isOver = day > lastDay;
  const opening = day > 1 ? lastWhistle(times, day - 1) : deadline(times, day) - 7 * 24 * hour;
  const closing = isOver ? opening : deadline(times, day);
  const text = (time: number) => new Date(time).toISOString();
  return {
    day,
    end_day: stageStart(day) + stageLength - 1,
    start_current_transfer_market: text(opening),
    end_current_transfer_market: text(closing),
    start_next_transfer_market: text(isOver ? closing : lastWhistle(times, day)),
  };
}
