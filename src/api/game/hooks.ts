export * from './challengeHooks';
export * from './developmentHooks';
export * from './friendHooks';
export * from './matchHooks';
export * from './rankingHooks';
export * from './structureHooks';
export * from './teamHooks';
