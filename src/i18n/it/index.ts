import { auctions } from './auctions';
import { browser } from './browser';
import { club } from './club';
import { italianOnly } from './italianOnly';
import { manager } from './manager';
import { players } from './players';
import { season } from './season';
import { shared } from './shared';
import { shell } from './shell';

/** Italian texts, one flat table from key to text. Italian is also what other languages fall back to. */
const it = {
  ...shared,
  ...shell,
  ...players,
  ...auctions,
  ...season,
  ...browser,
  ...manager,
  ...club,
  ...italianOnly,
};

export default it;
