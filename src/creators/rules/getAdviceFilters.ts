import type { FilterDescriptor } from '@/components/MD';
import { translation } from '@/i18n';
import { allOrSome } from '@/players/ranking/getFilters';
import type { AdviceRequest, AdviceResponse } from '@/store/records/creators';
import type { AdviceFilter } from './adviceRecords';
import { isAnswered } from './isAnswered';

/** The controls that edit the filter; who may be asked in more than one way also chooses the way. */
export function getAdviceFilters(
  isCreator: boolean,
  filter: AdviceFilter,
  setFilter: (filter: AdviceFilter) => void,
  requests: readonly AdviceRequest[],
  myResponses: readonly AdviceResponse[],
  uid: string,
): FilterDescriptor[] {
  const { t } = translation;
  const mineToAnswer = openCounts(requests, myResponses, uid);
  const audience: FilterDescriptor = {
    type: 'toggle',
    id: 'premium',
    exclusive: true,
    toggles: [
      { value: 'premium', label: t('subscribers_label') },
      { value: 'live', label: t('live_label') },
      { value: 'public', label: t('public_label') },
    ],
    badges: mineToAnswer,
    onChange: (_event, chosen) => {
      if (chosen === filter.premium) return;
      const premium = chosen as AdviceFilter['premium'];
      setFilter({ premium, adviceType: ['tutti'], adviceState: 'pending' });
    },
  };
  return [
    ...(isCreator ? [audience] : []),
    {
      type: 'toggle',
      id: 'adviceType',
      toggles: [
        { value: 'tutti', label: t('all_label') },
        { value: 'ballottaggio', label: t('advice_ballot_label') },
        { value: 'scambio', label: t('exchange_title') },
        { value: 'formazione', label: t('lineups_label') },
      ],
      onChange: (_event: unknown, chosen: readonly string[]) => {
        const types = chosen as AdviceFilter['adviceType'];
        setFilter({ ...filter, adviceType: allOrSome('tutti', filter.adviceType, types) });
      },
    },
    {
      type: 'toggle',
      id: 'adviceState',
      exclusive: true,
      toggles: [
        { value: 'pending', label: t('to_answer_label') },
        { value: 'complete', label: t('answered_label') },
      ],
      onChange: (_event, chosen) =>
        setFilter({ ...filter, adviceState: chosen as AdviceFilter['adviceState'] }),
    },
  ];
}

/** How many requests of each audience wait for an answer. */
function openCounts(
  requests: readonly AdviceRequest[],
  myResponses: readonly AdviceResponse[],
  uid: string,
): Record<AdviceFilter['premium'], number> {
  const answered = new Set(myResponses.map(({ advice_id }) => advice_id));
  const counts = { premium: 0, live: 0, public: 0 };
  for (const request of requests) {
    const isOpen = !answered.has(request.advice_id) && !isAnswered(request);
    if (isOpen && request.request_user_id !== uid) counts[request.request_type] += 1;
  }
  return counts;
}
