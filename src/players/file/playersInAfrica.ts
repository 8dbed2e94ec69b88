/** The `player_id`s of those away at the continental cup. */
export const playersInAfrica: readonly string[] = [];
