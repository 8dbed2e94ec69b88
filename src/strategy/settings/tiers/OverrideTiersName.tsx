import { useWindowDimensions } from 'react-native';
import { Button, Dialog, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { TierNameRow } from './TierNameRow';
import { tiersToName } from './tierNames';
import { useTierNames } from './useTierNames';

interface OverrideTiersNameProps {
  strategy: Strategy;
  onClose: () => void;
}

export function OverrideTiersName({ strategy, onClose }: OverrideTiersNameProps) {
  const { names, leaving, rename, complete, add, remove, saveAll } = useTierNames(strategy);
  const { width } = useWindowDimensions();
  const columnWidth = Math.min(width, LARGEST_WIDTH) / 4;

  function close() {
    saveAll();
    onClose();
  }

  return (
    <Dialog
      open
      onClose={close}
      title={translation.t('modify_slot_names_label')}
      noActions
      flexChildren
      paddingContainer={0}
      paperStyle={{ maxHeight: 500 }}
      testID="tier-names"
    >
      <View direction="row" spacing={1} pl={6} pb={1}>
        <ColumnTitle width={columnWidth}>{translation.t('default_name_label')}</ColumnTitle>
        <ColumnTitle>{translation.t('custom_label')}</ColumnTitle>
      </View>
      <View scrollable spacing={1} pl={1} style={{ height: LIST_HEIGHT }}>
        {tiersToName(names).map((fascia) => (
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
      <View pt={2} alignItems="center">
        <Button startIcon="add" variant="outlined" color="info" onClick={add} testID="add-tier">
          Aggiungi Fascia
        </Button>
      </View>
    </Dialog>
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
