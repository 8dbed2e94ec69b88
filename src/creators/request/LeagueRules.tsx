import { CheckboxWithLabel, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useLeagueRules } from './useLeagueRules';

export function LeagueRules() {
  const { rules, toggleImbattibilita, toggleModDifesa } = useLeagueRules();
  return (
    <View spacing={0.5}>
      <Typography>{translation.t('league_rules_label')}</Typography>
      <View direction="row" wrap spacing={2}>
        <CheckboxWithLabel
          checked={rules.imbattibilita}
          label={translation.t('unbeaten_label')}
          onClick={toggleImbattibilita}
          spacing={1}
          testID="advice-rule-imbattibilita"
        />
        <CheckboxWithLabel
          checked={rules.modDifesa}
          label={translation.t('defense_modifier')}
          onClick={toggleModDifesa}
          spacing={1}
          testID="advice-rule-modDifesa"
        />
      </View>
    </View>
  );
}
