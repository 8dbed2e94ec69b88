import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PlatformView, theme, View } from '@/components/MD';
import type { Order } from '@/plain/rows';
import { FlashList } from '@/platform/FlashList';
import { ListCell } from '@/platform/ListCell';
import { useTicking } from '@/platform/useNow';
import type { ProbableLineups } from '@/store/records/seasons';
import type { AuthUser } from '@/store/slices/auth';
import { AdviceResponseDialog } from '../answer/AdviceResponseDialog';
import type { AdviceEntry, AdviceFilter } from '../rules/adviceRecords';
import { getAdviceFilters } from '../rules/getAdviceFilters';
import { getAdviceList } from '../rules/getAdviceList';
import { mayAnswer } from '../rules/mayAnswer';
import { nextQuestion } from '../rules/nextQuestion';
import { sortAdvice } from '../rules/sortAdvice';
import { AskCreators } from './AskCreators';
import { CreatorHeader } from './CreatorHeader';
import { DeleteAdviceDialog } from './DeleteAdviceDialog';
import { RequestsTitle } from './RequestsTitle';
import { SingleAdvice } from './SingleAdvice';
import type { Advice } from './useAdvice';

/** In ms: lives lapse and questions grow older while nothing else happens. */
const MINUTE = 60_000;

export interface AdviceBoardProps {
  user: AuthUser;
  /** The next match day, or the one before it as long as one of its requests is open. */
  day: number;
  /** Called when a request opens or closes. */
  onOpen: (isOpen: boolean) => void;
  lineups: ProbableLineups | undefined;
  advice: Advice;
  /** Under the last question, for what floats over the page. In px. */
  footRoom?: number;
}

/** A user's questions with their answers, or what a creator is asked. */
export function AdviceBoard({ user, day, onOpen, lineups, advice, footRoom = 24 }: AdviceBoardProps) {
  const { creator, experts, requests, myResponses, dayResponses, list } = advice;
  const isCreator = Boolean(user.creator_id);
  const now = useTicking(MINUTE);
  const { bottom } = useSafeAreaInsets();
  const [filter, setFilter] = useState<AdviceFilter>({
    premium: 'live',
    adviceType: ['tutti'],
    adviceState: isCreator ? 'pending' : 'mine',
  });
  const [order, setOrder] = useState<Order>(isCreator ? 'asc' : 'desc');
  const [opened, setOpened] = useState<AdviceEntry>();
  const [toDelete, setToDelete] = useState<AdviceEntry>();

  const entries = sortAdvice(
    getAdviceList(requests, filter, myResponses, dayResponses, user, experts),
    order,
  );

  /** Who waits in front of his question sees the answer come. The first one stays: later ones stand above it. */
  const isOpened = ({ advice_id, response }: AdviceEntry) =>
    advice_id === opened?.advice_id && (!opened.response || response?.id === opened.response.id);
  const shown = isCreator ? opened : (entries.findLast(isOpened) ?? opened);

  function changeFilter(next: AdviceFilter) {
    setFilter(next);
    // Creators' answers are not polled.
    if (next.adviceState === 'complete' && filter.adviceState !== 'complete') advice.rereadResponses();
  }

  function show(entry?: AdviceEntry) {
    setOpened(entry);
    onOpen(entry !== undefined);
  }

  /** The list shows a creator who has answered, the window who has asked. */
  function open(entry: AdviceEntry) {
    const asked = isCreator && requests.find(({ advice_id }) => advice_id === entry.advice_id);
    show(asked ? { ...entry, app_user: asked.app_user } : entry);
  }

  /** After a new answer the next question follows. */
  function closeAnswer(isNew = false) {
    show(isNew && opened ? nextQuestion(entries, opened, order) : undefined);
  }

  return (
    <>
      <FlashList
        data={entries}
        CellRendererComponent={ListCell}
        keyExtractor={({ id, response }) => `${id} ${response?.id}`}
        ItemSeparatorComponent={Gap}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + footRoom }]}
        ListHeaderComponent={
          <View pt={2} spacing={1}>
            {creator ? (
              <CreatorHeader
                filters={getAdviceFilters(isCreator, filter, changeFilter, requests, myResponses, user.uid)}
                {...{ filter, order, setOrder, creator, now }}
              />
            ) : null}
            {isCreator ? null : <AskCreators {...{ experts, requests, day, now }} user_id={user.uid} />}
            <RequestsTitle isCreator={isCreator} isEmpty={entries.length === 0} />
          </View>
        }
        renderItem={({ item }) => (
          <SingleAdvice
            adviceRequest={item}
            myRequests={filter.adviceState === 'mine'}
            creator_id={user.creator_id}
            onClick={open}
            onDeleteClicked={setToDelete}
            now={now}
          />
        )}
      />
      <AdviceResponseDialog
        adviceRequest={shown}
        onClose={closeAnswer}
        day={day}
        user={user}
        user_id={user.creator_id || user.uid}
        updatable={shown !== undefined && mayAnswer(shown, user)}
        isCreator={user.creator_id}
        probabili={lineups}
      />
      <DeleteAdviceDialog request={toDelete} list={list} onClose={() => setToDelete(undefined)} />
    </>
  );
}

const Gap = () => <PlatformView style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: 12 },
  content: {
    width: '100%',
    maxWidth: theme.breakpoints.values.md,
    alignSelf: 'center',
    paddingHorizontal: 16,
  },
});
