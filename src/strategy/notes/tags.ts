/** Note tags that the person has switched on (true) or off. */
export type TagChoice = Readonly<Record<string, boolean>>;

/** The notes with the choice laid over them. */
export function withTags(notes: readonly string[] | null | undefined, tags: TagChoice): string[] {
  const kept = (notes ?? []).filter((note) => tags[note] !== false);
  return [...kept, ...Object.keys(tags).filter((tag) => tags[tag] && !kept.includes(tag))];
}
