/**
 * Feeds the Italian table after `shell`; equal keys in `auctions` win.
 */
export const players = {};
