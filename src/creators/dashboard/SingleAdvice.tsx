import { assets } from '@/assets';
import { Icon, ProfileIcon, rgba, Typography, theme, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { timeAgo } from '@/i18n/timeAgo';
import type { AdviceEntry } from '../rules/adviceRecords';
import { mayDelete } from '../rules/mayDelete';

interface SingleAdviceProps {
  adviceRequest: AdviceEntry;
  onClick: (adviceRequest: AdviceEntry) => void;
  onDeleteClicked: (adviceRequest: AdviceEntry) => void;
  /** The list is of what the person has asked himself. */
  myRequests: boolean;
  /** The person's own, if he is a creator. */
  creator_id?: string | null;
  now: number;
}

/** In every language, like the audiences. */
const ANONYMOUS = 'ANONIMO';
const audiences = { public: '(Pubblica)', live: '(Live)', premium: '(Premium)' };

const kinds = {
  ballottaggio: 'advice_ballot_label',
  scambio: 'advice_exchange_label',
  formazione: 'lineup_label',
} as const satisfies Record<string, TextKey>;

/** A request in a list: whose it is, of which kind, how old, and whether it is answered. */
export function SingleAdvice({
  adviceRequest,
  onClick,
  onDeleteClicked,
  myRequests,
  creator_id,
  now,
}: SingleAdviceProps) {
  const { app_user, request_type, advice_type, created_at, response } = adviceRequest;
  const { success, background } = theme.palette;
  const username = app_user.username || ANONYMOUS;
  return (
    <View
      direction="row"
      alignItems="center"
      fullWidth
      borderRadius={3}
      backgroundColor={response ? rgba(success.main, 0.2) : background.secondary}
      border={`solid 3px ${response ? success.main : 'transparent'}`}
    >
      <View
        clickable
        onClick={() => onClick(adviceRequest)}
        role="button"
        direction="row"
        alignItems="center"
        spacing={1.5}
        p={1.5}
        flex={1}
        testID="advice-entry"
      >
        <ProfileIcon name={app_user.username} image={app_user.profile_image} />
        <View flex={1}>
          <Typography variant="h6" maxLines={2}>
            {translation.t('advice_request_label', { username, requestType: audiences[request_type] })}
          </Typography>
          <Typography color="textSecondary" weight={400}>
            {timeAgo(created_at, now)}
          </Typography>
        </View>
        <View
          centerCenter
          p={0.75}
          borderRadius={2}
          backgroundColor={rgba('white', 0.2)}
          role="img"
          aria-label={translation.t(kinds[advice_type])}
        >
          <Icon src={assets.icons.colored[advice_type]} fontSize={24} resizeMode="contain" />
        </View>
      </View>
      {mayDelete(adviceRequest, myRequests, creator_id) ? (
        <View
          clickable="highlight"
          onClick={() => onDeleteClicked(adviceRequest)}
          role="button"
          aria-label={translation.t('remove_advice_label')}
          centerCenter
          borderRadius={100}
          style={styles.bin}
          testID="advice-delete"
        >
          <Icon src={assets.icons.light.bin} fontSize={16} resizeMode="contain" />
        </View>
      ) : null}
    </View>
  );
}

const styles = { bin: { width: 44, height: 44 } };
