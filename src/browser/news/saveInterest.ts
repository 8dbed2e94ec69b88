import { cachedReply, readAgain } from '@/api/cachedReply';
import type { ArgumentOf } from '@/api/endpoint';
import { editOptimistically } from '@/api/optimisticEdit';
import { savedEdits } from '@/api/savedEdits';
import { lambdaApi } from '@/api/serverless/lambdaApi';
import type { lambdaMethodsMap } from '@/api/serverless/lambdaMethodsMap';
import { updateDraft } from '@/api/updateDraft';
import { playerRefusalText } from '@/players/refusalText';

const { getAllPlayerInterests, followPlayer, unFollowPlayer, setPlayerTarget, setPlayerUntarget } =
  lambdaApi.endpoints;

type Wish = ArgumentOf<
  (typeof lambdaMethodsMap)['followPlayer' | 'unFollowPlayer' | 'setPlayerTarget' | 'setPlayerUntarget']
>;

const interests = cachedReply(lambdaApi, getAllPlayerInterests, undefined);
const ofPlayer = { type: 'update_or_add', findKeys: ['player_id'] } as const;
const options = { track: false } as const;

function requestFor(wish: Wish) {
  if ('follow' in wish) {
    return wish.follow ? followPlayer.initiate(wish, options) : unFollowPlayer.initiate(wish, options);
  }
  return wish.target ? setPlayerTarget.initiate(wish, options) : setPlayerUntarget.initiate(wish, options);
}

/** Shows at once whether the person follows a player or wants to buy him, and takes it back if it is refused. */
export const { save: saveInterest } = savedEdits<Wish>({
  name: 'interest',
  recordOf: (wish) => `${wish.player_id} ${'follow' in wish}`,
  show: (wish) => [editOptimistically(interests, (all) => updateDraft(all, ofPlayer, wish))],
  refusalText: playerRefusalText,
  save: (wish, send) => send(requestFor(wish)),
  async isSaved(wish) {
    const saved = await readAgain(getAllPlayerInterests, undefined);
    const { follow, target } = saved.find(({ player_id }) => player_id === wish.player_id) ?? {};
    return 'follow' in wish ? Boolean(follow) === wish.follow : Boolean(target) === wish.target;
  },
});
