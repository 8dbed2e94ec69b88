export * from './accountHooks';
export * from './auctionHooks';
export * from './creatorHooks';
export * from './playerHooks';
export * from './seasonHooks';
export * from './strategyHooks';
