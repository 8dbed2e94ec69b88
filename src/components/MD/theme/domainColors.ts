/*
 * Holds the colour tables for roles, indexes, tiers and clubs, gathered in one exported object.
 * Role tables are written as one value per group and spread over the group's roles, so the roles
 * of a group share a colour. Some tables hold hex texts and others names of palette entries, which
 * must be resolved through a palette before drawing.
 */
import type { NamedColor } from './palette';

/** A table that data may ask for keys it does not hold. */
type Lookup<Key extends string | number, Value> = Readonly<Record<Key, Value>> & {
  /**
   * Lets any string or number be looked up, with undefined in the result type, while the known
   * keys keep the plain value type.
   */
  readonly [key: string | number]: Value | undefined;
};

/**
 * The role type is derived from these literals, so a role added here enters each table built by
 * byRole. It should stand in one group only: listed twice, it would take the value of the later
 * group.
 */
const roleGroups = {
  P: ['P', 'Por'],
  D: ['D', 'Dc', 'B', 'Ds', 'Dd'],
  C: ['C', 'E', 'M'],
  T: ['T', 'W'],
  A: ['A', 'Pc'],
} as const;

type RoleGroup = keyof typeof roleGroups;
type Role = (typeof roleGroups)[RoleGroup][number];

/** Gives every classic and mantra role the value of its group. */
function byRole<Value>(values: Record<RoleGroup, Value>): Lookup<Role, Value> {
  const groups = Object.keys(roleGroups) as RoleGroup[];
  // Group D with '#158e4f' becomes five entries, for D, Dc, B, Ds and Dd. The cast is needed
  // because fromEntries forgets which keys it was given.
  return Object.fromEntries(
    groups.flatMap((group) => roleGroups[group].map((role) => [role, values[group]])),
  ) as Lookup<Role, Value>;
}

const roles = byRole({ P: '#d08617', D: '#158e4f', C: '#2b90e8', T: '#5c2be8', A: '#a12d25' });

interface IndexColors {
  color1: string;
  color2: string;
}

const indici: Lookup<0 | 1 | 2 | 3 | 4 | 5, IndexColors> = {
  0: { color1: '#333333', color2: '#42424a' },
  1: { color1: '#FB6767', color2: '#FF5050' },
  2: { color1: '#FB9F15', color2: '#EAA828' },
  3: { color1: '#E7C54E', color2: '#FBC741' },
  4: { color1: '#9FBE47', color2: '#9BA718' },
  5: { color1: '#26D260', color2: '#71CC29' },
};

const fasce: Lookup<0 | 1 | 2 | 3 | 4 | 5 | 6, NamedColor> = {
  0: 'dark',
  1: 'error',
  2: 'warning',
  3: 'success',
  4: 'info',
  5: 'secondary',
  6: 'primary',
};

interface TeamColors {
  mainColor: string;
  secondaryColor: string;
  textColor: string;
}

/**
 * White text is the default; among the clubs below only frosinone, on its yellow, passes its own.
 */
const team = (mainColor: string, secondaryColor: string, textColor = '#FFFFFF'): TeamColors => ({
  mainColor,
  secondaryColor,
  textColor,
});

/**
 * Left without a type annotation so that the club names survive as literal keys for the lookup
 * type below.
 */
const clubs = {
  atalanta: team('#1A73E8', '#000'),
  bologna: team('#0c2884', '#790404'),
  cremonese: team('#c05d5d', '#e33939'),
  empoli: team('#1A73E8', '#1A73E8'),
  fiorentina: team('#5227d0', '#5227d0'),
  inter: team('#0f42ab', '#000'),
  juventus: team('#555', '#000'),
  cagliari: team('#002350', '#AD002A'),
  frosinone: team('#FFDD00', '#006AB3', '#000'),
  lazio: team('#7caff1', '#7caff1'),
  lecce: team('#d1a000', '#a00000'),
  milan: team('#761212', '#000'),
  monza: team('#b32b2b', '#b02e2e'),
  napoli: team('#58a0ff', '#58a0ff'),
  roma: team('#be5e23', '#be3b23'),
  salernitana: team('#824133', '#824133'),
  sampdoria: team('#10296f', '#10296f'),
  sassuolo: team('#1f641f', '#000'),
  genoa: team('#AD1919', '#05232F'),
  spezia: team('#555', '#000'),
  torino: team('#824133', '#824133'),
  udinese: team('#000', '#333'),
  verona: team('#09286b', '#ae963d'),
  venezia: team('#026841', '#FFA325'),
  como: team('#0742C2', '#0742C2'),
  parma: team('#0742C2', '#AE963D'),
  pisa: team('#1852A0', '#000'),
};

/** What the game's own notions are drawn in; a key outside a table has no colour. */
export const domainColors = {
  indici,
  fasce,
  roles: { ...roles, otherRoles: roles.D } as Lookup<Role | 'otherRoles', string>,
  rolesDark: byRole({ P: '#925E10', D: '#0F6337', C: '#1E65A2', T: '#401EA2', A: '#71201A' }),
  gradientRoles: byRole<NamedColor>({ P: 'warning', D: 'success', C: 'info', T: 'wisdom', A: 'error' }),
  /** By the club's name in lower case. */
  teams: clubs as Lookup<keyof typeof clubs, TeamColors>,
};
