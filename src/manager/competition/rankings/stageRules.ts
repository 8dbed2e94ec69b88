import type { GameDay } from '@/store/records/matches';
import { END_DAY } from '../../core/rules/gameConstants';

const FIRST_STAGE = 21;
export const STAGE_LENGTH = 3;
/** Each by its first match day. */
export const stages = [21, 24, 27, 30, 33, 36] as const;
export type Stage = (typeof stages)[number];
const LAST_STAGE = 36;

const stageStart = (day: number) =>
  FIRST_STAGE + STAGE_LENGTH * Math.floor((day - FIRST_STAGE) / STAGE_LENGTH);

/** The stage whose data the service calls current; none of `stages` before the divisions have begun. */
export const currentStage = ({ day, end_day = day }: GameDay) =>
  day === END_DAY ? LAST_STAGE : stageStart(end_day);

/** Later stages cannot be looked at. */
export const hasBegun = (stage: Stage, day: number) => stage <= stageStart(day);
