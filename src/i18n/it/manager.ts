/**
 * Feeds the Italian table after `browser`; equal keys in `club` win.
 */
export const manager = {};
