/** Begins the note that carries a player's comment among the tags of his table row. It is never saved. */
export const COMMENT_MARK = 'comment$$';

/** The tags alone, as they are saved. */
export function withoutComment(notes: readonly string[]): string[] {
  const place = notes.findIndex((note) => note.includes(COMMENT_MARK));
  return notes.filter((_, index) => index !== place);
}
