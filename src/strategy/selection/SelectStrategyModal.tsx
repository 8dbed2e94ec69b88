import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useGetExperts, useGetPublicStrategies } from '@/api/main/hooks';
import { selectStrategy } from '@/auth/selectStrategy';
import { Dialog, rgba, View } from '@/components/MD';
import { AllCreators } from '@/creators/AllCreators';
import { type CreatorEntry, creatorEntries, publicStrategyOf } from '@/creators/creatorEntries';
import type { Strategy } from '@/store/records/strategies';
import { setNotAvailableModal, setUnarchiveModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { afterDialog } from '../settings/afterDialog';
import { CreateEmptyStrategy } from './CreateEmptyStrategy';
import { OwnStrategies } from './OwnStrategies';
import { PublishedStrategies } from './PublishedStrategies';
import { plannedStrategies, selectionOf } from './selection';

interface SelectStrategyModalProps {
  open: boolean;
  onClose: () => void;
  /** The user's, of every season. */
  strategies: readonly Strategy[];
  /** Where the page that creates a strategy leads afterwards: back into the auction, or to the planner. */
  from: 'Asta' | 'Strategie';
}

/** In ms: the dialog is gone before the planner's table is built anew. */
const TIME_TO_CLOSE = 100;

/** Changes the open strategy to another of one's own or to one that a creator has published. */
export function SelectStrategyModal({ open, ...props }: SelectStrategyModalProps) {
  return open ? <OpenSelection {...props} /> : null;
}

function OpenSelection({ onClose, strategies, from }: Omit<SelectStrategyModalProps, 'open'>) {
  const navigation = useNavigation();
  const [experts] = useGetExperts();
  const [published] = useGetPublicStrategies();
  const [selection, setSelection] = useState(() => selectionOf(store.getState().strategy.strategy));

  const own = plannedStrategies(strategies);
  const selectable = selection.kind === 'own' ? own : published;
  const selected = selectable?.find(({ strategy_id }) => strategy_id === selection.strategy_id);
  const creator_id = selection.kind === 'published' ? selection.creator_id : undefined;

  function selectCreator(creator: CreatorEntry) {
    const first = publicStrategyOf(creator, published);
    if (!first) {
      store.dispatch(setNotAvailableModal(creator));
      return;
    }
    const { strategy_id } = first;
    setSelection({ kind: 'published', strategy_id, creator_id: creator.expert_id });
  }

  function openSelected() {
    if (!selected) return;
    onClose();
    const { creditsPreference } = store.getState().persisted;
    const preferred = selection.kind === 'published' && creditsPreference?.[selected.strategy_id];
    setTimeout(
      () => selectStrategy(preferred ? { ...selected, credits: preferred } : selected),
      TIME_TO_CLOSE,
    );
  }

  function openArchive() {
    onClose();
    afterDialog(() => store.dispatch(setUnarchiveModal(true)));
  }

  function createStrategy() {
    onClose();
    navigation.navigate('Crea Nuova Strategia', { from, importFromCreator: false });
  }

  return (
    <Dialog
      open
      onClose={onClose}
      title="Seleziona Fascia"
      actionButtonText="Seleziona"
      actionButtonDisabled={!selected}
      actionClick={openSelected}
      hideCloseButton
      testID="select-strategy"
    >
      <View spacing={2}>
        <CreateEmptyStrategy onPress={createStrategy} />
        <OwnStrategies
          strategies={own}
          selected={selection.kind === 'own' ? selection.strategy_id : undefined}
          onSelect={(strategy_id) => setSelection({ kind: 'own', strategy_id })}
          onOpenArchive={own.length < strategies.length ? openArchive : undefined}
        />
        <View borderTop={`solid 1px ${rgba('white', 0.1)}`}>
          <AllCreators
            experts={published && creatorEntries(experts, published)}
            showActive
            wrap
            selection
            selectedCreator={creator_id}
            pxTitle={0}
            pxContent={0}
            onClick={selectCreator}
          />
        </View>
        {creator_id === undefined ? null : (
          <PublishedStrategies
            creator={experts?.find(({ expert_id }) => expert_id === creator_id)}
            strategies={published?.filter(({ app_user }) => app_user.creator_id === creator_id)}
            selected={selection.strategy_id}
            onSelect={(strategy_id) => setSelection({ kind: 'published', strategy_id, creator_id })}
          />
        )}
      </View>
    </Dialog>
  );
}
