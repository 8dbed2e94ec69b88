import { StyleSheet } from 'react-native';
import { CircularProgress, PlatformView, Typography } from '@/components/MD';
import { LastMatchesAnalysis } from '@/players/table/lastMatches/LastMatchesAnalysis';
import { type BothSides, type ComparedSide, lastPlayedDay } from './comparedSides';

interface LastMatchComparisonProps {
  type: 'mv' | 'bonus-malus';
  title: string;
  sides: BothSides;
  /** The current season's next match day, once it is known. */
  nextDay?: number;
}

/** Both players' last ten match days, each in the season that is shown of him. */
export function LastMatchComparison({ type, title, sides, nextDay }: LastMatchComparisonProps) {
  const [left, right] = sides;
  return (
    <PlatformView style={styles.row}>
      <Form side={left} type={type} nextDay={nextDay} />
      <Typography align="center" style={styles.title}>
        {title}
      </Typography>
      <Form side={right} type={type} nextDay={nextDay} />
    </PlatformView>
  );
}

interface FormProps extends Pick<LastMatchComparisonProps, 'type' | 'nextDay'> {
  side: ComparedSide;
}

function Form({ side, type, nextDay }: FormProps) {
  return (
    <PlatformView style={styles.form}>
      {side.isLoading ? (
        <CircularProgress size="small" />
      ) : (
        <LastMatchesAnalysis
          type={type}
          games={side.record?.gamestats ?? []}
          nMatches={lastPlayedDay(side.season, nextDay)}
          n={10}
          maxHeight={24}
          width={BAR_WIDTH}
        />
      )}
    </PlatformView>
  );
}

/** Ten of them fit beside each other's on a phone of 320 px. */
const BAR_WIDTH = 9;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  form: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  title: { width: 64 },
});
