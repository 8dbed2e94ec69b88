/*
 * Draws a table with one row for each entry that bonusRows derives from the match, its kind, the
 * two teams and the live points. Home's value stands on the left, the title in the middle and
 * away's value on the right. The values are shown as they come; nothing is added up here.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { BRVMatch, LivePoints, PlayingTeams } from '@/store/records/game';
import type { MatchDayKind } from '../../shared/matchSides';
import { type BonusRow, bonusRows } from './bonusRows';

interface BonusRecapProps {
  match: BRVMatch;
  type: MatchDayKind;
  teams: PlayingTeams;
  pointsData?: LivePoints;
}

/** What is added to the players' scores. */
export function BonusRecap({ match, type, teams, pointsData }: BonusRecapProps) {
  // Rows are keyed by their title, so no two rows of one match may share a title.
  return (
    <View divider>
      {bonusRows(match, type, teams, pointsData).map((row) => (
        <BonusRecapRow key={row.title} {...row} />
      ))}
    </View>
  );
}

function BonusRecapRow({ title, home, away }: BonusRow) {
  return (
    <PlatformView style={styles.row}>
      <Value testID="bonus-home">{home}</Value>
      <PlatformView style={styles.title}>
        <Typography variant="h9" fontSize={11} weight={400} color="textSecondary" align="center">
          {translation.t(title)}
        </Typography>
      </PlatformView>
      <Value testID="bonus-away">{away}</Value>
    </PlatformView>
  );
}

/**
 * Only texts are measured: '+1.5' has four characters and keeps h7, '+10.5' has five and takes the
 * h8 variant. A number keeps h7 however long it is.
 */
const Value = ({ children, testID }: { children: string | number; testID: string }) => (
  <PlatformView style={styles.value} testID={testID}>
    <Typography
      variant={typeof children === 'string' && children.length > 4 ? 'h8' : 'h7'}
      color="textSecondary"
    >
      {children}
    </Typography>
  </PlatformView>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 6 },
  title: { flex: 1, paddingHorizontal: 8 },
  value: {
    minWidth: 40,
    minHeight: 26,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: rgba('white', 0.1),
  },
});
