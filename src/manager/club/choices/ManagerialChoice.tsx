import { useTrackPage } from '@/analytics';
import { useGetBRVCredits, useGetBRVInfo, useGetBrvChoiceUser } from '@/api/game/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { LazyLoading, rgba } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { creditsLeft } from '../../shared/creditsLeft';
import { ChoiceView } from './ChoiceView';
import { choiceOf, LAST_CHOICE_DAY } from './choiceDays';

/** Another phone may have chosen, or spent something. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

/** A match day's choice; the latest, unless another day is asked for. */
export function ManagerialChoice({ navigation, route }: AppScreenProps<'ManagerialChoice'>) {
  useTrackPage('/managerial-choice');
  const today = useAppSelector(({ matches }) => matches.currentDay?.day);
  const day = route.params?.day ?? (today && Math.min(today, LAST_CHOICE_DAY));
  const [choices, choicesStatus, rereadChoices] = useGetBrvChoiceUser(fresh);
  const [info, infoStatus, rereadInfo] = useGetBRVInfo();
  const [credits, creditsStatus, rereadCredits] = useGetBRVCredits(fresh);

  const isReady = choices !== undefined && info !== undefined && credits !== undefined && day !== undefined;
  const hasFailed = [choicesStatus, infoStatus, creditsStatus].includes('rejected' as typeof infoStatus);
  const choice = choiceOf(choices, day);
  return (
    <MainLayout
      navigation={navigation}
      withoutBottomSafeArea
      backgroundImage={choice?.choice_data.img ?? assets.background.deal}
      bgGradient={[rgba('black', 0.5), 'black', 'black']}
      gradientLocations={[0, 0.5, 1]}
    >
      {hasFailed && !isReady ? (
        <LoadFailure onRetry={() => Promise.all([rereadChoices(), rereadInfo(), rereadCredits()])} />
      ) : (
        <LazyLoading flex1 loading="circular" ready={isReady}>
          {isReady ? (
            <ChoiceView key={day} day={day} choice={choice} creditsLeft={creditsLeft(info, credits)} />
          ) : null}
        </LazyLoading>
      )}
    </MainLayout>
  );
}
