import { useEffect } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { useGetStrategies } from '@/api/main/hooks';
import { requestReview } from '@/platform/storeReview';
import { setReviewTime } from '@/store/slices/persisted';
import { store } from '@/store/store';

const STRATEGIES_BEFORE = 2;
const PAUSE = 10 * 24 * 60 * 60 * 1000;

/** Asks whoever has built a few strategies to review the app, at most every ten days. */
export function useReviewRequest() {
  const [strategies] = useGetStrategies();
  useEffect(() => {
    if (strategies && strategies.length > STRATEGIES_BEFORE) askForReview();
  }, [strategies]);
}

async function askForReview() {
  const { reviewTime } = store.getState().persisted;
  if (reviewTime && Date.now() - reviewTime <= PAUSE) return;
  trackEvent(mixpanel_events.review_request);
  try {
    await requestReview();
    store.dispatch(setReviewTime(Date.now()));
  } catch (failure) {
    const { message, code } = failure as { message?: string; code?: string };
    trackEvent(mixpanel_events.review_error, { error: message, code });
  }
}
