import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { GroupButtons, SwitchEntry, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';

type PriceRules = Pick<Strategy, 'participants' | 'period' | 'mod'>;

interface AveragePriceFieldsProps {
  rules: PriceRules & Pick<Strategy, 'strategy_type'>;
  onChange: (change: PriceRules) => void;
}

/** Which auctions the shown average prices come from. */
export function AveragePriceFields({ rules, onChange }: AveragePriceFieldsProps) {
  const { width } = useWindowDimensions();
  const isNarrow = width < NARROW;
  return (
    <View spacing={3} pb={1}>
      <Block title={translation.t('participants_label')}>
        <GroupButtons
          buttons={[
            { value: '8', label: '8' },
            { value: '10', label: '10' },
            { value: '12', label: '12+' },
          ]}
          value={rules.participants || '10'}
          onChange={(participants) => onChange({ participants })}
          bottomWidth={72}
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
          value={rules.period || 'all'}
          onChange={(period) => onChange({ period })}
          fontSize={isNarrow ? 8 : 9}
          weight={isNarrow ? 400 : undefined}
          maxLines={2}
          bottomWidth={(width - 80) / 4}
        />
      </Block>
      {rules.strategy_type === 'mantra' ? null : (
        <SwitchEntry
          label={translation.t('defense_modifier')}
          preSwitchText={translation.t('no_label')}
          postSwitchText={translation.t('yes_label')}
          value={rules.mod === 'mod_classic'}
          onChange={(isOn) => onChange({ mod: isOn ? 'mod_classic' : 'no_mod' })}
          testID="defence-modifier"
        />
      )}
    </View>
  );
}

/** In px: there "Campionato" needs smaller and thinner letters. */
const NARROW = 360;

function Block({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View alignItems="center" spacing={1}>
      <Typography variant="h7">{title}</Typography>
      {children}
    </View>
  );
}
