/*
 * Turns over the rewards one at a time and then goes on to the player packs, or back if there are
 * none. `useRewardOpening` keeps the reward on show and the step to the next, which the button and
 * the card both call. Someone with packs but no rewards is sent straight to the packs.
 */
import { useEffect } from 'react';
import { useGetBRVPacks } from '@/api/game/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { FlipCard } from '../../shared/FlipCard';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { BackCard } from './BackCard';
import { EnteringCard } from './EnteringCard';
import { FrontCardReward } from './FrontCardReward';
import { UnpackingLayout } from './UnpackingLayout';
import { useFirst } from './useFirst';
import { useRewardOpening } from './useRewardOpening';

/** Turns over what the manager has won, and leads on to his player packs. */
export function RewardCards({ navigation, route }: AppScreenProps<'Sbusta'>) {
  const from = route.params?.from;
  const [packs, packStatus] = useGetBRVPacks();
  // The focus is checked because this may be called when the page has already been left. `replace`
  // keeps the finished rewards out of the way back from the packs.
  const { rewards, status, reread, shown, hasMore, isOpening, moveOn, ...opening } = useRewardOpening(() => {
    if (!navigation.isFocused()) return;
    if (packs && packs.length > 0) navigation.replace('Apri Pacchetti', { from });
    else navigation.goBack();
  });
  // Undefined means that no answer has come yet, which is why both are compared with false and
  // true below rather than tested for truth.
  const hadRewards = useFirst(rewards && rewards.length > 0);
  const hadPacks = useFirst(packs && packs.length > 0);
  const isForPacks = hadRewards === false && hadPacks === true;
  useEffect(() => {
    if (isForPacks) navigation.replace('Apri Pacchetti', { from });
  }, [isForPacks, navigation, from]);

  // The packs must have been answered too, or the message would flash up just before the page
  // gives way to them. If their request fails, the message appears.
  const isEmpty = !shown && rewards !== undefined && !isForPacks && packStatus !== 'pending';
  // The key by `reward_id` mounts a new card for the next reward, so that it starts closed and
  // turns by itself again.
  return (
    <UnpackingLayout
      navigation={navigation}
      route={route}
      icon={assets.icons.light.star}
      title={translation.t(shown ? 'new_reward_title' : 'rewards_title')}
      label={translation.t(hasMore ? 'open_next_button' : 'close_button')}
      loading={isOpening}
      onNext={moveOn}
    >
      {shown ? (
        <EnteringCard key={shown.reward_id} of={shown.reward_id}>
          <FlipCard
            autostart
            front={<BackCard />}
            back={<FrontCardReward reward={shown} onClick={moveOn} />}
          />
        </EnteringCard>
      ) : null}
      {isEmpty ? (
        <View spacing={2} px={3}>
          <Typography color="textSecondary" align="center">
            {translation.t('empty_rewards_message_1')}
          </Typography>
          <Typography color="textSecondary" align="center">
            {translation.t('empty_rewards_message_2')}
          </Typography>
        </View>
      ) : null}
      {!rewards && status === 'rejected' ? <LoadFailure onRetry={reread} /> : null}
      <ProblemDialog problem={opening.problem} onClose={opening.forgetProblem} />
    </UnpackingLayout>
  );
}
