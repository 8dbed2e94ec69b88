import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { dropWaitingEdits, saveWaitingEdits } from '@/api/unsavedEdits';
import { setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { type ChosenRoles, saveRole, saveRoles } from './chosenRoles';

const frame = () => new Promise(requestAnimationFrame);

afterEach(async () => {
  dropWaitingEdits();
  resetQueryCaches(store.dispatch);
  await frame();
});

test.each<[string, owner_id: string, read: number, choices: ChosenRoles[]]>([
  ['a choice is, although the list is still being read', 'mine', 0, [{ due: 'C' }]],
  ['of two quick ones both are', 'other', 1, [{ due: 'C' }, { tre: 'A' }]],
])('what is sent before somebody signs out: %s', async (_, owner_id, read, roles) => {
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  const stored = { override_id: 'o', owner_id, player_id: 'uno', role: 'D' };
  const reads = Array.from({ length: 1 + read }, (): Answer => [200, [stored]]);
  const calls = serve(
    ({ path }) => (path.endsWith('update') ? undefined : reads.shift()) ?? new Promise<Answer>(() => {}),
  );
  await store.dispatch(generalApi.endpoints.getPlayerOverride.initiate({ owner_id }));
  for (const chosen of roles) {
    for (const [player_id, role] of Object.entries(chosen)) saveRole(owner_id, player_id, role);
    await frame();
  }
  await saveWaitingEdits();
  const sent = calls.filter(({ path }) => path.endsWith('update')).map(({ body }) => JSON.parse(body));
  const chosen = Object.assign({}, ...roles);
  const all = Object.entries(chosen).map(([player_id, role]) => ({ player_id, role }));
  expect(sent.at(-1)?.overrides).toMatchObject([stored, ...all]);
});

test('a saved role is shown, although the reading after it got lost', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  const { getPlayerOverride } = generalApi.endpoints;
  const stored = { override_id: 'o', owner_id: 'lost', player_id: 'uno', role: 'D' };
  let isSaved = false;
  serve(({ path }) => {
    if (path.endsWith('update')) isSaved = true;
    return isSaved && !path.endsWith('update') ? 502 : [200, [stored]];
  });
  const owners = [{ owner_id: 'lost' }, { owner_id: 'lost', lega: 'outside' }];
  const pages = owners.map((owner) => store.dispatch(getPlayerOverride.initiate(owner)));
  await Promise.all(pages);
  expect(await saveRole('lost', 'uno', 'C')).toBe(true);
  await frame();
  for (const owner of owners) {
    expect(getPlayerOverride.select(owner)(store.getState()).data).toEqual([{ ...stored, role: 'C' }]);
  }
  for (const page of pages) page.unsubscribe();
});

test('a choice that the services fail on still waits once a dialog has saved others', async () => {
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  serve(({ path, body }) => {
    if (!path.endsWith('update')) return [200, []];
    return body.includes('uno') ? 502 : [200, {}];
  });
  const isSaved = jest.fn();
  saveRole('failing', 'uno', 'C').then(isSaved);
  await saveRoles('failing', { due: 'A' });
  for (let turns = 0; turns < 20; turns++) await frame();
  expect(isSaved).not.toHaveBeenCalled();
});
