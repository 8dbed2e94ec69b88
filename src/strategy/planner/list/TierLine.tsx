/*
 * Draws the heading above a tier's players: a dot in the tier's colour and the tier's name. The
 * line itself is as wide as the table and scrolls with it, while the name inside is moved by the
 * shared offset and so stays at the left edge.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PlatformView, theme } from '@/components/MD';
import { CellCaption } from '@/players/table/cells/CellText';
import { useAppSelector } from '@/store/hooks';
import { getFasciaName } from '../../tiers';
import { tierFill } from '../cells/tierFills';

interface TierLineProps {
  fascia: number;
  xOffset: SharedValue<number>;
}

/** Opens a tier's section and names it, however far the table is scrolled sideways. */
export function TierLine({ fascia, xOffset }: TierLineProps) {
  const custom_fasce = useAppSelector(({ strategy }) => strategy.strategy?.custom_fasce);
  // Scrolled by 120 px, the name is shifted 120 px to the right, which cancels the movement
  // without a new React render.
  const following = useAnimatedStyle(() => ({ transform: [{ translateX: xOffset.get() }] }));
  return (
    <PlatformView style={styles.line}>
      <Animated.View style={[styles.name, following]}>
        <PlatformView style={[styles.dot, tierFill(fascia)]} />
        <CellCaption size="large">{getFasciaName(fascia, true, undefined, custom_fasce)}</CellCaption>
      </Animated.View>
    </PlatformView>
  );
}

/**
 * The line needs its own background: it sticks to the top while rows pass beneath it.
 */
const styles = StyleSheet.create({
  line: { height: 30, justifyContent: 'center', backgroundColor: theme.palette.background.primary },
  name: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, paddingLeft: 8 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
