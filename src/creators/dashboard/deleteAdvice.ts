import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import type { MainArgument } from '@/api/main/methodsMap';
import { store } from '@/store/store';

const { deleteAdviceRequest, getAdviceRequests } = generalApi.endpoints;

/** Rejects when the request is still there. */
export async function deleteAdvice(id: string, list: MainArgument<'getAdviceRequests'>): Promise<void> {
  const request = store.dispatch(deleteAdviceRequest.initiate({ ...list, id }, { track: false }));
  await request.unwrap().catch(async (error) => {
    // The reply may have been lost, or another phone was faster.
    const requests = await readAgain(getAdviceRequests, list);
    if (requests.some((other) => other.id === id)) throw error;
  });
}
