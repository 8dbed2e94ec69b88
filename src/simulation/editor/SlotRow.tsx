import { StyleSheet } from 'react-native';
import { teams } from '@/assets';
import { Input, PlatformView } from '@/components/MD';
import { translation } from '@/i18n';
import { clubShirt } from '@/players/pictures';
import { mantraRoles } from '@/players/roles/roles';
import { SpecializedTeamCell } from '@/players/table/cells/SpecializedTeamCell';
import type { RuleSet } from '@/store/records/players';
import type { RoleOption } from '@/store/records/requests';
import type { RoleGroup, SimulationSlot } from '@/store/records/strategies';
import { SpecializedInputCell, SpecializedSelectCell } from '@/strategy/valueCells';
import { type Candidate, displayName } from './candidates';
import {
  type Planning,
  shareOf,
  slotOf,
  tierShown,
  withoutMisplaced,
  withPrice,
  withRole,
  withShare,
  withTier,
} from './slots';

interface SlotRowProps {
  slot: SimulationSlot;
  group: RoleGroup;
  type: RuleSet | undefined;
  candidates: readonly Candidate[];
  planning: Planning;
  /** Bought in the auction. */
  isLocked: boolean;
  onEdit: (edit: (slot: SimulationSlot) => SimulationSlot) => void;
  testID: string;
}

const percentage = { inputType: 'PERCENTAGE' } as const;

export function SlotRow({ slot, group, type, candidates, planning, isLocked, onEdit, testID }: SlotRowProps) {
  const { players, credits } = planning;
  const isMantra = type === 'mantra';
  const { entry = '' } = isMantra ? slot : withoutMisplaced(slot, group, players);
  const player = players[entry];
  const roles = player?.mantra_roles.length ? player.mantra_roles : mantraRoles[group];
  const share = shareOf(slot, credits);

  return (
    <PlatformView style={styles.row} testID={testID} aria-disabled={isLocked}>
      <PlatformView style={styles.player}>
        <PlatformView style={isLocked && styles.locked}>
          <SpecializedTeamCell
            src={clubShirt(player?.team_name_short) ?? teams.shirts.empty}
            role={isMantra && player?.mantra_roles.length ? player.mantra_roles : group}
            isMantra={isMantra}
            width={40}
            right={isMantra && player ? 0 : 4}
          />
        </PlatformView>
        <PlatformView style={styles.name}>
          <Input<Candidate>
            type="autocomplete"
            fullWidth
            size="small"
            inputStyle={styles.field}
            options={candidates}
            optionLabel="name"
            valueLabel="player_id"
            value={player && { player_id: player.player_id, name: displayName(player) }}
            placeholder={translation.t('select_players_label')}
            cancelButtonVisible={Boolean(player)}
            disabled={isLocked}
            onChange={(_, chosen) => onEdit(() => (chosen ? slotOf(chosen.player_id, planning) : {}))}
            testID={`${testID}-player`}
          />
        </PlatformView>
      </PlatformView>
      <PlatformView style={[styles.cells, isLocked && styles.locked]}>
        <SpecializedSelectCell
          value={tierShown(slot, planning, type) || '-'}
          handleOnChange={(tier) => onEdit((asked) => withTier(asked, tier, players, type))}
          disabled={isLocked}
        />
        {isMantra ? (
          <SpecializedSelectCell
            header={translation.t('role_label')}
            value={slot.role ?? player?.mantra_roles[0] ?? '-'}
            roles={['-', ...roles].map((role) => ({ value: role, label: role }))}
            handleOnChange={({ value }: RoleOption) => onEdit((asked) => withRole(asked, value, roles))}
            disabled={isLocked}
          />
        ) : null}
        <SpecializedInputCell
          value={slot.price}
          handleOnBlur={(price) => onEdit((asked) => withPrice(asked, price))}
          disabled={isLocked}
        />
        <SpecializedInputCell
          header="Budget"
          value={share}
          cellProps={percentage}
          handleOnBlur={(typed) => onEdit((asked) => withShare(asked, typed, credits))}
          disabled={isLocked}
        />
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  /** On a narrow phone the values stand under the player. */
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
  },
  player: { flexGrow: 1, flexBasis: 150, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1 },
  /** In units of 8 px. */
  field: { paddingLeft: 1, paddingRight: 1 },
  cells: { flexDirection: 'row', gap: 6 },
  locked: { opacity: 0.5 },
});
