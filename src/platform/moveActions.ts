/** Moves something by so many places: one up or one down. */
type Move = (places: -1 | 1) => void;

interface ActionEvent {
  nativeEvent: { actionName: string };
}

/** Properties for what people drag to another place, for those who use a screen reader or keys instead. */
export const moveActions = (move: Move): object => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: ActionEvent) =>
    move(nativeEvent.actionName === 'increment' ? -1 : 1),
});

/** Properties for the part of it that a finger takes hold of. */
export const dragHandle: object = {};
