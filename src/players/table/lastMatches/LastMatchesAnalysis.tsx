import { StyleSheet } from 'react-native';
import { PlatformView } from '@/components/MD';
import type { GamestatsRow } from '@/store/records/playerFile';
import { CELL_HEIGHT } from '../cells/Cell';
import { CellCaption } from '../cells/CellText';
import { type FormFigure, figureOf, getBarColor, getBarHeight, lastDays } from './bars';

interface LastMatchesAnalysisProps {
  /** Of one season. */
  games: readonly GamestatsRow[];
  /** The latest match day; unknown before the season's first. */
  nMatches?: number;
  /** How many match days to show. */
  n: number;
  type: FormFigure;
  /** Of a bar, in px, like the other measures. */
  width?: number;
  /** Of a full bar. */
  maxHeight?: number;
  header?: string;
}

/** A player's form as a bar for each match day, the oldest first. */
export function LastMatchesAnalysis({
  games,
  nMatches,
  n,
  type,
  width = 8,
  maxHeight = 16,
  header,
}: LastMatchesAnalysisProps) {
  return (
    <PlatformView style={styles.box}>
      {header ? <CellCaption>{header}</CellCaption> : null}
      <PlatformView style={styles.bars}>
        {lastDays(n, nMatches).map((day) => {
          const value = figureOf(games, day, type);
          const height = getBarHeight(type, value, maxHeight);
          const backgroundColor = getBarColor(type, value);
          const marginTop = maxHeight - height;
          return (
            <PlatformView key={day} style={[styles.bar, { width, height, marginTop, backgroundColor }]} />
          );
        })}
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  box: { width: 60, height: CELL_HEIGHT, alignItems: 'center' },
  /** Wider than the box where the bars are. */
  bars: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 1.6 },
  bar: { borderRadius: 2 },
});
