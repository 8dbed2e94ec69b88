import { Typography, theme, View, ViewHeader } from '@/components/MD';
import appConfig from '@/config';
import { RichText, translation } from '@/i18n';
import { useAppDispatch } from '@/store/hooks';
import type { AdviceRequest, Expert } from '@/store/records/creators';
import { showCreateAdviceDialog } from '@/store/slices/appGeneral';
import { lastLiveRequests } from '../rules/creatorsToAsk';
import { CreatorsList } from './CreatorsList';

interface AskCreatorsProps {
  experts: readonly Expert[];
  requests: readonly AdviceRequest[];
  day: number;
  /** The user's id. */
  user_id: string;
  now: number;
}

/** Whom the person can ask. */
export function AskCreators({ experts, requests, day, user_id, now }: AskCreatorsProps) {
  const dispatch = useAppDispatch();
  return (
    <View spacing={1}>
      <Typography color="textSecondary">
        <RichText text={translation.t('advice_info_text')} tags={emphasis} />
      </Typography>
      <ViewHeader icon="help" iconType="icon" title={translation.t('advice_title')} />
      <CreatorsList
        experts={experts}
        lastRequests={lastLiveRequests(requests)}
        // One for each match day, whose requests these are.
        canMakePublicRequest={!requests.some(isPublicThisSeason)}
        onClick={(creator, request_type) =>
          dispatch(showCreateAdviceDialog({ day, user_id, creator, request_type }))
        }
        now={now}
      />
    </View>
  );
}

const isPublicThisSeason = ({ request_type, season }: AdviceRequest) =>
  request_type === 'public' && season === appConfig.season;

const emphasis = {
  strong: <Typography variant="inherit" weight="700" />,
  highlight: <Typography variant="inherit" weight="700" color={theme.palette.contrast.main} />,
  clickable: <Typography variant="inherit" underline />,
};
