/** A manager's credits, where his record names no other budget. */
export const TOTAL_CREDITS = 500;

/** The day after the last of the 38 match days. */
export const END_DAY = 39;
