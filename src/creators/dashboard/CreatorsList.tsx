import { Button, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AdviceRequest, Expert } from '@/store/records/creators';
import { creatorsToAsk } from '../rules/creatorsToAsk';
import { isExpertLive } from '../rules/isExpertLive';
import { cardButton, YoutuberRadio } from './YoutuberRadio';

interface CreatorsListProps {
  experts: readonly Expert[];
  onClick: (creator: Expert | null, request_type: AdviceRequest['request_type']) => void;
  /** When the person last asked each creator during a live, in ms, by `expert_id`. */
  lastRequests: Readonly<Record<string, number>>;
  canMakePublicRequest: boolean;
  now: number;
}

/** All creators together, then one by one: whoever is live comes first. */
export function CreatorsList({
  experts,
  onClick,
  lastRequests,
  canMakePublicRequest,
  now,
}: CreatorsListProps) {
  const { t } = translation;
  return (
    // Reaches the page's edges.
    <View mx={-2}>
      <View direction="row" scrollable>
        <View direction="row" divider spacing={1.5} px={2}>
          <YoutuberRadio headerTitle={t('all_creators_title')} testID="ask-everybody">
            <Button
              {...cardButton}
              color="info"
              disabled={!canMakePublicRequest}
              onClick={() => onClick(null, 'public')}
              testID="ask-everybody-btn"
            >
              {t('advise_all_label')}
            </Button>
          </YoutuberRadio>
          <View direction="row" spacing={1.5}>
            {creatorsToAsk(experts, now).map((creator) => (
              <YoutuberRadio
                key={creator.expert_id}
                headerTitle={creator.name}
                image={creator.profile_image}
                lastUpdate={creator.last_update}
                isLive={isExpertLive(creator, now)}
                showLive
                buttonLiveOnClick={() => onClick(creator, 'live')}
                lastRequest={lastRequests[creator.expert_id]}
                testID={`ask-${creator.codes?.[0] ?? creator.expert_id}`}
              >
                <Button {...cardButton} color="info" onClick={() => onClick(creator, 'premium')}>
                  {t('private_advice_btn')}
                </Button>
              </YoutuberRadio>
            ))}
          </View>
        </View>
      </View>
    </View>
  );
}
