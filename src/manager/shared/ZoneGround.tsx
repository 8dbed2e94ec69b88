/*
 * Decides which colours lie behind a ranking's row and paints them. `rowColors` picks a pair by
 * zone and ownership, and `Ground` turns such a pair into a diagonal gradient.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { rgba, theme } from '@/components/MD';
import type { Colors, Zone } from './divisionRules';

const { light, main } = theme.palette.warning;
const own = '#776CFF';

/**
 * At full strength; whoever uses them adds the transparency.
 */
export const zoneColors = {
  promotion: ['#9FBE47', '#18A75C'],
  relegation: ['#FF7557', '#DD3C3C'],
  prize: [light, main],
} as const;

/**
 * Thins both ends alike: a promotion row gets an alpha of 0.4 if it is the user's own, otherwise
 * 0.2.
 */
const faded = ([from, to]: Colors, alpha: number): Colors => [rgba(from, alpha), rgba(to, alpha)];

/** What lies behind a team's row; nothing for most. */
export function rowColors(zone: Zone | undefined, isOwn: boolean): Colors | undefined {
  if (zone === 'promotion' || zone === 'relegation') return faded(zoneColors[zone], isOwn ? 0.4 : 0.2);
  if (zone === 'prize') return isOwn ? [rgba(light, 0.5), rgba(light, 0.4)] : faded([light, light], 0.2);
  if (!isOwn) return undefined;
  return [rgba(own, zone === 'last' ? 0.4 : 0.5), rgba(own, 0.5)];
}

/** Fills its box from one corner to the other. */
export function Ground({ colors }: { colors: Colors }) {
  return (
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={StyleSheet.absoluteFill}
    />
  );
}
