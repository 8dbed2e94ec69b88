// Loaded as one: what the page and the auction room's tab share would otherwise be in the app's first script.
export { StrategyPage } from './planner/StrategyPage';
export { StrategyView } from './StrategyView';
