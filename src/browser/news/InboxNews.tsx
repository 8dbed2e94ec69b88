/*
 * Draws the inbox as one recycled list of headers and cards, from either the new or the archived
 * news. The store says which of the two is chosen, and the archive is requested when it is. The
 * news, the archive and the reading state pass through `archivedRows` or `newRows`, which give the
 * items in order. Failures and loading are dealt with first, so the list is built from complete
 * data.
 */
import { StyleSheet } from 'react-native';
import { useGetAllArchivedNews } from '@/api/serverless/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { NothingHere } from '@/components/layout/NothingHere';
import { CircularProgress, PlatformView, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { FlashList } from '@/platform/FlashList';
import { useAppSelector } from '@/store/hooks';
import { DisplaySingleNews } from './DisplaySingleNews';
import { isArticle, isHeader, type NewsInboxItem } from './NewsRow';
import { archivedRows, newRows } from './newsRows';
import { useNewsList } from './useNewsList';
import { useReading } from './useReading';

/**
 * Headers have no id and go by their title, so two headers in one list must not share a title.
 */
const keyOf = (item: NewsInboxItem) => (isHeader(item) ? item.title : String(item.id));
/**
 * Keeps headers and cards in separate recycling pools, so that a header's view is not reused for a
 * card.
 */
const typeOf = (item: NewsInboxItem) => (isHeader(item) ? 'header' : 'card');
/**
 * Reads `styles` from further down, which works because it runs at render, when the whole module
 * has been evaluated.
 */
const Gap = () => <PlatformView style={styles.gap} />;

/** The new or the archived news, as the inbox has it chosen. */
export function InboxNews() {
  const isArchive = useAppSelector((state) => state.news.archivedSelected ?? false);
  const followed = useAppSelector((state) => state.news.allPlayerFollowed);
  const { news, retry } = useNewsList();
  const [archived, archiveStatus, askArchive] = useGetAllArchivedNews({ skip: !isArchive });
  const { reading, toggle } = useReading();

  // Failures come before the spinner: after a failed request `news` can be missing too, and the
  // spinner would then turn without end.
  if (retry) return <LoadFailure onRetry={retry} />;
  if (isArchive && !archived && archiveStatus === 'rejected') return <LoadFailure onRetry={askArchive} />;
  if (!news || !reading) {
    return (
      <View flex1 centerCenter>
        <CircularProgress />
      </View>
    );
  }
  // The archive is still on its way here, as its failure was caught above. Without this line the
  // code below would fall to `newRows` and show new articles under the archive's chip.
  if (isArchive && !archived) return null;
  const items = archived ? archivedRows(news, archived, reading) : newRows(news, followed ?? [], reading);
  // Headers and the "nothing new" card do not count as news. From a header and that card, the list
  // keeps the first item alone, and the footer says that there is nothing. With no items at all,
  // `slice` gives an empty list and the footer still shows.
  const isEmpty = !items.some((item) => !isHeader(item) && isArticle(item));
  return (
    <FlashList
      // Each view starts at its top.
      key={isArchive ? 'archived' : 'new'}
      data={isEmpty ? items.slice(0, 1) : items}
      keyExtractor={keyOf}
      getItemType={typeOf}
      ItemSeparatorComponent={Gap}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      ListFooterComponent={
        isEmpty ? (
          <NothingHere
            of="words"
            text={translation.t(isArchive ? 'no_news_selected_filters_text' : 'no_new_news_message')}
            top={48}
          />
        ) : null
      }
      renderItem={({ item }) =>
        isHeader(item) ? (
          <ViewHeader {...headerLook} {...item} title={translation.t(item.title)} />
        ) : (
          // A card keeps its height while it folds: it cannot become another article's.
          <DisplaySingleNews key={item.id} articleData={item} onClick={toggle} />
        )
      }
    />
  );
}

/**
 * Spread before the item, so a header's own fields win over these. The translated title comes
 * last, since the item's title is a translation key.
 */
const headerLook = { size: 'small', divider: false, py: 0.5 } as const;

const styles = StyleSheet.create({
  gap: { height: 10 },
  content: {
    width: '100%',
    maxWidth: theme.breakpoints.values.md,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingBottom: 24,
  },
});
