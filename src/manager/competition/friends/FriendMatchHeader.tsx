/*
 * Draws two teams facing each other over a picture of a stadium. A side of a match and the
 * manager's own info are first brought into one Team shape, so TeamCard need not know where a team
 * came from. With a match both cards are filled from it; without one the manager takes the home
 * card and the away card stays empty.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { assets } from '@/assets';
import {
  Image,
  PlatformView,
  readableWidth,
  rgba,
  Transition,
  Typography,
  theme,
  View,
} from '@/components/MD';
import type { BRVInfo, BRVMatch, MatchSide } from '@/store/records/game';
import { BRVBadge } from '../../shared/BRVBadge';
import { BRVPoints } from '../../shared/BRVPoints';
import { badgeOf, type TeamBadge } from '../../shared/badgeOf';
import { badgePicture } from '../../shared/gamePictures';
import { ownedStructure, venueOf } from '../../shared/ownedStructure';

interface FriendMatchHeaderProps {
  /** The day's friendly match, if there is one. */
  match?: BRVMatch;
  /** The manager's own record. */
  info?: BRVInfo | null;
}

/**
 * The fields are optional because a record may lack them. TeamCard tells a team without a badge
 * from no team at all: the latter gets a darker square and no name or points.
 */
interface Team {
  badge?: TeamBadge;
  username?: string | null;
  points?: number;
}

const STADIUM = { width: 1000, height: 320 };
/** In ms. */
const FADE = 1000;

/**
 * A missing side still gives a Team object, so its card keeps the look of a taken place. Of
 * brv_points only the first entry counts.
 */
const sideTeam = (side: MatchSide | undefined): Team => ({
  badge: badgeOf(side?.userItems),
  username: side?.username,
  points: side?.brv_points?.[0]?.value,
});

const ownTeam = ({ items, username, brv_points }: BRVInfo): Team => ({
  badge: badgeOf(items),
  username,
  points: brv_points?.[0]?.value,
});

/** Who plays whom, on the ground of the home side; without a match the manager, who waits for an opponent. */
export function FriendMatchHeader({ match, info }: FriendMatchHeaderProps) {
  // The venue of the match goes first; the manager's own stadium fills in when there is no match
  // or its venue has no item.
  const ground = venueOf(match)?.item ?? ownedStructure(info?.items, 'stadium');
  // Undefined while neither a match nor the info is there, and then both cards are empty.
  const home = match ? sideTeam(match.team_home_info) : info ? ownTeam(info) : undefined;
  // The match_id in the keys makes React mount the picture and the cards anew for another match,
  // so the fade runs again instead of one picture replacing the other at once. The home and away
  // prefixes keep the keys of the two cards apart.
  return (
    <PlatformView style={styles.header}>
      <PlatformView style={styles.ground} pointerEvents="none">
        <Transition key={match?.match_id} in timeout={FADE}>
          <Image src={ground?.url} newLibrary {...STADIUM} resizeMode="contain" />
        </Transition>
        <LinearGradient colors={fade} style={StyleSheet.absoluteFill} />
      </PlatformView>
      <View direction="row" alignItems="center" justify="space-between" spacing={1} testID="friendly-match">
        <TeamCard key={`home-${match?.match_id}`} team={home} />
        <Image src={assets.icons.colored.versus} width={60} height={80} resizeMode="contain" />
        <TeamCard key={`away-${match?.match_id}`} team={match && sideTeam(match.team_away_info)} />
      </View>
    </PlatformView>
  );
}

function TeamCard({ team }: { team?: Team }) {
  const width = readableWidth(useWindowDimensions().width);
  // The sizes follow the window: a readable width of 350 gives a square of about 106 and a badge
  // of 100. Two squares and the 60 px picture between them then leave about 78 for the gaps.
  const side = width / 3.3;
  return (
    <View alignItems="center" spacing={1} style={{ width: side }}>
      <View
        centerCenter
        borderRadius={3}
        backgroundColor={rgba('black', team ? 0.3 : 0.5)}
        style={{ width: side, height: side }}
      >
        {team?.badge ? (
          <Transition in timeout={FADE}>
            <BRVBadge aura size={width / 3.5} url={badgePicture(team.badge)} level={team.badge.level} />
          </Transition>
        ) : null}
      </View>
      <View alignItems="center" minHeight={44}>
        {team ? (
          <>
            <Typography align="center" noWrap>
              {team.username}
            </Typography>
            <BRVPoints size="small" points={team.points} />
          </>
        ) : null}
      </View>
    </View>
  );
}

const page = theme.palette.background.general_color;
/**
 * Runs from the page's colour at 0.2 down to the full colour, so that the ground dissolves into
 * the page towards its lower edge.
 */
const fade = [rgba(page, 0.2), page] as const;

/**
 * The ground lies behind the teams without taking up space, reaches 16 px past the header on both
 * sides, and cuts off what the 1000 px wide picture has beyond that.
 */
const styles = StyleSheet.create({
  header: { minHeight: 270, justifyContent: 'center' },
  ground: { position: 'absolute', top: -50, left: -16, right: -16, alignItems: 'center', overflow: 'hidden' },
});
