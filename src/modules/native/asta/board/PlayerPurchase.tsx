import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { teams } from '@/assets';
import { Coin, darken, PlatformView, rgba, Typography, theme } from '@/components/MD';
import { selectMyTeam, selectPlayersById } from '@/modules/shared/asta/selectors';
import { clubShirt } from '@/players/pictures';
import { SpecializedTeamCell } from '@/players/table/cells/SpecializedTeamCell';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { RoleGroup } from '@/store/records/strategies';
import type { TeamCode } from '@/store/records/teams';
import { store } from '@/store/store';
import { COLUMN_WIDTH, PLACE_HEIGHT } from './sizes';

interface PlayerPurchaseProps {
  /** Whose places these are. */
  role: RoleGroup;
  /** Absent in an empty place, like all that follows. */
  player_id?: string;
  name?: string;
  /** Absent for a player without a club. */
  team?: TeamCode;
  price?: number;
  /** The player's own, one or several; absent for a player whom the season's list lacks. */
  roles?: string | readonly string[];
}

/** One place of a roster. There are hundreds: they subscribe to nothing. */
export const PlayerPurchase = memo(function PlayerPurchase({
  role,
  player_id,
  name = '',
  team,
  price,
  roles,
}: PlayerPurchaseProps) {
  if (!player_id) return <PlatformView style={[styles.place, styles.empty]} />;
  return (
    <Pressable
      role="button"
      disabled={!roles}
      aria-label={`${name}, ${price}`}
      onPress={() => showPlayer(player_id)}
      style={[styles.place, fills[role]]}
    >
      <PlatformView style={styles.text}>
        <Typography variant="body3" noWrap capitalize>
          {`${name.toLowerCase()}${team ? '' : '*'}`}
        </Typography>
        <PlatformView style={styles.price}>
          <Coin size={12} />
          <Typography variant="h8" weight={900}>
            {price}
          </Typography>
        </PlatformView>
      </PlatformView>
      <SpecializedTeamCell
        src={clubShirt(team) ?? teams.shirts.empty}
        role={roles ?? []}
        width={30}
        right={2}
      />
    </Pressable>
  );
});

function showPlayer(player_id: string) {
  const state = store.getState();
  const player = selectPlayersById(state)[player_id];
  if (!player) return;
  const credits = selectMyTeam(state)?.max_credits;
  openPlayerSheet(player, state.asta.asta?.asta_type === 'mantra', { credits });
}

const fill = (role: RoleGroup) => ({
  backgroundColor: rgba(darken(theme.specific.roles[role], 0.4), 0.7),
});

const fills = { P: fill('P'), D: fill('D'), C: fill('C'), T: fill('T'), A: fill('A') };

const styles = StyleSheet.create({
  place: {
    width: COLUMN_WIDTH,
    height: PLACE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.palette.background.primary,
  },
  empty: { backgroundColor: theme.palette.background.secondary },
  text: { width: 58, paddingLeft: 4 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
