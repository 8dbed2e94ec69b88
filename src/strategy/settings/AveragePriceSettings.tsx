import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Dialog, GroupButtons, SwitchEntry, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { saveStrategy } from '../strategies/saveStrategy';

interface AveragePriceSettingsProps {
  strategy: Strategy;
  onClose: () => void;
}

/** Which auctions the shown average prices come from. */
export function AveragePriceSettings({ strategy, onClose }: AveragePriceSettingsProps) {
  const { strategy_id, strategy_type } = strategy;
  const { width } = useWindowDimensions();
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('average_price_settings')}
      noActions
      paperStyle={{ maxHeight: 500 }}
      testID="average-price"
    >
      <View spacing={3} pb={1}>
        <Block title={translation.t('participants_label')}>
          <GroupButtons
            buttons={[
              { value: '8', label: '8' },
              { value: '10', label: '10' },
              { value: '12', label: '12+' },
            ]}
            value={strategy.participants || '10'}
            onChange={(participants) => saveStrategy({ strategy_id, participants })}
          />
        </Block>
        <Block title={translation.t('period_label')}>
          <GroupButtons
            buttons={[
              { value: 'all', label: translation.t('total_label') },
              { value: 'pre', label: translation.t('pre_season_label') },
              { value: 'post', label: translation.t('post_start_label') },
              { value: '1_set', label: translation.t('after_1_set_label') },
            ]}
            value={strategy.period || 'all'}
            onChange={(period) => saveStrategy({ strategy_id, period })}
            fontSize={9}
            maxLines={2}
            bottomWidth={(width - 80) / 4}
          />
        </Block>
        {strategy_type === 'mantra' ? null : (
          <SwitchEntry
            label={translation.t('defense_modifier')}
            preSwitchText={translation.t('no_label')}
            postSwitchText={translation.t('yes_label')}
            value={strategy.mod === 'mod_classic'}
            onChange={(isOn) => saveStrategy({ strategy_id, mod: isOn ? 'mod_classic' : 'no_mod' })}
            testID="defence-modifier"
          />
        )}
      </View>
    </Dialog>
  );
}

function Block({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View alignItems="center" spacing={1}>
      <Typography variant="h7">{title}</Typography>
      {children}
    </View>
  );
}
