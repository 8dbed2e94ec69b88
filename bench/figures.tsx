/*
 * Lists what is drawn to compare the app's own components with plain ones. Each figure pairs two
 * components that differ in the part under test, and each of them draws a thousand such parts,
 * since a single one would be too quick to time. The measuring code mounts them and hands them the
 * round.
 */
import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useGetNotificationPreference } from '@/api/main/hooks';
import { View as KitView, Typography } from '@/components/MD';

type Drawn = ComponentType<{ round: number }>;

export interface Figure {
  name: string;
  /** "draw" begins with an empty page each time, "redraw" changes `round` in what is there already. */
  kind: 'draw' | 'redraw';
  /**
   * Both get the same round and should show the same amount of content, or the ratio between them
   * says nothing about the part under test.
   */
  measured: Drawn;
  baseline: Drawn;
  /** How many times the baseline it may take. */
  mostTimes?: number;
}

/**
 * Made once for the module, so the plain parts reuse the same style objects in every round.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', padding: 8, backgroundColor: '#251A86' },
  text: { fontSize: 14, color: '#F4F2FF' },
});

/**
 * Makes a component out of a function that draws one part. The index serves as the key, and the
 * round is passed on so that parts which show it change with each redraw.
 */
function thousand(draw: (index: number, round: number) => ReactElement): Drawn {
  return ({ round }) => Array.from({ length: 1000 }, (_, index) => draw(index, round));
}

/**
 * Draws bare text, so that the hook is nearly all that sets it apart from its counterpart. The
 * round in the text makes every redraw change the page.
 */
function CachedQuery({ round }: { round: number }) {
  const [preferences] = useGetNotificationPreference();
  return `${preferences?.length} ${round}`;
}

function NoQuery({ round }: { round: number }) {
  return `1 ${round}`;
}

export const figures: Figure[] = [
  {
    name: '1,000 kit boxes against plain ones',
    kind: 'draw',
    measured: thousand((index) => <KitView key={index} direction="row" p={1} backgroundColor="secondary" />),
    baseline: thousand((index) => <View key={index} style={styles.box} />),
    mostTimes: 2,
  },
  {
    name: '1,000 kit texts against plain ones',
    kind: 'draw',
    measured: thousand((index) => (
      <Typography key={index} variant="body1" color="light">
        {index}
      </Typography>
    )),
    baseline: thousand((index) => (
      <Text key={index} style={styles.text}>
        {index}
      </Text>
    )),
    mostTimes: 2,
  },
  {
    name: '1,000 cached queries drawn again, against parts without',
    kind: 'redraw',
    measured: thousand((index, round) => <CachedQuery key={index} round={round} />),
    baseline: thousand((index, round) => <NoQuery key={index} round={round} />),
  },
];
