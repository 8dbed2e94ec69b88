import type { NamedColor } from '@/components/MD';
import type { Strategy } from '@/store/records/strategies';

export type CustomTiers = NonNullable<Strategy['custom_fasce']>;

/** New names by tier; null where a tier loses the one that it had. */
export type TierChanges = Readonly<Record<number, { name: string } | null>>;

export function withTierChanges(names: CustomTiers | null | undefined, changes: TierChanges): CustomTiers {
  const changed: Record<string, CustomTiers[string] | null> = { ...names, ...changes };
  return Object.fromEntries(
    Object.entries(changed).flatMap(([fascia, tier]) => (tier ? [[fascia, tier]] : [])),
  );
}

/** Lower tiers are built in; people may give them other names, but not remove them. */
export const FIRST_OWN_TIER = 6;

interface TierNames {
  short: string;
  /** After a label such as a role's code. */
  prefixed: (prefix: string) => string;
  plain: string;
}

const after = (name: string) => (prefix: string) => `${prefix} ${name}`;

const builtInNames: readonly TierNames[] = [
  { short: '-', prefixed: (prefix) => `Lista ${prefix}`, plain: 'Altri' },
  { short: 'Top', prefixed: after('Top'), plain: 'Giocatori Top' },
  { short: 'Semi-Top', prefixed: after('Semi-Top'), plain: 'Giocatori Semi-Top' },
  { short: 'Terza', prefixed: after('Terza Fascia'), plain: 'Terza Fascia' },
  { short: 'Quarta', prefixed: after('Quarta Fascia'), plain: 'Quarta Fascia' },
  { short: 'Scomm.', prefixed: after('Scommesse'), plain: 'Scommesse' },
  { short: 'Riserve', prefixed: (prefix) => ` Riserve di ${prefix} Top`, plain: 'Riserve dei Top' },
];

/** A tier given as text, such as a key of `custom_fasce`, has no built-in name. */
export function getFasciaName(
  fascia: number | string,
  short: boolean,
  prefix?: string,
  custom_fasce?: CustomTiers | null,
): string | undefined {
  const custom = custom_fasce?.[fascia];
  if (custom?.name?.trim()) return prefix ? `${prefix} ${custom.name}` : custom.name;

  const builtIn = typeof fascia === 'number' ? builtInNames[fascia] : undefined;
  if (short) return builtIn?.short;
  return prefix ? builtIn?.prefixed(prefix) : builtIn?.plain;
}

const colors: readonly NamedColor[] = ['dark', 'error', 'warning', 'success', 'info', 'secondary'];

export function getFasciaColor(fascia: number | string | null | undefined): NamedColor {
  return colors[Number.parseInt(String(fascia), 10)] ?? 'wisdom';
}
