/** What a finger needs, in px. */
const FINGER = 44;

/** Properties that let presses around a control reach it where it is drawn smaller than a finger needs. In px. */
export function touchRoom(height: number, width = FINGER): object {
  const above = Math.max(0, (FINGER - height) / 2);
  const beside = Math.max(0, (FINGER - width) / 2);
  return { hitSlop: { top: above, bottom: above, left: beside, right: beside } };
}

/** For one of several that stand side by side: room at its sides would take the neighbours' presses. */
export const touchRoomInRow = (height: number): object => touchRoom(height);
