import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { translation } from '@/i18n';
import type { AdviceRequest } from '@/store/records/creators';
import { store } from '@/store/store';
import { sampleRequest } from '../rules/sampleAdvice';
import { deleteAdvice } from './deleteAdvice';

const list = { day: 24, user_id: 'asker', mine: true };

/** What the service has once it has replied to the deletion. */
function after(deletion: Answer, requests: AdviceRequest[]) {
  serve(({ path }) => {
    if (path.endsWith('advice-request/delete')) return deletion;
    return [200, path.endsWith('advice-requests') ? requests : []];
  });
  return deleteAdvice('1-id', list);
}

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(async () => {
  resetQueryCaches(store.dispatch);
  await new Promise(requestAnimationFrame);
});

test('a request that is gone counts as deleted, whatever the reply', async () => {
  await expect(after([404, {}], [sampleRequest('2')])).resolves.toBeUndefined();
});

test('the person reads why a request stays', async () => {
  await expect(after([403, {}], [sampleRequest('1')])).rejects.toMatchObject({ status: 403 });
  await expect(after([409, {}], [sampleRequest('1', { num_risposte: '1' })])).rejects.toThrow(
    translation.t('advice_answered_meanwhile_text'),
  );
});
