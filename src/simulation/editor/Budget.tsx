import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import {
  NumberSelector,
  PlatformView,
  RoleIcon,
  rgba,
  Typography,
  theme,
  useViewport,
  ViewHeader,
} from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { RoleGroup, Simulation } from '@/store/records/strategies';
import { saveBudget } from '@/strategy/saveBudget';
import {
  type BudgetSplit,
  budgetRoles,
  highestShare,
  mergedBudget,
  type Spending,
  spendingOf,
  totalOf,
  withRoleShare,
} from './budgetSplit';

interface BudgetProps {
  /** Shows what this squad costs in each role; without one the split can be changed. */
  simulazione?: Simulation;
  /** What the squad's prices are measured against. */
  credits?: number;
}

/** How the open strategy splits its credits between the roles. */
export function Budget({ simulazione, credits }: BudgetProps) {
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const type = useAppSelector((state) => state.strategy.strategyType);
  const roles = budgetRoles(type);
  const split = mergedBudget(strategy?.budget, type);
  if (simulazione) {
    return (
      <PlatformView>
        <Heading title="budget_distribution_label" />
        {roles.map((role) => (
          <SpendingRow key={role} role={role} {...spendingOf(simulazione, [role], split, credits)} />
        ))}
        <SpendingRow {...spendingOf(simulazione, roles, split, credits)} />
      </PlatformView>
    );
  }
  const total = totalOf(split, roles);
  const change = (role: RoleGroup) => (share: number) =>
    saveBudget((open) => withRoleShare(mergedBudget(open.budget, type), role, share, type));
  return (
    <PlatformView style={styles.steppers}>
      <Heading title="manage_budget_title" />
      <Typography color="textSecondary" align="center">
        {translation.t('budget_for_strategy_text')}
      </Typography>
      {strategy ? <SplitBar roles={roles} split={split} /> : null}
      {strategy
        ? roles.map((role) => (
            <PlatformView key={role} style={styles.card}>
              <RoleName role={role} />
              <NumberSelector
                aria-label={translation.t(roleNames[role])}
                value={split[role] ?? 0}
                onChange={change(role)}
                append="%"
                // On phones it would take the widest that it may have, and leave no room beside the role.
                maxWidth={STEPPER_WIDTH}
                min={0}
                max={highestShare(split[role] ?? 0, total)}
                addIconTestID={`budget-${role}-add`}
                removeIconTestID={`budget-${role}-remove`}
                editTestID={`budget-${role}-entry`}
              />
            </PlatformView>
          ))
        : null}
    </PlatformView>
  );
}

/** The credits as one bar; what no role has yet stays empty. */
function SplitBar({ roles, split }: { roles: readonly RoleGroup[]; split: BudgetSplit }) {
  return (
    <PlatformView style={styles.split} aria-hidden testID="budget-split">
      {roles.map((role) => (
        <PlatformView
          key={role}
          style={{ width: `${split[role] ?? 0}%`, backgroundColor: theme.specific.roles[role] }}
        />
      ))}
    </PlatformView>
  );
}

const Heading = ({ title }: { title: TextKey }) => (
  <ViewHeader title={translation.t(title)} icon={assets.icons.light.budget} align="center" divider={false} />
);

const roleNames: Record<RoleGroup, TextKey> = {
  P: 'goalkeepers_lowC_label',
  D: 'position_defenders_lowC',
  C: 'position_midfielders_lowC',
  T: 'position_attacking_midfielders_lowC',
  A: 'position_striker_pl_lowC',
};

function RoleName({ role }: { role: RoleGroup }) {
  return (
    <>
      <RoleIcon position={role} />
      <Typography fontSize={12} weight={600} noWrap style={styles.name}>
        {translation.t(roleNames[role]).toUpperCase()}
      </Typography>
    </>
  );
}

function SpendingRow({ role, spent, budget, isOver, fill }: Spending & { role?: RoleGroup }) {
  const isNarrow = useViewport().width < LEAST_WIDTH;
  const verdict = isOver ? 'error' : 'success';
  return (
    <PlatformView style={styles.row} accessible testID={`spending-${role ?? 'total'}`}>
      {role ? (
        <RoleName role={role} />
      ) : (
        <Typography variant="h7" style={styles.name}>
          {translation.t('total_label')}
        </Typography>
      )}
      <Typography
        align="right"
        style={[styles.figure, spent && role ? { color: theme.palette[verdict].focus } : styles.secondary]}
      >
        {spent === undefined ? '-' : `${spent.toFixed(1)}%`}
      </Typography>
      <PlatformView style={[styles.bar, isNarrow && styles.short]}>
        <PlatformView
          style={{
            width: `${fill * 100}%`,
            height: '100%',
            backgroundColor: theme.palette[verdict].main,
          }}
        />
      </PlatformView>
      <Typography align="right" style={styles.budget}>
        {budget}%
      </Typography>
    </PlatformView>
  );
}

/** In px. */
const STEPPER_WIDTH = 172;

/** Of a window that has room for whole bars, in px. */
const LEAST_WIDTH = 360;

const styles = StyleSheet.create({
  steppers: { gap: 12 },
  split: {
    flexDirection: 'row',
    height: 12,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: rgba('white', 0.15),
  },
  /** On a narrow phone the stepper stands under the role. */
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 16,
    backgroundColor: theme.palette.background.secondary,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  name: { flex: 1, minWidth: 115 },
  figure: { width: 48, fontVariant: ['tabular-nums'] },
  secondary: { color: theme.palette.text.secondary },
  short: { width: 36 },
  bar: { width: 60, height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: rgba('white', 0.15) },
  budget: { width: 40, fontVariant: ['tabular-nums'] },
});
