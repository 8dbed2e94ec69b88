/** Properties for the outermost box of a dialog, so that Enter confirms. Phones have no such key. */
export function dialogRoot(_confirm: (() => void) | undefined): object {
  return {};
}
