import { deepEqual } from 'fast-equals';
import { useState } from 'react';
import { useGetStrategies } from '@/api/main/hooks';
import { getComparator } from '@/api/rows';
import { selectStrategy } from '@/auth/selectStrategy';
import { ChipsFilter, Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { chooseInTwoSteps } from '@/players/chips/chooseInTwoSteps';
import { useAppSelector } from '@/store/hooks';
import type { Strategy } from '@/store/records/strategies';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';

interface StrategySelectorProps {
  /** Called when the open strategy is closed, before the chosen one opens. */
  onChange?: () => void;
  showLabel?: boolean;
}

const byUpdate = getComparator('desc', 'updated_at');

/** Opens another one of the person's strategies without leaving the page. */
export function StrategySelector({ onChange, showLabel = true }: StrategySelectorProps) {
  const [strategies = []] = useGetStrategies();
  const open = useAppSelector(({ strategy }) => strategy.strategy);
  const [chosen, setChosen] = useState<Strategy>();
  const selected = chosen ?? open;
  const offered = strategies.filter(({ season }) => season === appConfig.nextSeason).sort(byUpdate);
  if (offered.length < 2) return <View minHeight={8} />;

  function choose(strategy: Strategy) {
    if (deepEqual(strategy, selected)) return;
    setChosen(strategy);
    chooseInTwoSteps('strategy', {
      clear() {
        onChange?.();
        store.dispatch(setStrategy(null));
      },
      choose: () => selectStrategy(strategy),
    });
  }
  return (
    <View spacing={1} py={1}>
      {showLabel ? (
        <View px={2}>
          <Typography>{translation.t('select_strategy_title')}</Typography>
        </View>
      ) : null}
      <ChipsFilter
        scrollable
        list={offered}
        selected={selected}
        onChange={choose}
        idOption="strategy_id"
        labelOption="strategy_name"
        size="large"
        testID="strategy"
      />
    </View>
  );
}
