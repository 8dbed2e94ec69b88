/*
 * Holds the introduction as data, in the order in which the pages appear. `BRVOnboardingPage`
 * takes the number of steps and the place of the team's page from the length of the list, so a new
 * entry needs no change there. Steps and titles are keys, translated when drawn; the texts are
 * translated once, when the module loads.
 */
import type { ComponentProps } from 'react';
import { assets } from '@/assets';
import { type ImageProps, Typography } from '@/components/MD';
import { type RichText, type TextKey, translation } from '@/i18n';

/**
 * `step` is also the page's React key, so no two entries may share one. The title may repeat it,
 * as on the ranking page.
 */
export interface IntroductionPage {
  /** Names the page among the steps. */
  step: TextKey;
  title: TextKey;
  /**
   * Already translated, unlike the step and the title.
   */
  text: string;
  /**
   * Elements by tag name: the first page gives one for `game` and one for `amount`.
   */
  tags: ComponentProps<typeof RichText>['tags'];
  picture: ImageProps['src'];
  /** Fills its box to the edges. */
  isCover?: boolean;
  hasShadow?: boolean;
}

const { general } = assets;
/**
 * One element serves every tag, which works because React elements are never changed once made.
 */
const marked = <Typography variant="h6" color="contrast" />;

/** What awaits a new manager. */
export const introductionPages: readonly IntroductionPage[] = [
  {
    step: 'start_label',
    title: 'welcome_asta_cap_title',
    text: translation.t('your_adventure_begins', { gameName: 'Brivolo Manager', startAmount: '500' }),
    tags: { game: marked, amount: marked },
    picture: general.brv_onboarding_1,
  },
  {
    step: 'ranking_title',
    title: 'ranking_title',
    text: translation.t('progress_in_ranking', { numManagers: 3 }),
    tags: { count: marked },
    picture: general.brv_onboarding_2,
    hasShadow: true,
  },
  {
    step: 'medals_title',
    title: 'creators_medals_message',
    text: translation.t('daily_creator_challenge'),
    tags: { boss: marked },
    picture: general.brv_onboarding_3,
  },
  {
    step: 'infrastructure_label',
    title: 'build_infrastructure_label',
    text: translation.t('medals_usage'),
    tags: { highlight: marked },
    picture: general.brv_onboarding_4,
    isCover: true,
  },
  {
    step: 'contracts_label',
    title: 'renew_contracts_label',
    text: translation.t('renew_contracts'),
    tags: { highlight: marked },
    picture: general.brv_onboarding_5,
  },
];
