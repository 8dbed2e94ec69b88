/** A manager's credits, where his record names no other budget. */
export const TOTAL_CREDITS = 500;

export const LAST_MATCH_DAY = 38;
/** The day after it. */
export const END_DAY = 39;

/** The places of a lineup, and of a team: those who start, then the bench. */
export const LINEUP_SIZE = 25;
export const STARTERS = 11;
