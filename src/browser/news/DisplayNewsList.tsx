import { CircularProgress, View } from '@/components/MD';
import type { NewsArticle } from '@/store/records/news';
import { DisplaySingleNews } from './DisplaySingleNews';
import { InboxNews } from './InboxNews';
import { playerRows } from './newsRows';
import { useReading } from './useReading';

interface DisplayNewsListProps {
  /** Shows `newsPlayer`, the news about one player, in place of the inbox. */
  singlePlayer?: boolean;
  newsPlayer?: readonly NewsArticle[];
}

/** News as cards that unfold. */
export function DisplayNewsList({ singlePlayer = false, newsPlayer }: DisplayNewsListProps) {
  return singlePlayer ? <PlayerNews articles={newsPlayer} /> : <InboxNews />;
}

/** Few enough to be drawn all at once: the player's sheet scrolls them with the rest. */
function PlayerNews({ articles }: { articles?: readonly NewsArticle[] }) {
  const { reading, toggle } = useReading();
  if (!articles || !reading) return <CircularProgress />;
  return (
    <View fullWidth spacing={1.25}>
      {playerRows(articles, reading).map((row) => (
        <DisplaySingleNews key={row.id} articleData={row} onClick={toggle} singlePlayer />
      ))}
    </View>
  );
}
