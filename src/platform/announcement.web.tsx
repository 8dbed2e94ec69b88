/** Unseen: screen readers say the text whenever it changes, if the element was there before. */
export const Announcement = ({ text }: { text: string }) => (
  <div aria-live="polite" style={unseen}>
    {text}
  </div>
);

/** Browsers read out the shown text itself, by its role. */
export const Notice = (_notice: { text: string }) => null;

const unseen = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
} as const;
