/*
 * Explains the colours of a division's table, one line for each zone, with swatches taken from
 * `zoneColors`. The first line names the division to be promoted to or, where there is none, the
 * prizes of the first two places. The second appears only where there is a relegation.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { BRVLeaderboard } from '@/api/game/rankings';
import { assets } from '@/assets';
import { Icon, PlatformView, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Colors } from './divisionRules';
import { Ground, zoneColors } from './ZoneGround';

/** What the table's colours mean. */
export function RankingLegenda({ promotion, relegation }: Pick<BRVLeaderboard, 'promotion' | 'relegation'>) {
  // Kept once and placed twice in the prize line, as a React element may be reused.
  const dollar = <Icon src={assets.icons.colored.dollar} fontSize={12} resizeMode="contain" />;
  return (
    <View spacing={1} p={2}>
      {promotion ? (
        <LegendLine colors={zoneColors.promotion}>
          <Typography variant="body2">{translation.t('promoted_to', { promotion })}</Typography>
        </LegendLine>
      ) : (
        <LegendLine colors={zoneColors.prize}>
          <Typography variant="body2">Il 1º vince 2 </Typography>
          {dollar}
          <Typography variant="body2">, il 2º vince 1 </Typography>
          {dollar}
        </LegendLine>
      )}
      {relegation ? (
        <LegendLine colors={zoneColors.relegation}>
          <Typography variant="body2">{translation.t('relegated_to', { relegation })}</Typography>
        </LegendLine>
      ) : null}
    </View>
  );
}

/**
 * `Ground` fills its parent absolutely and has no size of its own, so the swatch must give it one.
 */
function LegendLine({ colors, children }: { colors: Colors; children: ReactNode }) {
  return (
    <PlatformView style={styles.legend}>
      <PlatformView style={styles.swatch}>
        <Ground colors={colors} />
      </PlatformView>
      {children}
    </PlatformView>
  );
}

/**
 * The swatch is thinned as a whole, because it gets the colours at full strength; `rowColors` puts
 * the transparency into the colours instead.
 */
const styles = StyleSheet.create({
  legend: { flexDirection: 'row', alignItems: 'center' },
  swatch: { width: 20, height: 20, marginRight: 8, opacity: 0.3 },
});
