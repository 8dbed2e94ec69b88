/*
 * Supplies the texts and the order in which roles are shown, for both rule sets. Full names are
 * kept as translation keys and looked up at each call, so they aren't fixed when the module loads.
 */
import { type TextKey, translation } from '@/i18n';
import type { ClassicRole, MantraRole, RuleSet } from '@/store/records/players';
import { mantraRoles, rolesMapFlat } from './roles';

const mantraCodes: readonly MantraRole[] = Object.values(mantraRoles).flat();

/** In the order in which a strategy shows its roles. */
export function getRolesMap(strategy_type: RuleSet | undefined): readonly (ClassicRole | MantraRole)[] {
  // An undefined strategy type falls back to the classic roles.
  return strategy_type === 'mantra' ? mantraCodes : rolesMapFlat;
}

/**
 * Keyed by the classic codes. `C` and `A` are mantra codes as well and get a label; others such as
 * `Dc` give undefined.
 */
const shortLabels: Readonly<Record<string, string>> = { P: 'Por', D: 'Dif', C: 'Cen', A: 'Att' };

export const getShortFromRole = (role: string): string | undefined => shortLabels[role];

interface RoleKeys {
  singular: TextKey;
  plural: TextKey;
}

const goalkeeper: RoleKeys = { singular: 'goalkeeper_lowC_label', plural: 'goalkeepers_lowC_label' };

/**
 * One table serves both rule sets, so `C` and `A` read the same in each. The `Record` type makes a
 * role without an entry a type error.
 */
const roleKeys: Record<ClassicRole | MantraRole, RoleKeys> = {
  P: goalkeeper,
  Por: goalkeeper,
  Ds: { singular: 'position_left_defender_lowC', plural: 'position_left_defenders_lowC' },
  Dc: { singular: 'position_center_defender_lowC', plural: 'position_center_defenders_lowC' },
  B: { singular: 'position_wingback_lowC', plural: 'position_wingback_pl_lowC' },
  Dd: { singular: 'position_right_defender_lowC', plural: 'position_right_defenders_lowC' },
  E: { singular: 'position_wide_midfielder_lowC', plural: 'position_wide_midfielders_lowC' },
  M: { singular: 'position_defensive_midfielder_lowC', plural: 'position_defensive_midfielders_lowC' },
  W: { singular: 'position_winger_lowC', plural: 'position_wingers_lowC' },
  T: { singular: 'position_attacking_midfielder_lowC', plural: 'position_attacking_midfielders_lowC' },
  Pc: { singular: 'position_forward_lowC', plural: 'position_forward_pl_lowC' },
  D: { singular: 'position_defender_lowC', plural: 'position_defenders_lowC' },
  C: { singular: 'position_midfielder_lowC', plural: 'position_midfielders_lowC' },
  A: { singular: 'position_striker_lowC', plural: 'position_striker_pl_lowC' },
};

/**
 * Looks at own keys only: `in` would also accept inherited names such as "toString".
 */
const isRole = (role: string): role is ClassicRole | MantraRole => Object.hasOwn(roleKeys, role);

/** The plural unless `singular`; a role outside both rule sets has no label. */
export function getRoleFromPosition(role: string, capitalise = false, singular = false): string | undefined {
  if (!isRole(role)) return undefined;
  const label = translation.t(roleKeys[role][singular ? 'singular' : 'plural']);
  // Lowers everything after the first letter, so a label of several words gets a single capital.
  return capitalise ? label.charAt(0).toUpperCase() + label.slice(1).toLowerCase() : label;
}
