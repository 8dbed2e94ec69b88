import { useState } from 'react';
import { View } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import type { Strategy } from '@/store/records/strategies';
import { isOwnStrategyOpen } from '../../editOwnStrategy';
import { SelectStrategyModal } from '../../selection/SelectStrategyModal';
import { StrategySettingsDialog } from '../../settings/StrategySettingsDialog';
import { SettingsChip, StrategyChip } from './StrategyChips';

interface StrategyHeaderProps {
  strategy: Strategy;
  strategies: readonly Strategy[];
  /** Of the creator whose public strategy this is. */
  creator_id?: string;
  isAsta: boolean;
}

/** Which strategy is open, with the ways to another one and to its settings. */
export function StrategyHeader({ strategy, strategies, creator_id, isAsta }: StrategyHeaderProps) {
  const [dialog, setDialog] = useState<'selection' | 'settings'>();
  const close = () => setDialog(undefined);
  const isOwn = useAppSelector(isOwnStrategyOpen);
  return (
    <View direction="row" spacing={1} p={1}>
      <StrategyChip strategy={strategy} creator_id={creator_id} onPress={() => setDialog('selection')} />
      {isAsta ? null : <SettingsChip strategy={strategy} onPress={() => setDialog('settings')} />}
      <SelectStrategyModal
        open={dialog === 'selection'}
        onClose={close}
        strategies={strategies}
        from={isAsta ? 'Asta' : 'Strategie'}
      />
      {dialog === 'settings' ? (
        <StrategySettingsDialog strategy={strategy} isOwn={isOwn} onClose={close} />
      ) : null}
    </View>
  );
}
