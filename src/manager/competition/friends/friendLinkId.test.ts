/*
 * Checks against the app's storage that an id is repeated for the same person and replaced for the
 * next one.
 */
import { friendLinkId } from './friendLinkId';

test('each person on a phone has a link of his own, the same at every visit', async () => {
  const first = await friendLinkId('ornella');
  expect(await friendLinkId('ornella')).toBe(first);
  const second = await friendLinkId('tullio');
  expect(second).not.toBe(first);
  expect(await friendLinkId('tullio')).toBe(second);
});
