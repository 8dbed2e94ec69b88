/** In ms. A phone cannot open a page or another dialog while it is still taking one away. */
const DIALOG_LEAVES = 500;

export function afterDialog(open: () => void) {
  setTimeout(open, DIALOG_LEAVES);
}
