/** The sources of probable line-ups, in the order of a player's expectations. */
export const testate = [
  'revidazurid',
  'gazzetta dello sport',
  'sky sport',
  'corriere dello sport',
  'sport mediaset',
  'vrenno',
] as const;
