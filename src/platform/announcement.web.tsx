/** Unseen: screen readers say the text whenever it changes, if the element was there before. */
export const Announcement = ({ text }: { text: string }) => (
  <div aria-live="polite" style={unseen}>
    {text}
  </div>
);

const unseen = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
} as const;
