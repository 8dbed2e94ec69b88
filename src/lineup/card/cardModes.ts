/** What the manager game's cards are drawn for: a team that is put together, a transfer, a match day. */
export const CREATION_MODE = 'creation';
export const TRANSFER_MODE = 'transfer';
export const LINEUP_MODE = 'lineup';

export type CardMode = typeof CREATION_MODE | typeof TRANSFER_MODE | typeof LINEUP_MODE;
