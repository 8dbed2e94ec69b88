import { useEffect } from 'react';
import { useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useGetBRVMatches } from '@/api/game/hooks';
import { useGetExpertsGame } from '@/api/main/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { FlipCard } from '../../shared/FlipCard';
import { BackCard } from './BackCard';
import { EnteringCard } from './EnteringCard';
import { FrontCardCreator } from './FrontCardCreator';
import { UnpackingLayout } from './UnpackingLayout';

/** In ms: the card has turned by then. */
const VERSUS_PAUSE = 1800;

/** Turns over the card of the creator whom the manager meets on this match day. */
export function DrawnOpponent({ navigation, route }: AppScreenProps<'Sbusta'>) {
  const [matches, status, reread] = useGetBRVMatches();
  const [creators] = useGetExpertsGame([{ type: 'unwrap', key: 'expert_id' }]);
  /** Until the new list has come, the first match is still without an opponent. */
  const drawn = matches?.[0]?.extracted ? matches : undefined;

  const versus = useSharedValue(0);
  useEffect(() => {
    if (drawn) versus.set(withDelay(VERSUS_PAUSE, withTiming(1, { duration: 300 })));
  }, [drawn, versus]);

  function leadOn() {
    // A second tap would replace the next page.
    if (!navigation.isFocused()) return;
    navigation.replace('Match Amici', { from: 'lineup', double: route.params?.double });
  }
  return (
    <UnpackingLayout
      navigation={navigation}
      icon={assets.icons.light.shield}
      title={translation.t('lineup_reward_title')}
      label={translation.t('go_to_friends_challenge')}
      onNext={leadOn}
    >
      {drawn ? (
        <EnteringCard of={drawn}>
          <FlipCard
            autostart
            front={<BackCard />}
            back={<FrontCardCreator nextMatches={drawn} creators={creators} opacity={versus} />}
          />
        </EnteringCard>
      ) : null}
      {!drawn && status === 'rejected' ? <LoadFailure onRetry={reread} /> : null}
    </UnpackingLayout>
  );
}
