/*
 * Edits a plan that its parent owns: the fields show the values passed in and send each change up.
 * Rule set and player list can be chosen only for an empty strategy. Credits are cut to a whole
 * number, so 500.9 becomes 500, and 0 can be entered here although CreateStrategy doesn't accept
 * it.
 */
import { GroupButtons, Input, TextField, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { selectAstaTypeOpt } from '@/modules/shared/asta/records/options';
import type { NewStrategy } from './NewStrategy';

interface StrategyFormProps {
  strategy: NewStrategy;
  /**
   * Gets only the field that changed. The parent must merge it into the current plan, or the other
   * fields are lost.
   */
  onChange: (change: Partial<NewStrategy>) => void;
  /** An imported strategy brings its rule set and its players along. */
  isImport: boolean;
}

/**
 * For an import the two hidden choices keep their values in the plan. They do no harm there, since
 * cloneOf takes only the name and the credits from it.
 */
export function StrategyForm({ strategy, onChange, isImport }: StrategyFormProps) {
  const { strategy_name, strategy_type, players_list, credits } = strategy;
  return (
    <View spacing={3}>
      <TextField
        fullWidth
        label={translation.t('strategy_name_label')}
        value={strategy_name}
        onChange={({ value }) => onChange({ strategy_name: value })}
        testID="new-strategy-name"
      />
      {isImport ? null : (
        <View direction="row" wrap justify="space-between" spacing={1}>
          <GroupButtons
            buttons={selectAstaTypeOpt}
            labelValue="name"
            value={strategy_type}
            onChange={(chosen) => onChange({ strategy_type: chosen })}
            bottomWidth={70}
            fontSize={12}
          />
          <GroupButtons
            buttons={[
              { value: 'serie-a', label: translation.t('serie_a_title'), testID: 'serie-a-players' },
              { value: 'euroleghe', label: translation.t('league_type_euroleagues'), testID: 'euro-players' },
            ]}
            value={players_list}
            onChange={(chosen) => onChange({ players_list: chosen })}
            bottomWidth={100}
            fontSize={12}
          />
        </View>
      )}
      <View direction="row" alignItems="center" justify="space-between" spacing={2}>
        <Typography variant="h7">{translation.t('initial_credits_label')}</Typography>
        <Input
          type="amount"
          aria-label={translation.t('initial_credits_label')}
          min={0}
          value={credits}
          onChange={(amount) => onChange({ credits: Math.trunc(amount) })}
          minWidth={180}
          testID="new-strategy-credits"
        />
      </View>
    </View>
  );
}
