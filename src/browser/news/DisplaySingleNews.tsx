import { memo, type ReactNode } from 'react';
import { compare, rgba, Transition, Typography, theme, View, type ViewProps } from '@/components/MD';
import { translation } from '@/i18n';
import { NewsBody } from './NewsBody';
import { NewsPreview } from './NewsPreview';
import { isArticle, type NewsCard, type NewsRow } from './NewsRow';

interface DisplaySingleNewsProps {
  articleData: NewsCard;
  /** A tap anywhere on the card; without it, the card is a picture of the article. */
  onClick?: (article: NewsRow) => void;
  /** The card lies in the sheet of the player that it is about. */
  singlePlayer?: boolean;
}

/** The one card that draws news, wherever they stand. */
export const DisplaySingleNews = memo(({ articleData, onClick, singlePlayer }: DisplaySingleNewsProps) => {
  if (!isArticle(articleData)) return <NothingNew />;
  const { type, title, createdAt, created_at, allPlayers, isOpen = false, isRead } = articleData;
  const surface =
    type === 'brivolo_update'
      ? { backgroundColor: '#4F0C3B', backgroundColor2: '#7A213E' }
      : { backgroundColor: theme.palette.background.secondary };
  return (
    // Not one element for screen readers and keys: its header and its buttons are.
    <View
      clickable={Boolean(onClick)}
      onClick={() => onClick?.(articleData)}
      accessible={false}
      focusable={false}
    >
      <Frame {...surface} opacity={isRead && !isOpen ? 0.4 : 1}>
        <View
          {...(onClick && { accessible: true, role: 'button', 'aria-expanded': isOpen })}
          testID={`news-${articleData.id}`}
        >
          <NewsPreview type={type} title={title} date={createdAt ?? created_at} allPlayers={allPlayers} />
        </View>
        <Transition type="collapse" in={isOpen}>
          <NewsBody article={articleData} singlePlayer={singlePlayer} />
        </Transition>
      </Frame>
    </View>
  );
}, compare);

function NothingNew() {
  return (
    <Frame
      backgroundColor={rgba('white', 0.08)}
      borderWidth={2}
      borderStyle="dashed"
      borderColor={rgba('white', 0.2)}
    >
      <Typography color="textSecondary" align="center">
        {translation.t('no_new_news_message')}
      </Typography>
    </Frame>
  );
}

function Frame({ children, ...surface }: ViewProps & { children: ReactNode }) {
  return (
    <View
      fullWidth
      minHeight={99}
      p={2}
      justify="center"
      borderRadius={theme.borders.borderRadius.sm}
      {...surface}
    >
      {children}
    </View>
  );
}
