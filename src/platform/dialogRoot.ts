/** Properties for the outermost box of a window: a press in it is none on what the window belongs to. */
export const windowRoot: object = {};

/** The same for a dialog, which Enter confirms. Phones have no such key. */
export function dialogRoot(_confirm: (() => void) | undefined): object {
  return {};
}
