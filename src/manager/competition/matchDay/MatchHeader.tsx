/*
 * Shows the home team, the result and the away team in a row, lined up at the bottom. For each
 * side teamOf takes name, badge and points from the match, but prefers the signed-in manager's own
 * info for his name and badge. BRVTeamHeader then draws a medal for a creator and a badge for a
 * manager.
 */
import { StyleSheet } from 'react-native';
import { useGetBRVInfo } from '@/api/game/hooks';
import { PlatformView, Tooltip, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { BRVMatch, LivePoints, OwnedItem } from '@/store/records/game';
import { BRVBadge } from '../../shared/BRVBadge';
import { BRVPoints } from '../../shared/BRVPoints';
import { BRVResultView } from '../../shared/BRVResultView';
import { badgeOf, type TeamBadge } from '../../shared/badgeOf';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { badgePicture, medalPicture } from '../../shared/gamePictures';
import type { MatchDayKind, Side } from '../../shared/matchSides';
import { useIsNarrow } from '../../shared/useIsNarrow';

interface MatchHeaderProps {
  match: BRVMatch;
  type: MatchDayKind;
  /**
   * ManagerMatchView withholds these while the transfer market is open.
   */
  pointsData?: LivePoints;
  /** The home side's. */
  stadium?: OwnedItem['item'];
}

/** Who plays against whom, and how it stands. */
export function MatchHeader({ match, type, pointsData, stadium }: MatchHeaderProps) {
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  // Only the data is taken. As long as there is none, the match's copy of the manager's name and
  // items serves instead, so the header need not wait.
  const [own] = useGetBRVInfo();
  const isNarrow = useIsNarrow();

  function teamOf(side: Side) {
    // The side makes the key: 'home' reads team_home_info. The info may be missing, in which case
    // the name becomes an empty text.
    const team = match[`team_${side}_info`];
    const isOwn = team?.user_id === user_id;
    // The points come from the match for both sides, as the value of the first brv_points entry. A
    // creator can only stand on the home side; away is drawn as a manager even in a match of type
    // 'creator'.
    return (
      <BRVTeamHeader
        username={(isOwn && own?.username) || team?.username || ''}
        badge={badgeOf(isOwn && own ? own.items : team?.userItems)}
        points={team?.brv_points?.[0]?.value}
        isCreator={side === 'home' && match.type === 'creator'}
        creator={match.creator_id}
      />
    );
  }
  return (
    <PlatformView style={[styles.row, isNarrow && styles.lower]}>
      {teamOf('home')}
      <PlatformView style={styles.result}>
        <BRVResultView match={match} pointsData={pointsData} type={type} stadium={stadium} vertical />
      </PlatformView>
      {teamOf('away')}
    </PlatformView>
  );
}

interface BRVTeamHeaderProps {
  username: string;
  badge?: TeamBadge;
  /** In the ranking. */
  points?: number;
  isCreator: boolean;
  /** His `expert_id`; nothing as long as he is not drawn. */
  creator?: string | null;
}

function BRVTeamHeader({ username, badge, points, isCreator, creator }: BRVTeamHeaderProps) {
  const isNarrow = useIsNarrow();
  // An empty name counts as unknown for a creator only, who then gets the translated title in its
  // place.
  const isUnknown = isCreator && !username;
  return (
    <PlatformView style={styles.team}>
      <PlatformView style={styles.badge}>
        {isCreator ? (
          <CreatorBadge
            height={isNarrow ? 75 : 85}
            absolute={false}
            shadow={false}
            src={medalPicture(creator)}
          />
        ) : (
          <BRVBadge aura size={isNarrow ? 70 : 80} url={badgePicture(badge)} level={badge?.level} />
        )}
      </PlatformView>
      <Tooltip title={username}>
        <Typography variant={isNarrow ? 'h8' : 'h7'} align="center" capitalize={isUnknown} noWrap>
          {isUnknown ? translation.t('creator_title') : username}
        </Typography>
      </Tooltip>
      <BRVPoints points={points} size="small" />
    </PlatformView>
  );
}

/**
 * Both teams share the remaining width evenly. The minWidth of 0 lets a team shrink below the
 * width of its name, so that noWrap can cut it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 4,
    paddingHorizontal: 8,
  },
  /** Where a ground's name takes two lines, its town would stand in the picture's stands. */
  lower: { paddingTop: 8 },
  /** A ground with a long name leaves room for those of the managers. */
  result: { maxWidth: '40%' },
  team: { flex: 1, minWidth: 0, gap: 4 },
  badge: { alignItems: 'center' },
});
