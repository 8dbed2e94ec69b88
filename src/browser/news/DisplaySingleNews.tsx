import type { ReactNode } from 'react';
import { rgba, Typography, theme, View, type ViewProps } from '@/components/MD';
import { translation } from '@/i18n';
import { NewsPreview } from './NewsPreview';
import { isArticle, type NewsInboxItem } from './NewsRow';

/** The one card that draws news, wherever they stand. */
export function DisplaySingleNews({ articleData }: { articleData: NewsInboxItem }) {
  if (!isArticle(articleData)) {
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
  const { type, title, createdAt, created_at, allPlayers } = articleData;
  const surface =
    type === 'brivolo_update'
      ? { backgroundColor: '#4F0C3B', backgroundColor2: '#7A213E' }
      : { backgroundColor: theme.palette.background.secondary };
  return (
    <Frame {...surface}>
      <NewsPreview type={type} title={title} date={createdAt ?? created_at} allPlayers={allPlayers} />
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
