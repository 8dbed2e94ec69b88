/*
 * Draws one player as a row that can be ticked: box, picture with roles, club and name, then the
 * next match and his chance of starting. It keeps no state: `isSelected` comes from the parent and
 * a press goes back through `onClick`. The part about the match is left out in a trade and on an
 * empty card.
 */
import { StyleSheet } from 'react-native';
import {
  Checkbox,
  PlatformView,
  PlayerImage,
  RoleIcon,
  rgba,
  TeamWithColor,
  Typography,
  theme,
  View,
} from '@/components/MD';
import { translation } from '@/i18n';
import type { ProbableStatus } from '@/players/list/probableStatus';
import { playerPicture } from '@/players/pictures';
import { TitolaritaView } from '@/players/table/cells/TitolaritaView';
import type { PlayerWithStats } from '@/store/records/players';
import { mapTeams } from '@/store/records/teams';
import { PlayerNotAvailableView } from './PlayerNotAvailableView';

interface AdvicePlayerCardProps {
  /** An empty card without one. */
  player?: PlayerWithStats;
  /** What the probable line-ups say of him. */
  status?: ProbableStatus;
  /** In a trade the next match does not matter. */
  type?: 'exchange';
  /**
   * The border is 3 px wide in both states and merely transparent when this is false, so selecting
   * a card does not shift its content.
   */
  isSelected?: boolean;
  /** The card can be pressed. */
  updatable?: boolean;
  /**
   * Both the card and its checkbox call this, so one handler has to serve for picking and for
   * taking back.
   */
  onClick?: () => void;
  /**
   * Hiding the box leaves the card itself pressable as long as `updatable` is set.
   */
  showCheckbox?: boolean;
  isMantra?: boolean;
}

/** A player about whom a creator is asked. */
export function AdvicePlayerCard({
  player,
  status,
  type,
  isSelected = false,
  updatable = false,
  onClick,
  showCheckbox = true,
  isMantra = false,
}: AdvicePlayerCardProps) {
  const contrast = theme.palette.contrast.main;
  return (
    <View
      clickable={updatable}
      onClick={onClick}
      // The box speaks for the card.
      accessible={false}
      focusable={false}
      direction="row"
      alignItems="center"
      wrap
      spacing={1}
      fullWidth
      minHeight={58}
      px={1}
      py={0.75}
      borderRadius={2}
      backgroundColor={isSelected ? rgba(contrast, 0.2) : theme.palette.background.secondary}
      border={`solid 3px ${isSelected ? contrast : 'transparent'}`}
      style={{ alignContent: 'center' }}
      testID={player && `advice-player-${player.player_id}`}
    >
      <PlatformView style={styles.identity}>
        {showCheckbox ? (
          <Checkbox
            checked={isSelected}
            disabled={!updatable}
            onChange={onClick}
            highlightColor={contrast}
            checkmarkColor="black"
            aria-label={player?.name}
          />
        ) : null}
        {player ? <Identity player={player} isMantra={isMantra} /> : null}
      </PlatformView>
      {player && type !== 'exchange' ? <Chances player={player} status={status} /> : null}
    </View>
  );
}

interface IdentityProps {
  player: PlayerWithStats;
  isMantra: boolean;
}

function Identity({ player, isMantra }: IdentityProps) {
  // In Mantra mode there is an icon for each of `mantra_roles`, otherwise a single one for `role`.
  // `team` is looked up first; `team_name_short` steps in only when `team` is null or undefined,
  // not when it is an empty string.
  const { player_id, name, role, mantra_roles, team, team_name_short } = player;
  return (
    <>
      <PlatformView style={styles.face}>
        <PlayerImage src={playerPicture(player_id)} size={30} />
        <PlatformView style={styles.roles}>
          {(isMantra ? mantra_roles : [role]).map((position) => (
            <RoleIcon key={position} position={position} fontSize={8} size={12} />
          ))}
        </PlatformView>
      </PlatformView>
      <BareLogo club={mapTeams[team ?? team_name_short]} size={BADGE} />
      <Typography variant="h8" noWrap style={styles.name}>
        {name}
      </Typography>
    </>
  );
}

interface ChancesProps {
  player: PlayerWithStats;
  status?: ProbableStatus;
}

function Chances({ player, status }: ChancesProps) {
  const { next_match_home_team: home, next_match_away_team: away } = player;
  // Without a `status` both fall back to false, which leaves no verdict, and `TitolaritaView` is
  // drawn with `undefined`.
  const { titolarita = false, africa = false } = status ?? {};
  // The first element carries the verdict: 'injured' or 'suspended' there brings up the notice in
  // place of the chance of starting. `africa` does so whatever the verdict is.
  const verdict = titolarita ? titolarita[0] : undefined;
  const isInjured = verdict === 'injured';
  const isSuspended = verdict === 'suspended';
  return (
    <PlatformView style={styles.chances}>
      <PlatformView style={styles.match}>
        <Typography fontSize={10}>{translation.t('tab_match_label')}</Typography>
        <BareLogo club={home} size={BADGE} />
        <Typography fontSize={10}>-</Typography>
        <BareLogo club={away} size={BADGE} />
      </PlatformView>
      <PlatformView style={styles.expected}>
        <Typography fontSize={10} uppercase>
          {translation.t('formation_starting_label')}
        </Typography>
        {isInjured || isSuspended || africa ? (
          <PlayerNotAvailableView isInjured={isInjured} isSuspended={isSuspended} isAfrica={africa} />
        ) : (
          <TitolaritaView titolarita={titolarita} />
        )}
      </PlatformView>
    </PlatformView>
  );
}

/** In px: smaller ones are drawn as shirts. */
const BADGE = 20;

/**
 * The club's official badge with neither name nor background.
 */
const BareLogo = ({ club, size }: { club?: string; size: number }) => (
  <TeamWithColor team={club} logo="official" logoSize={size} noText noBackground />
);

/**
 * The two halves ask for 176 and 86 px and wrap when these and the gap do not fit on one line.
 * Side by side they share what is left at 1000 to 1, so of 100 spare px the identity gets about
 * 99.9; on a line of its own the second half fills the width.
 */
const styles = StyleSheet.create({
  /** Takes nearly all that is free beside the chances, which go below it where there is too little. */
  identity: {
    flexGrow: 1000,
    flexShrink: 1,
    flexBasis: 176,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  chances: { flexGrow: 1, flexBasis: 86, flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 3 },
  match: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  expected: { alignItems: 'flex-start', gap: 2 },
  face: { width: 38 },
  roles: {
    position: 'absolute',
    right: 0,
    bottom: -3,
    flexDirection: 'row',
    borderWidth: 3,
    borderRadius: 100,
    borderColor: theme.palette.background.secondary,
    backgroundColor: theme.palette.background.secondary,
  },
  name: { flexShrink: 1 },
});
