/*
 * Finds out which match day to show, gathers what its page needs and hands that to ChoiceView. The
 * day comes first, because the choice is looked up by it and the background picture comes from the
 * choice. Loaded takes the four loads in a fixed order and gives their values to its child in the
 * same order, so the two lists must change together.
 */
import { useTrackPage } from '@/analytics';
import { useGetBRVCredits, useGetBRVInfo, useGetBrvChoiceUser } from '@/api/game/hooks';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { rgba } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { creditsLeft } from '../../shared/creditsLeft';
import { useCurrentDay } from '../../shared/useCurrentDay';
import { ChoiceView } from './ChoiceView';
import { choiceOf, LAST_CHOICE_DAY } from './choiceDays';

/** Another phone may have chosen, or spent something. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

/** A match day's choice; the latest, unless another day is asked for. */
export function ManagerialChoice({ navigation, route }: AppScreenProps<'ManagerialChoice'>) {
  useTrackPage('/managerial-choice');
  const [today, ...dayLoad] = useCurrentDay();
  // A day from the route wins and is taken as it is. Otherwise day 40 of the game gives 38, the
  // last day with a choice, and an unknown day stays undefined.
  const day = route.params?.day ?? (today && Math.min(today.day, LAST_CHOICE_DAY));
  const choicesLoad = useGetBrvChoiceUser(fresh);
  const choice = choiceOf(choicesLoad[0], day);
  // The derived day replaces the loaded value, while the rest of that load is passed on unchanged.
  // ChoiceView is keyed by the day, so another day mounts it anew and no state of the former day
  // stays behind.
  return (
    <MainLayout
      navigation={navigation}
      withoutBottomSafeArea
      backgroundImage={choice?.choice_data.img ?? assets.background.deal}
      bgGradient={[rgba('black', 0.5), 'black', 'black']}
      gradientLocations={[0, 0.5, 1]}
    >
      <Loaded of={[[day, ...dayLoad], useGetBRVInfo(), useGetBRVCredits(fresh), choicesLoad]} flex1>
        {(shownDay, info, credits) => (
          <ChoiceView
            key={shownDay}
            day={shownDay}
            choice={choice}
            creditsLeft={creditsLeft(info, credits)}
          />
        )}
      </Loaded>
    </MainLayout>
  );
}
