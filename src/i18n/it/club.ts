/**
 * Feeds the Italian table last but one; only `italianOnly` overrides it.
 */
export const club = {};
