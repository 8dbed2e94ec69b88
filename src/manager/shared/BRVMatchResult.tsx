/*
 * Draws the small square tiles of a match day: a match with its opponent, or a slot for
 * challenging a friend. The kind of day decides what a match tile carries: the opponent's name
 * before the match, the score during and after it, and the ranking points once it is over.
 * Everything is seen from the manager's side, which `sideOf` finds from the match and `user_id`,
 * so the same match can look different to its two managers. The opponent, the colour of the score
 * and the change in ranking points all depend on that side.
 */
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Icon, Image, PlatformView, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Expert } from '@/store/records/creators';
import type { BRVMatch, LivePoints } from '@/store/records/game';
import { BackPicture } from './BackPicture';
import { BRVBadge } from './BRVBadge';
import { badgeOf } from './badgeOf';
import { CreatorBadge } from './CreatorBadge';
import { badgePicture, medalPicture } from './gamePictures';
import { goalsOf, type MatchDayKind, otherSide, rankingPoints, sideOf, signed } from './matchSides';

interface BRVMatchResultProps {
  match: BRVMatch;
  type: MatchDayKind;
  user_id?: string;
  /** For a match without a final result. */
  pointsData?: LivePoints;
  /** By `expert_id`. */
  creators?: Readonly<Record<string, Expert | undefined>>;
  /** The day's opponents are known. */
  extracted?: boolean;
  onClick?: () => void;
  testID?: string;
}

const TILE = 65;
const CORNER = 12;
/**
 * The `Record` type demands an entry for each match type, so a new type does not compile until it
 * has a ground here.
 */
const grounds: Record<BRVMatch['type'], typeof assets.general.plaque> = {
  creator: assets.general.plaque,
  friendly: assets.general.plaque_blue,
  ranked: assets.general.plaque_light,
};

/** One match as its manager sees it: against whom, where, and how it stands. */
export function BRVMatchResult(props: BRVMatchResultProps) {
  const { match, type, user_id, creators, extracted = false, onClick, testID } = props;
  // Before the draw a coming match is only a placeholder picture, without press, label or
  // `testID`. Friendlies skip this branch and get the full tile.
  if (type === 'next' && !extracted && match.type !== 'friendly') {
    const { empty_slot, empty_slot_creator } = assets.general;
    return (
      <Image src={match.type === 'creator' ? empty_slot_creator : empty_slot} width={TILE} height={TILE} />
    );
  }

  // The manager's own side is found first and the opponent is read from the other one: for a
  // manager at home that is `team_away_info`.
  const side = sideOf(match, user_id);
  const opponent = match[`team_${otherSide(side)}_info`];
  // A coming friendly can be drawn before the draw, yet it cannot be opened until `extracted` is
  // set. Other kinds of day need nothing but the handler.
  const isOpen = onClick && (type !== 'next' || extracted);
  // Against a creator the tile shows his medal in place of a team badge, and no sign for home or
  // away.
  const isCreator = match.type === 'creator';
  const badge = badgeOf(opponent?.userItems);
  return (
    <View alignItems="center" spacing={1}>
      <Pressable
        disabled={!isOpen}
        onPress={onClick}
        testID={testID}
        {...(isOpen && { role: 'button' })}
        aria-label={opponent?.username ?? undefined}
        style={styles.tile}
      >
        <BackPicture src={grounds[match.type]} borderRadius={CORNER} />
        {isCreator ? null : (
          <PlatformView style={[styles.place, side === 'away' && styles.turned]}>
            <Icon name={side === 'home' ? 'home' : 'flight'} fontSize={13} color="#313131" />
          </PlatformView>
        )}
        {isCreator ? (
          <CreatorBadge
            height={38}
            absolute={false}
            shadow={false}
            src={medalPicture(match.creator_id)}
            level={creators?.[match.creator_id ?? '']?.level}
          />
        ) : (
          <BRVBadge size={38} shadow url={badgePicture(badge, 'thumb')} level={badge?.level} />
        )}
        {type === 'next' ? (
          <PlatformView style={styles.name}>
            <Typography fontSize={11} align="center" noWrap>
              {opponent?.username}
            </Typography>
          </PlatformView>
        ) : null}
        {type === 'live' || type === 'prev' ? <ScorePill {...props} /> : null}
      </Pressable>
      {type === 'prev' ? <RankingPoints match={match} user_id={user_id} /> : null}
    </View>
  );
}

