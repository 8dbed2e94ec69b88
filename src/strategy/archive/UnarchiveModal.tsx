/*
 * A flag in the store decides whether the archive is mounted at all. The archive lists the
 * strategies whose season differs from appConfig.nextSeason, and pressing a row stores that
 * strategy, which mounts the confirmation on top. The confirmation reports back which row is busy,
 * and its success clears the flag, closing both dialogs together.
 */
import { useState } from 'react';
import { useGetStrategies } from '@/api/main/hooks';
import { Loaded } from '@/components/layout/Loaded';
import { NothingHere } from '@/components/layout/NothingHere';
import { Button, Dialog, Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Strategy } from '@/store/records/strategies';
import { setUnarchiveModal } from '@/store/slices/appGeneral';
import { useIsShown } from '../dialogs/useIsShown';
import { ConfirmUnarchive } from './ConfirmUnarchive';

/** Brings strategies of past seasons back into use. */
export function UnarchiveModal() {
  const isOpen = useAppSelector(({ appGeneral }) => appGeneral.unarchiveModal);
  // Closing unmounts the archive, so each opening starts with nothing chosen and nothing busy.
  return isOpen ? <Archive /> : null;
}

function Archive() {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<Strategy>();
  // Kept here and not in the confirmation, so that the row still shows its progress when the
  // confirmation is closed while the request runs.
  const [busyId, setBusyId] = useState<string>();
  // Read when the request ends. Without it, a request that outlives this archive would clear the
  // flag and could shut one that was opened again meanwhile.
  const isShown = useIsShown();
  const close = () => dispatch(setUnarchiveModal(false));

  return (
    <Dialog
      open
      onClose={close}
      title="Disarchivia Strategie"
      subTitle="Abbiamo archiviato le strategie degli anni passati, da qui puoi disarchivare le strategie che vuoi continuare ad utilizzare"
      minWidth="sm"
      noActions
      testID="unarchive"
    >
      <Loaded of={[useGetStrategies()]} minHeight={120}>
        {(strategies) => (
          <ArchivedStrategies
            strategies={strategies.filter(({ season }) => season !== appConfig.nextSeason)}
            busyId={busyId}
            onChoose={setChosen}
          />
        )}
      </Loaded>
      {chosen ? (
        <ConfirmUnarchive
          strategy={chosen}
          onBusy={(isBusy) => setBusyId(isBusy ? chosen.strategy_id : undefined)}
          onClose={() => setChosen(undefined)}
          onDone={() => isShown.current && close()}
        />
      ) : null}
    </Dialog>
  );
}

interface ArchivedStrategiesProps {
  strategies: readonly Strategy[];
  /** Of the strategy that is being brought back. */
  busyId?: string;
  onChoose: (strategy: Strategy) => void;
}

function ArchivedStrategies({ strategies, busyId, onChoose }: ArchivedStrategiesProps) {
  // Also reached when there are strategies but all of them are of the next season, since the
  // filter has run before.
  if (strategies.length === 0) {
    return <NothingHere of="auction" text="Nessuna strategia archiviata trovata." top={0} />;
  }
  return (
    <View spacing={1}>
      {strategies.map((strategy) => (
        <View key={strategy.strategy_id} direction="row" alignItems="center" spacing={1}>
          <Typography variant="h7" style={{ flex: 1 }}>
            {strategy.strategy_name}
          </Typography>
          <Button
            size="small"
            color="info"
            loading={strategy.strategy_id === busyId}
            onClick={() => onChoose(strategy)}
            aria-label={`Disarchivia ${strategy.strategy_name}`}
          >
            Disarchivia
          </Button>
        </View>
      ))}
    </View>
  );
}
