import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Dialog, Icon, IconButton, PlatformView, rgba, theme } from '@/components/MD';
import { translation } from '@/i18n';
import type { RuleSet } from '@/store/records/players';
import type { Simulation, SimulationSlot } from '@/store/records/strategies';
import { budgetRoles } from './budgetSplit';
import { candidatesByGroup } from './candidates';
import { SlotRow } from './SlotRow';
import { type AskedSlot, isEmpty, type Planning } from './slots';

interface SquadGridProps {
  squad: Simulation;
  type: RuleSet | undefined;
  planning: Planning;
  isLocked: (slot: SimulationSlot) => boolean;
  onEdit: (asked: AskedSlot, edit: (slot: SimulationSlot) => SimulationSlot) => void;
  onClear: () => void;
}

export function SquadGrid({ squad, type, planning, isLocked, onEdit, onClear }: SquadGridProps) {
  const candidates = candidatesByGroup(planning.players);
  const [isClearing, setIsClearing] = useState(false);
  const hasPlans = budgetRoles(type).some((group) =>
    squad[group].some((slot) => !isEmpty(slot) && !isLocked(slot)),
  );
  return (
    <PlatformView style={styles.grid}>
      <IconButton
        onClick={() => setIsClearing(true)}
        disabled={!hasPlans}
        aria-label={translation.t('clear_button_label')}
        testID="clear-squad"
        style={styles.clear}
      >
        <Icon name="close" fontSize={20} />
      </IconButton>
      {budgetRoles(type).map((group) => (
        <PlatformView key={group} style={styles.card}>
          {squad[group].map((slot, place) => (
            <PlatformView key={keyOf(squad[group], place)} style={place > 0 && styles.line}>
              <SlotRow
                slot={slot}
                group={group}
                type={type}
                candidates={candidates[group]}
                planning={planning}
                isLocked={isLocked(slot)}
                onEdit={(edit) => onEdit({ group, place, entry: slot.entry }, edit)}
                testID={`slot-${group}-${place}`}
              />
            </PlatformView>
          ))}
        </PlatformView>
      ))}
      <Dialog
        open={isClearing}
        onClose={() => setIsClearing(false)}
        title={translation.t('clear_squad_question')}
        text={translation.t('clear_squad_text')}
        actionButtonText={translation.t('clear_button_label')}
        actionButtonColor="error"
        iconPosition="none"
        actionClick={() => {
          setIsClearing(false);
          onClear();
        }}
        closeButtonText={translation.t('cancel_dialog_action_btn')}
        testID="squad-clearing"
      />
    </PlatformView>
  );
}

/** A slot's list of players may be open when a purchase moves the slot: it stays with what the slot holds. */
function keyOf(slots: readonly SimulationSlot[], place: number): string {
  const entry = slots[place]?.entry;
  if (entry === undefined) return `free ${place}`;
  return `${entry} ${slots.slice(0, place).filter((slot) => slot.entry === entry).length}`;
}

const styles = StyleSheet.create({
  grid: { gap: 12 },
  clear: { alignSelf: 'flex-end', width: 36, height: 36 },
  line: { borderTopWidth: 1, borderTopColor: rgba('white', 0.08) },
  card: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: theme.palette.background.secondary,
  },
});
