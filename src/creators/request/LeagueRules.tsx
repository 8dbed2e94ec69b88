import { CheckboxWithLabel, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useLeagueRules } from './useLeagueRules';

const labels = [
  ['imbattibilita', 'unbeaten_label'],
  ['modDifesa', 'defense_modifier'],
] as const;

export function LeagueRules() {
  const { rules, toggle } = useLeagueRules();
  return (
    <View spacing={0.5}>
      <Typography>{translation.t('league_rules_label')}</Typography>
      <View direction="row" wrap spacing={2}>
        {labels.map(([rule, label]) => (
          <CheckboxWithLabel
            key={rule}
            checked={rules[rule]}
            label={translation.t(label)}
            onClick={() => toggle(rule)}
            spacing={1}
            testID={`advice-rule-${rule}`}
          />
        ))}
      </View>
    </View>
  );
}
