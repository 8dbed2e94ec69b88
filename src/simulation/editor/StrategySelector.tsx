import { useGetStrategies } from '@/api/main/hooks';
import { View } from '@/components/MD';
import { translation } from '@/i18n';
import { ChoiceChips } from '@/players/chips/ChoiceChips';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { plannedStrategies } from '@/store/plannedStrategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setStrategy } from '@/store/slices/strategy';

interface StrategySelectorProps {
  /** Called when the open strategy is closed, before the chosen one opens. */
  onChange?: () => void;
  showLabel?: boolean;
}

/** Opens another one of the person's strategies without leaving the page. */
export function StrategySelector({ onChange, showLabel = true }: StrategySelectorProps) {
  const dispatch = useAppDispatch();
  const [strategies = []] = useGetStrategies();
  const open = useAppSelector(({ strategy }) => strategy.strategy);
  const offered = plannedStrategies(strategies);
  if (offered.length < 2) return <View minHeight={8} />;
  return (
    <ChoiceChips
      row="strategy"
      title={showLabel && translation.t('select_strategy_title')}
      offered={offered}
      idOption="strategy_id"
      labelOption="strategy_name"
      selected={open}
      clear={() => {
        onChange?.();
        dispatch(setStrategy(null));
      }}
      choose={selectStrategy}
      size="large"
      testID="strategy"
    />
  );
}
