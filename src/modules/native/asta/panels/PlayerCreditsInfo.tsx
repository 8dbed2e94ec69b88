import { StyleSheet } from 'react-native';
import { PlatformView, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { selectActivePlayer } from '@/modules/shared/asta/selectors';
import { plannedPrice } from '@/plain/percentages';
import { useAppSelector } from '@/store/hooks';
import { getFasciaColor, getFasciaName } from '@/strategy/tiers';
import { averagePrice } from './averagePrice';
import { CloseBannerButton } from './CloseBannerButton';
import { PlayerInfoIndice } from './PlayerInfoIndice';

/** What the person plans for the player in play, and what others pay for him, in the league's credits. */
export function PlayerCreditsInfo() {
  const player = useAppSelector(selectActivePlayer);
  const league = useAppSelector(({ asta }) => asta.asta);
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const planned = useAppSelector((state) => player && state.strategy.playerStrategy?.[player.player_id]);
  if (!player || !league) return null;
  const tier = planned?.fascia ?? 0;
  const tierName = getFasciaName(tier, true, undefined, strategy?.custom_fasce);
  const isUnset = tierName === undefined || tierName === '-';
  return (
    <PlatformView style={styles.column}>
      <PlatformView style={styles.top}>
        <View
          centerCenter
          borderRadius={3}
          {...(isUnset ? { backgroundColor: 'dark' } : { gradient: getFasciaColor(tier) })}
          style={styles.tier}
        >
          <Typography variant="h8" noWrap>
            {isUnset ? translation.t('unset_slot') : tierName}
          </Typography>
        </View>
        <CloseBannerButton />
      </PlatformView>
      <PlatformView style={styles.prices}>
        <PlayerInfoIndice
          title={translation.t('price_cardtable_header')}
          value={plannedPrice(planned, league.num_credits) || 1}
          color="contrast"
          valueColor="black"
          width={60}
        />
        <PlayerInfoIndice
          title="PMA"
          value={averagePrice(player, league, strategy?.period)}
          color={theme.palette.background.secondary}
          valueColor="white"
          width={75}
        />
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  column: { gap: 5 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tier: { flex: 1, height: 24, borderWidth: 1, borderColor: rgba('white', 0.25) },
  prices: { flexDirection: 'row', gap: 5 },
});
