import { type FilterDescriptor, Input, SelectionFilters, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Order } from '@/plain/rows';
import type { AdviceFilter } from '../rules/adviceRecords';
import { LiveSwitch, type LiveSwitchProps } from './LiveSwitch';

interface CreatorHeaderProps extends LiveSwitchProps {
  filters: readonly FilterDescriptor[];
  filter: AdviceFilter;
  order: Order;
  setOrder: (order: Order) => void;
}

/** What a creator sees of the requests, and whether he is live. */
export function CreatorHeader({ filters, filter, order, setOrder, ...live }: CreatorHeaderProps) {
  const { t } = translation;
  return (
    <View spacing={1.5}>
      <SelectionFilters filters={filters} selected={filter} />
      <View direction="row" wrap spacing={1.5} alignItems="center" justify="space-between">
        <Input
          type="select"
          size="small"
          placeholder={t('filter_sort_lowerC_label')}
          options={[
            { id: 'asc' as const, label: t('sort_asc_label') },
            { id: 'desc' as const, label: t('sort_desc_label') },
          ]}
          valueLabel="id"
          optionLabel="label"
          value={order}
          onChange={(_event, chosen) => setOrder(chosen)}
          testID="advice-order"
        />
        <LiveSwitch {...live} />
      </View>
    </View>
  );
}
