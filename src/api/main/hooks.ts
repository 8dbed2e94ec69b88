export * from './accountHooks';
export * from './playerHooks';
