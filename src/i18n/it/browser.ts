/**
 * Feeds the Italian table after `season`; equal keys in `manager` win.
 */
export const browser = {};
