/*
 * Gathers the general pictures into one record, from a listed set of names and the scenes of the
 * neighbouring modules.
 */
import type { Drawings } from '../drawing';
import { tokens } from '../tokens';
import { managerAtNight, quietStands } from './backgroundPages';
import { emptyPages } from './generalEmpty';
import { guides } from './generalGuides';
import { changingRoom, dataRoom, decision, market, renewals, structures } from './generalHeaders';
import { placeholders } from './generalPlaceholders';
import { gameTiles } from './generalTiles';
import { onboardingSlides } from './onboarding';
import { pitches } from './pitches';

/**
 * Some names here, such as draft, friends, matches and support, also occur among the empty pages,
 * whose drawings take their place below.
 */
const others = tokens(
  `asta background_unpacking badge card coming_soon creators dark_stadium draft friends jerseys locker_header
  matches medal_frame money pitch_3_vertical pitch_prosp3 pitch_prosp4 playerEmpty profilo ranking
  ranking_button ranking_header ranking_image season serie_a stagione strategia strategy support
  target_example transfers_header tutorial user_thumbnail`,
  '#0B6E4F',
  'webp',
);

/**
 * Order matters: for a repeated key the later entry wins, so the listed names come first and the
 * single entries last. The ranking image is a path to another picture, not a drawing.
 */
export const general: Drawings = {
  ...others,
  ...emptyPages,
  ...gameTiles,
  ...guides,
  ...onboardingSlides,
  ...pitches,
  ...placeholders,
  banner_brv: managerAtNight,
  card_results_background: quietStands,
  datacenter_header: dataRoom,
  ranking_image: 'general/ranking_header',
  renewals_bg: renewals,
  spogliatoio: changingRoom,
  structures_header: structures,
  transfer: market,
  transfer_confirm: decision,
};
