import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { saveStrategy } from '../strategies/saveStrategy';
import { AveragePriceFields } from './AveragePriceFields';

interface AveragePriceSettingsProps {
  strategy: Strategy;
  onClose: () => void;
}

/** Each change is saved at once. */
export function AveragePriceSettings({ strategy, onClose }: AveragePriceSettingsProps) {
  const { strategy_id } = strategy;
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('average_price_settings')}
      noActions
      paperStyle={{ maxHeight: 500 }}
      testID="average-price"
    >
      <AveragePriceFields rules={strategy} onChange={(change) => saveStrategy({ strategy_id, ...change })} />
    </Dialog>
  );
}
