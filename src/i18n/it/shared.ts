/**
 * Feeds the Italian table first, so every later part overrides equal keys.
 */
export const shared = {};
