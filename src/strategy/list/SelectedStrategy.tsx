import { Icon, IconButton, Select, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';

interface SelectedStrategyProps {
  /** Absent until they have been loaded. */
  strategies?: readonly Strategy[];
  selected?: Strategy | null;
  onCreate: () => void;
  onOpenSettings: () => void;
}

export function SelectedStrategy({ strategies, selected, onCreate, onOpenSettings }: SelectedStrategyProps) {
  const own = strategies ?? [];
  const isListed = own.some(({ strategy_id }) => strategy_id === selected?.strategy_id);
  // A creator's may be open too, and one's own before the list has loaded.
  const options = selected && !isListed ? [selected, ...own] : own;

  function choose(strategy_id: string) {
    const chosen = options.find((strategy) => strategy.strategy_id === strategy_id);
    if (chosen) selectStrategy(chosen);
  }

  return (
    <View direction="row" alignItems="center" spacing={1}>
      <Select
        backgroundColor={theme.palette.background.input}
        fullWidth
        size="large"
        options={options}
        optionLabel="strategy_name"
        valueLabel="strategy_id"
        value={selected?.strategy_id}
        disabled={options.length === 0}
        placeholder={translation.t(strategies?.length === 0 ? 'no_strategy_text' : 'select_strategy_title')}
        onChange={(_event, strategy_id) => choose(strategy_id)}
        testID="strategy-select"
      />
      <IconButton
        p={1.25}
        onClick={onCreate}
        aria-label={translation.t('create_new_strategy_title')}
        testID="create-strategy"
      >
        <Icon name="add_circle" fontSize={24} />
      </IconButton>
      <IconButton
        p={1.25}
        disabled={!selected}
        onClick={onOpenSettings}
        aria-label={translation.t('settings_label')}
        testID="strategy-settings"
      >
        <Icon name="settings" fontSize={24} />
      </IconButton>
    </View>
  );
}
