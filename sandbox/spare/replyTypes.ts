import type { ReplyOf } from '@/api/endpoint';
import type { gameMethodsMap } from '@/api/game/gameMethodsMap';
import type { methodsMap } from '@/api/main/methodsMap';
import type { lambdaMethodsMap } from '@/api/serverless/lambdaMethodsMap';

/** These come as the player file has them. */
type PlayerList = 'getPlayers' | 'getPlayersWithStats' | 'getExtraPlayerStats';

type RepliesOf<Table> = { [Name in Exclude<keyof Table, PlayerList>]: ReplyOf<Table[Name]> };

/** What the app takes for the answers of each service, by the endpoints' names. `spareReplies` reads it. */
export interface Replies {
  '/main/': RepliesOf<typeof methodsMap>;
  '/game/': RepliesOf<typeof gameMethodsMap>;
  '/serverless/production/': RepliesOf<typeof lambdaMethodsMap>;
}
