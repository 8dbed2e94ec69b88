/** A manager's credits, where his record names no other budget. */
export const TOTAL_CREDITS = 500;

/** The day after the last of the 38 match days. */
export const END_DAY = 39;

/** The places of a lineup, and of a team: those who start, then the bench. */
export const LINEUP_SIZE = 25;
export const STARTERS = 11;
