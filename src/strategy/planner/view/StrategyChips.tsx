import { Pressable, StyleSheet } from 'react-native';
import { useGetExperts } from '@/api/main/hooks';
import { assets } from '@/assets';
import { Icon, Image, NameLine, PlatformView, rgba, Typography } from '@/components/MD';
import type { Strategy } from '@/store/records/strategies';

interface StrategyChipProps {
  strategy: Strategy;
  /** Whose public strategy it is. */
  creator_id?: string;
  onPress: () => void;
}

export function StrategyChip({ strategy, creator_id, onPress }: StrategyChipProps) {
  const [creators] = useGetExperts();
  const creator = creators?.find(({ expert_id }) => expert_id === creator_id);
  return (
    <Pressable role="button" onPress={onPress} style={styles.chip}>
      <PlatformView style={styles.badge}>
        {creator ? (
          <Image src={creator.profile_image} width={34} height={34} />
        ) : (
          <Icon name="edit_note" fontSize="medium" />
        )}
      </PlatformView>
      <NameLine variant="h7" style={styles.name}>
        {strategy.strategy_name}
      </NameLine>
      <Icon name="expand_more" fontSize="medium" />
    </Pressable>
  );
}

interface SettingsChipProps {
  strategy: Strategy;
  onPress: () => void;
}

/** The strategy's credits and rules, which open all its settings. */
export function SettingsChip({ strategy: { credits, strategy_type }, onPress }: SettingsChipProps) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.chip} testID="strategy-settings-chip">
      <Icon src={assets.general.coin_small} fontSize={16} />
      <Typography variant="h7">{credits}</Typography>
      <PlatformView style={styles.divider} />
      <Typography variant="h7" capitalize noWrap style={styles.rules}>
        {strategy_type}
      </Typography>
      <Icon name="edit" fontSize="small" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flex: 1,
    height: 44,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 22,
    backgroundColor: '#283593',
  },
  badge: {
    width: 34,
    height: 34,
    borderRadius: 17,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rgba('white', 0.12),
  },
  name: { flex: 1 },
  rules: { flexShrink: 1 },
  divider: { width: 1, height: 20, backgroundColor: rgba('white', 0.3) },
});
