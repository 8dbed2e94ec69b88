/*
 * Checks order and exclusion together: of four experts, the editor and "c" have published, yet
 * only "c" moves to the front.
 */
import type { PublicStrategy } from '@/api/main/strategies';
import { settings } from '@/settings';
import { creatorsToImportFrom } from './creatorsToImportFrom';

test('creators with a strategy come first, before them the one asked for; the house accounts stay out', () => {
  const { editor } = settings.houseCreatorIds;
  const experts = ['a', editor, 'b', 'c'].map((expert_id) => ({ expert_id, name: expert_id }));
  const published = [editor, 'c'].map((creator_id) => ({
    ...({ strategy_id: creator_id, user_id: creator_id, season: 's_25_26' } as PublicStrategy),
    app_user: { creator_id, username: '', profile_image: null },
  }));
  // Asking for "b" puts it before "c". Asking for the editor gives the same order as asking for
  // nobody.
  const order = (wanted?: string) =>
    creatorsToImportFrom(experts, published, wanted).map(({ expert_id }) => expert_id);
  expect(order()).toEqual(['c', 'a', 'b']);
  expect(order('b')).toEqual(['b', 'c', 'a']);
  expect(order(editor)).toEqual(['c', 'a', 'b']);
});
