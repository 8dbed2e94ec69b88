import { assets } from '@/assets';
import type { TextKey } from '@/i18n';

export interface TutorialPage {
  step: TextKey;
  picture: typeof assets.general.tutorial1;
  title: TextKey;
  description: TextKey;
  /** The texts that stand in the description, by the names of their places. */
  highlights: readonly TextKey[];
  /** Gives each word of the highlights a capital initial. */
  capitalized?: boolean;
  /** Lifts the picture from the ground. */
  shadow?: boolean;
}

const { tutorial1, tutorial2, tutorial3 } = assets.general;

export const tutorialPages: readonly TutorialPage[] = [
  {
    step: 'divisions_label',
    picture: tutorial1,
    title: 'new_ranking_label',
    description: 'ranking_intro_message',
    highlights: ['ranking_highlight', 'exclusive_division_highlight'],
  },
  {
    step: 'group_stage',
    picture: tutorial2,
    title: 'how_it_works',
    description: 'division_duration_message',
    highlights: ['match_days_highlight', 'promotion_highlight', 'relegation_highlight'],
    shadow: true,
  },
  {
    step: 'scores_title',
    picture: tutorial3,
    title: 'total_score',
    description: 'ranking_status_message',
    highlights: ['general_highlight', 'friends_highlight', 'creator_highlight'],
    capitalized: true,
  },
];
