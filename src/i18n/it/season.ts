/**
 * Feeds the Italian table after `auctions`; equal keys in `browser` win.
 */
export const season = {};
