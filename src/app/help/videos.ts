/*
 * Pairs the video ids from the settings with translated titles and descriptions, and opens a
 * chosen video on the player's page. An id and its texts are tied together by place number alone,
 * so the order in the settings matters. The texts are translated once, when the module loads, and
 * a later change of language doesn't reach them.
 */
import type { NavigationProp } from '@react-navigation/native';
import { type TextKey, translation } from '@/i18n';
import type { AppScreens } from '@/navigation';
import { settings } from '@/settings';

export interface Video {
  /** The video's id, as the player takes it. */
  url: string;
  title: string;
  description: string;
}

/**
 * A place beyond the end of the settings' list gives an empty `url` instead of undefined: with
 * five ids, place 7 has none.
 */
const video = (place: number, title: TextKey, description: TextKey): Video => ({
  url: settings.tutorialVideoIds[place] ?? '',
  title: translation.t(title),
  description: translation.t(description),
});

/**
 * Other modules pick entries by index, so a new one belongs at the end. Titles don't identify a
 * video: places 1 and 6 share their texts, as do 2 and 7. `as const` fixes the length, so
 * `videos[3]` is typed as present.
 */
export const videos = [
  video(0, 'tutorial_title_brivolo_news', 'tutorial_description_brivolo_news'),
  video(1, 'tutorial_title_auction_management_general', 'tutorial_description_auction_general'),
  video(2, 'tutorial_title_auction_admin', 'tutorial_description_auction_admin'),
  video(3, 'tutorial_strategy_preparation', 'tutorial_description_strategy_preparation'),
  video(4, 'tutorial_pre_auction_simulation', 'tutorial_description_pre_auction'),
  video(5, 'tutorial_pre_auction_advanced_tools', 'tutorial_description_pre_auction_advanced_tools'),
  video(6, 'tutorial_title_auction_management_general', 'tutorial_description_auction_general'),
  video(7, 'tutorial_title_auction_admin', 'tutorial_description_auction_admin'),
  video(8, 'tutorial_title_import_team_season', 'tutorial_description_import_team_season'),
  video(9, 'tutorial_ask_advice_creators', 'tutorial_description_ask_advice_creators'),
  video(10, 'tutorial_title_listone_ranking', 'tutorial_description_listone_ranking'),
  video(11, 'playability_index', 'tutorial_description_playability_indices'),
] as const;

/** `from` names the calling page on the player's back control. */
export function navigateToTutorial(
  navigate: NavigationProp<AppScreens>['navigate'],
  from: string,
  { title, url }: Pick<Video, 'title' | 'url'>,
) {
  navigate('Video Tutorial', { from, title, url });
}
