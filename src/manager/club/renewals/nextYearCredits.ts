/** Every manager starts the next season with them. */
export const NEXT_YEAR_CREDITS = 400;