function ScorePill({ match, type, user_id, pointsData }: BRVMatchResultProps) {
  // Live points are passed on for a running day only, so leftover `pointsData` cannot affect the
  // score of a match that is over.
  const { home, away } = goalsOf(match, type === 'live' ? pointsData : undefined);
  // Compared with `undefined` and not by truthiness, since 0 goals are a known result.
  const isKnown = home !== undefined && away !== undefined;
  // At 2 - 1 the lead is 1 for the home manager and -1 for the away manager, while the text keeps
  // the home goals first for both. An unknown score counts as level, which makes the pill grey.
  const lead = isKnown ? (sideOf(match, user_id) === 'home' ? home - away : away - home) : 0;
  const { success, error } = theme.palette;
  // At a lead of 0 this holds the error colour, but both places that use it test for 0 first.
  const color = lead > 0 ? success.focus : error.focus;
  return (
    <PlatformView style={[styles.pill, { backgroundColor: lead === 0 ? '#555555' : color }]}>
      <Typography fontSize={12} weight={700} color={lead === 0 ? 'white' : 'black'} noWrap>
        {isKnown ? `${home} - ${away}` : type === 'live' ? '0 - 0' : '-'}
      </Typography>
    </PlatformView>
  );
}

function RankingPoints({ match, user_id }: Pick<BRVMatchResultProps, 'match' | 'user_id'>) {
  const points = rankingPoints(match, user_id);
  // The figure shown comes from `rankingPoints`, but its colour follows the match's own field for
  // the manager's side. A missing value counts as 0 and leaves the text in its default colour.
  const change = match[`ranking_points_${sideOf(match, user_id)}`] ?? 0;
  return (
    <Typography fontSize={12} weight={600} color={change > 0 ? 'contrast' : change < 0 ? 'error' : undefined}>
      {signed(points)} Pt.
    </Typography>
  );
}

interface FriendSlotProps {
  /** Friends' challenges that wait for an answer. */
  badges?: number;
  onClick: () => void;
}

/** In place of the match that a friend could still be challenged to. */
export function FriendSlot({ badges = 0, onClick }: FriendSlotProps) {
  // One challenge takes the singular and two take the plural. With none the suffix is still looked
  // up, but the caption chosen below does not use it.
  const suffix = translation.t(badges > 1 ? 'plural_suffix' : 'singular_suffix');
  const caption =
    badges > 0
      ? translation.t('challenge_requested', { count: badges, suffix })
      : translation.t('challenge_a_friend_btn');
  return (
    <Pressable
      onPress={onClick}
      role="button"
      aria-label={caption}
      testID="challenge-friend"
      style={styles.tile}
    >
      <BackPicture src={assets.general.empty_slot} />
      <Icon name="add_circle" fontSize={30} color="#D6D6D6" sx={styles.add} />
      <PlatformView style={styles.caption}>
        <BackPicture src={assets.general.triangle} resizeMode="stretch" />
        <Typography variant="h9" fontSize={8} uppercase align="center">
          {caption}
        </Typography>
      </PlatformView>
    </Pressable>
  );
}

/**
 * The score pill hangs 6 px below the tile, so `tile` must not clip its content; that is why the
 * match's ground is given the corner radius itself. The friend caption stands out at the top: 40
 * px up and 44 px high, it ends 19 px above the 65 px tile.
 */
const styles = StyleSheet.create({
  tile: {
    width: TILE,
    height: TILE,
    borderRadius: CORNER,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.5)',
  },
  place: { position: 'absolute', top: 3, left: 4 },
  turned: { transform: [{ rotate: '45deg' }] },
  name: {
    width: TILE - 6,
    paddingHorizontal: 2,
    borderRadius: 4,
    backgroundColor: rgba('black', 0.6),
  },
  pill: { position: 'absolute', bottom: -6, paddingHorizontal: 8, borderRadius: 8 },
  caption: {
    position: 'absolute',
    bottom: 40,
    width: TILE,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    paddingBottom: 8,
  },
  add: { position: 'absolute', bottom: 6 },
});
