import { resetQueryCaches } from '@/api/resetQueryCaches';
import { dropWaitingEdits, saveWaitingEdits } from '@/api/savedEdits';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { saveRoles } from './chosenRoles';

const frame = () => new Promise(requestAnimationFrame);

afterEach(async () => {
  dropWaitingEdits();
  resetQueryCaches(store.dispatch);
  await frame();
});

test('of two quick choices both are sent at once when the app is left, without reading anything before', async () => {
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  const stored = { override_id: 'o', owner_id: 'mine', player_id: 'uno', role: 'D' };
  const reads: Answer[] = [[200, [stored]]];
  const calls = serve(
    ({ path }) => (path.endsWith('update') ? undefined : reads.shift()) ?? new Promise<Answer>(() => {}),
  );
  for (const role of ['C', 'A'] as const) {
    saveRoles('mine', { [`to ${role}`]: role }).catch(() => undefined);
    await frame();
  }
  saveWaitingEdits();
  await frame();
  const sent = calls.filter(({ path }) => path.endsWith('update')).map(({ body }) => JSON.parse(body));
  expect(sent[1]?.overrides).toMatchObject([stored, { role: 'C' }, { role: 'A' }]);
});
