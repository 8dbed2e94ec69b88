import type { Picture } from './types';

/** The picture that data asks for by name, as in `pictureAt(teams.loghi, club)`; none when the group lacks it. */
export function pictureAt(
  group: Readonly<Record<string, Picture>>,
  key: string | undefined,
): Picture | undefined {
  return key !== undefined && Object.hasOwn(group, key) ? group[key] : undefined;
}
