import { runCommand } from './lib/command';
import { tryChances } from './lib/tryChances';

/** `npm run evenings -- 1000` plays so many auctions, `npm run evenings -- 3 500` three from number 500 on. */
runCommand(() => tryChances('src/modules/shared/asta/evenings'));
