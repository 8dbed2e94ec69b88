import { PlatformView } from '@/components/MD';
import { selectPlayersById } from '@/modules/shared/asta/selectors';
import { roleAccessor } from '@/players/table/ruleSetFields';
import { useAppSelector } from '@/store/hooks';
import type { TeamSummary } from '@/store/records/auctions';
import type { RoleGroup } from '@/store/records/strategies';
import { orderPlaces } from './orderPlaces';
import { PlayerPurchase } from './PlayerPurchase';

/** One team's places, role by role. */
export function TeamsCardList({ positions }: Pick<TeamSummary, 'positions'>) {
  const rules = useAppSelector(({ asta }) => asta.asta?.asta_type ?? 'classic');
  const players = useAppSelector(selectPlayersById);
  const roles = Object.keys(positions) as RoleGroup[];
  return (
    <PlatformView>
      {roles.map((role) =>
        orderPlaces(positions[role] ?? [], rules).map((slot, index) => (
          <PlayerPurchase
            // An empty place has nothing of its own but its position.
            key={slot.purchase_id ?? `${role}-${index}`}
            role={role}
            player_id={slot.player_id}
            name={slot.name}
            team={slot.team}
            price={slot.price}
            roles={players[slot.player_id ?? '']?.[roleAccessor(rules === 'mantra')]}
          />
        )),
      )}
    </PlatformView>
  );
}
