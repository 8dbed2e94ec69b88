/**
 * Feeds the Italian table, overriding equal keys from `shared`, `shell` and `players`.
 */
export const auctions = {};
