/*
 * Lists the rules of the training from a fixed table, one entry with icon and text for each pair.
 */
import { assets } from '@/assets';
import { PlatformView } from '@/components/MD';
import { translation } from '@/i18n';
import { TrainingRuleEntry } from '../../shared/TrainingRuleEntry';

const { light, colored } = assets.icons;

/**
 * The order here is the order on the page. The const assertion keeps the keys literal, so
 * translation.t gets known keys and not just strings.
 */
const rules = [
  ['train_players_randomly_text', light.users],
  ['bonus_malus_random_text', light.cone],
  ['bonus_player_label', colored.bonus],
  ['malus_player_label', colored.malus],
] as const;

export function TrainingRules() {
  return (
    <PlatformView style={{ gap: 16 }}>
      {rules.map(([key, icon]) => (
        <TrainingRuleEntry key={key} icon={icon} text={translation.t(key)} />
      ))}
    </PlatformView>
  );
}
