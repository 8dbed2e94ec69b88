import { auctions } from './auctions';
import { browser } from './browser';
import { club } from './club';
import { manager } from './manager';
import { players } from './players';
import { season } from './season';
import { shared } from './shared';
import { shell } from './shell';

/** English texts. A key that only Italian holds is left out here and shows the Italian text. */
const en = { ...shared, ...shell, ...players, ...auctions, ...season, ...browser, ...manager, ...club };

export default en;
