import { Icon, IconButton, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Member } from '../list/boardLeague';

interface ReviewProps {
  member: Member;
  /** The person may take this member out of the league. */
  canRemove: boolean;
  isOrganiser: boolean;
  isOwn: boolean;
  onRemove: () => void;
}

export function ReviewView({ member, canRemove, isOrganiser, isOwn, onRemove }: ReviewProps) {
  const action = translation.t(isOwn ? 'leave_league_label' : 'expel_from_league');
  return (
    <View direction="row" alignItems="center" spacing={1.5} minHeight={44} testID="league-member">
      {canRemove ? (
        <IconButton
          disabled={isOrganiser}
          onClick={onRemove}
          aria-label={`${action}, ${member.team_name}`}
          p={0.5}
          testID="remove-member"
        >
          <Icon name="delete" fontSize={20} />
        </IconButton>
      ) : null}
      <Typography style={shrinking}>{member.team_name}</Typography>
    </View>
  );
}

const shrinking = { flexShrink: 1 };
