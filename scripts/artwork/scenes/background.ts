/*
 * Gathers the backgrounds into one record, from artwork name to drawing. Names without a scene of
 * their own come from a single tokens call, the rest point to scenes composed in the neighbouring
 * modules. The keys often differ from the constants behind them, so renaming a constant leaves the
 * artwork's name alone.
 */
import type { Drawings } from '../drawing';
import { tokens } from '../tokens';
import * as cards from './backgroundCards';
import * as pages from './backgroundPages';
import { divisions, friends, gymLeaders, overall, training } from './generalHeaders';
import { squadTile } from './generalTiles';

const others = tokens(
  `aste backgroundImage2 backgroundImageGreen backgroundVertical background_shade manager manager_2 manager_3
  manager_4 manager_5 manager_7 modalBottomAstaBackground modalBottomAstaBackgroundBottom
  modalBottomAstaBackgroundFull playerInfo playerInfoGreen pokerTable quest_banner quest_bg`,
  '#33279C',
  'webp',
);

/**
 * The spread stands first, so a name listed both above and here takes the scene; manager_6 is
 * missing from the list above because it has one.
 */
export const background: Drawings = {
  ...others,
  aste_background: cards.optimiserCard,
  aution_live_bg: cards.liveAuctions,
  back_amici: friends,
  back_capipalestra: gymLeaders,
  back_classifica_home: cards.standings,
  back_divisioni: divisions,
  back_generale: overall,
  background_card_blue: cards.blueCard,
  background_medal: pages.medalPage,
  background_reward: pages.prizePage,
  background_white: pages.paper,
  card_background: cards.nightCard,
  deal: cards.agreement,
  event_background: cards.eventStage,
  home_bg: pages.homeSky,
  lamina: cards.sheetMetal,
  login_1: pages.signIn,
  login_2: pages.signInForm,
  manager_6: squadTile,
  player_image: cards.playerGround,
  purpleBackground: pages.violetVeil,
  strategie_background: cards.strategyCard,
  training_bakground: pages.trainingPage,
  training_cover: training,
  trova_fanta_bg: cards.openLeagues,
};
