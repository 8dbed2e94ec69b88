import { isRecord, mergeObjects, type StyleRecord } from './mergeObjects';

/** Lays the fragments over one another, leaving out falsy ones and keys without a value. */
export function layFragments(fragments: readonly unknown[]): StyleRecord {
  return mergeObjects(
    ...fragments.map((fragment) => (isRecord(fragment) ? withoutAbsent(fragment) : undefined)),
  );
}

function withoutAbsent(fragment: StyleRecord): StyleRecord {
  return Object.fromEntries(Object.entries(fragment).filter(([, value]) => value !== undefined));
}

/**
 * Lays the fragments whose flag is truthy over `root`, in the order of the flags: of two fragments that
 * set a key, the one flagged later wins. `extra` comes last and may take a value away.
 */
export function buildStyle<Name extends string>(
  styles: { readonly [Fragment in Name]?: object },
  flags: { readonly [Fragment in NoInfer<Name>]?: unknown },
  extra?: object | null,
): StyleRecord {
  const root = 'root' in styles ? styles.root : undefined;
  const flagged = (Object.keys(flags) as Name[]).filter((name) => flags[name]).map((name) => styles[name]);
  return mergeObjects(root, layFragments(flagged), extra);
}
