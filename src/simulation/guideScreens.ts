// Loaded as one: what the page and the auction room's tab share would otherwise be in the script of all later pages.
export { GuidaAsta } from './GuidaAsta';
export { GuidaPage } from './GuidaPage';
