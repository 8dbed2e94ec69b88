/*
 * Builds complete requests, answers and creators for the tests from a name or two. Whatever is
 * passed as the last argument is spread last, so it replaces a default, even with undefined.
 */
import type { AdviceRequest, AdviceResponse, Expert } from '@/store/records/creators';

/** A public question of "asker" about whom to field. */
export const sampleRequest = (name: string, more: Partial<AdviceRequest> = {}): AdviceRequest => ({
  ...{ id: `${name}-id`, advice_id: name, advice_type: 'ballottaggio', request_type: 'public' },
  ...{ user_id: 'asker', request_user_id: 'asker', day: 24, season: 's_24_25' },
  ...{ created_at: '2025-02-01T10:00:00+01:00', updated_at: '2025-02-01T10:00:00+01:00' },
  app_user: { username: 'Gino', profile_image: null },
  advice_data: { players: ['p1', 'p2'], toSelect: 1 },
  num_risposte: '0',
  ...more,
});

/**
 * The id follows from creator and request, so building the same pair twice gives the same answer
 * id, which the tests for repeated answers rely on.
 */
export const sampleResponse = (
  advice_id: string,
  creator: string,
  more: Partial<AdviceResponse> = {},
): AdviceResponse => ({
  ...{ id: `${creator} to ${advice_id}`, advice_id, season: 's_24_25', day: 24 },
  ...{ user_id: creator, response_user_id: creator, response_data: { players: ['p1'] } },
  ...more,
});

export const sampleExpert = (expert_id: string, more: Partial<Expert> = {}): Expert => ({
  expert_id,
  name: `${expert_id}'s name`,
  ...more,
});
