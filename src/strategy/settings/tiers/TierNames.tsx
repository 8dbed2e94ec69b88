import { useWindowDimensions } from 'react-native';
import { Button, FailureLine, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { tiersOf } from '../../values/tiersOf';
import { TierNameRow } from './TierNameRow';
import type { useTierNames } from './useTierNames';

type TierNamesProps = Omit<ReturnType<typeof useTierNames>, 'saveAll'>;

export function TierNames({ names, leaving, failure, rename, complete, add, remove }: TierNamesProps) {
  const { width } = useWindowDimensions();
  const columnWidth = Math.min(width, LARGEST_WIDTH) / 4;
  return (
    <>
      <View direction="row" spacing={1} pl={6} pb={1}>
        <ColumnTitle width={columnWidth}>{translation.t('default_name_label')}</ColumnTitle>
        <ColumnTitle>{translation.t('custom_label')}</ColumnTitle>
      </View>
      <View scrollable spacing={1} pl={1} style={{ height: LIST_HEIGHT }}>
        {tiersOf(names).map((fascia) => (
          <TierNameRow
            key={fascia}
            fascia={fascia}
            name={names[fascia]?.name ?? ''}
            columnWidth={columnWidth}
            isLeaving={fascia === leaving}
            onRename={(name) => rename(fascia, name)}
            onLeaveField={complete}
            onRemove={() => remove(fascia)}
          />
        ))}
      </View>
      <View pt={2} spacing={1} alignItems="center">
        <Button startIcon="add" variant="outlined" color="info" onClick={add} testID="add-tier">
          Aggiungi Fascia
        </Button>
        <FailureLine>{failure}</FailureLine>
      </View>
    </>
  );
}

/** All in px. */
const LIST_HEIGHT = 300;
const LARGEST_WIDTH = 560;

function ColumnTitle({ width, children }: { width?: number; children: string }) {
  return (
    <Typography variant="h8" color="textSecondary" noWrap style={{ width }}>
      {children}
    </Typography>
  );
}
