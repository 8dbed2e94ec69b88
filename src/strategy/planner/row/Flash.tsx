import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUpdateElement } from '@/store/slices/appGeneral';

/** In ms. An edit may move the player out of view; his row then lights up where the table has scrolled to. */
const TIME_TO_MOVE = 300;

/** Lights up behind a player's cells when he has just been edited. */
export function Flash({ player_id }: { player_id: string }) {
  const dispatch = useAppDispatch();
  const isUpdated = useAppSelector(({ appGeneral }) => appGeneral.updatedElement === player_id);
  const [flashes, setFlashes] = useState(0);

  useEffect(() => {
    if (!isUpdated) return;
    setFlashes((count) => count + 1);
    const timer = setTimeout(() => dispatch(setUpdateElement(null)), TIME_TO_MOVE);
    return () => clearTimeout(timer);
  }, [dispatch, isUpdated]);

  return flashes > 0 ? <Animated.View key={flashes} pointerEvents="none" style={styles.light} /> : null;
}

const flash = css.keyframes({
  '0%': { opacity: 0 },
  '17%': { opacity: 1 },
  '58%': { opacity: 1 },
  '100%': { opacity: 0 },
});

const styles = {
  light: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(4, 116, 231, 0.4)',
    opacity: 0,
    animationName: flash,
    animationDuration: 1200,
  },
} as const;
