import { runCommand } from './lib/command';
import { tryChances } from './lib/tryChances';

/** `npm run lines -- 1000` edits over so many bad lines, `npm run lines -- 3 500` over three from number 500 on. */
runCommand(() => tryChances('src/app/host/badLine'));
