import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useGetExperts, useGetPublicStrategies } from '@/api/main/hooks';
import { Dialog, rgba, useCloseThen, View } from '@/components/MD';
import { AllCreators } from '@/creators/AllCreators';
import { type CreatorEntry, creatorEntries, publicStrategyOf } from '@/creators/creatorEntries';
import { NotPublishedDialog } from '@/creators/NotPublishedDialog';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { plannedStrategies } from '@/store/plannedStrategies';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setUnarchiveModal } from '@/store/slices/appGeneral';
import { CreateEmptyStrategy } from './CreateEmptyStrategy';
import { OwnStrategies } from './OwnStrategies';
import { PublishedStrategies } from './PublishedStrategies';
import { selectionOf } from './selection';

interface SelectStrategyModalProps {
  open: boolean;
  onClose: () => void;
  /** The user's, of every season. */
  strategies: readonly Strategy[];
  /** Where the page that creates a strategy leads afterwards: back into the auction, or to the planner. */
  from: 'Asta' | 'Strategie';
}

/** Changes the open strategy to another of one's own or to one that a creator has published. */
export function SelectStrategyModal({ open, ...props }: SelectStrategyModalProps) {
  return open ? <OpenSelection {...props} /> : null;
}

function OpenSelection({ onClose, strategies, from }: Omit<SelectStrategyModalProps, 'open'>) {
  const navigation = useNavigation();
  const [experts] = useGetExperts();
  const [published] = useGetPublicStrategies();
  const dispatch = useAppDispatch();
  const { closeThen, onGone } = useCloseThen(onClose);
  const creditsPreference = useAppSelector(({ persisted }) => persisted.creditsPreference);
  const openStrategy = useAppSelector(({ strategy }) => strategy.strategy);
  const [selection, setSelection] = useState(() => selectionOf(openStrategy));

  const [notPublished, setNotPublished] = useState<CreatorEntry>();

  const own = plannedStrategies(strategies);
  const selectable = selection.kind === 'own' ? own : published;
  const selected = selectable?.find(({ strategy_id }) => strategy_id === selection.strategy_id);
  const creator_id = selection.kind === 'published' ? selection.creator_id : undefined;

  function selectCreator(creator: CreatorEntry) {
    const first = publicStrategyOf(creator, published);
    if (!first) {
      setNotPublished(creator);
      return;
    }
    const { strategy_id } = first;
    setSelection({ kind: 'published', strategy_id, creator_id: creator.expert_id });
  }

  function openSelected() {
    if (!selected) return;
    const preferred = selection.kind === 'published' && creditsPreference?.[selected.strategy_id];
    // Building the planner's table anew would hold the dialog on the screen.
    closeThen(() => selectStrategy(preferred ? { ...selected, credits: preferred } : selected));
  }

  const openArchive = () => closeThen(() => dispatch(setUnarchiveModal(true)));

  function createStrategy() {
    onClose();
    navigation.navigate('Crea Nuova Strategia', { from, importFromCreator: false });
  }

  return (
    <Dialog
      open
      onClose={onClose}
      onGone={onGone}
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
      {/* In here, since iOS opens a second window only out of the first. */}
      {notPublished ? (
        <NotPublishedDialog creator={notPublished} onClose={() => setNotPublished(undefined)} />
      ) : null}
    </Dialog>
  );
}
