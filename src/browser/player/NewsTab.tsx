import { useGetNewsForPlayer } from '@/api/serverless/hooks';
import { Loaded } from '@/components/layout/Loaded';
import { NothingHere } from '@/components/layout/NothingHere';
import { View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { NewsArticle } from '@/store/records/news';
import { DisplayNewsList } from '../news/DisplayNewsList';

export function NewsTab({ player_id }: { player_id: string }) {
  return (
    <View p={2}>
      <Loaded of={[useGetNewsForPlayer({ player: player_id })]} minHeight={60}>
        {(news) => <PlayerNews news={news} />}
      </Loaded>
    </View>
  );
}

function PlayerNews({ news }: { news: NewsArticle[] }) {
  if (news.length > 0) return <DisplayNewsList singlePlayer newsPlayer={news} />;
  const title = translation.t('inbox_label');
  return (
    <>
      <ViewHeader size="large" iconType="icon" icon="mail" title={title} divider={false} />
      <NothingHere of="words" text={translation.t('no_news_for_this_text')} top={24} isFarDown />
    </>
  );
}
