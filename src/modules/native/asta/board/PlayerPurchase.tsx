import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { pictureAt, teams } from '@/assets';
import { Coin, darken, PlatformView, rgba, Typography, theme } from '@/components/MD';
import { selectPlayersById } from '@/modules/shared/asta/selectors';
import { SpecializedTeamCell } from '@/players/table/cells/SpecializedTeamCell';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import { useAppSelector } from '@/store/hooks';
import type { RoleGroup } from '@/store/records/strategies';
import { mapTeams, type TeamCode } from '@/store/records/teams';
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
}

/** One place of a roster. */
export const PlayerPurchase = memo(function PlayerPurchase({
  role,
  player_id,
  name = '',
  team,
  price,
}: PlayerPurchaseProps) {
  const player = useAppSelector((state) => (player_id ? selectPlayersById(state)[player_id] : undefined));
  const isMantra = useAppSelector(({ asta }) => asta.asta?.asta_type === 'mantra');
  if (!player_id) return <PlatformView style={[styles.place, styles.empty]} />;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${name}, ${price}`}
      onPress={() => player && openPlayerSheet(player, isMantra)}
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
        src={pictureAt(teams.shirts, team && mapTeams[team]?.toLowerCase()) ?? teams.shirts.empty}
        role={(isMantra ? player?.mantra_roles : player?.role) ?? []}
        width={30}
        right={2}
      />
    </Pressable>
  );
});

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
