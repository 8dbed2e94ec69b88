/*
 * Lays out the unfolded part of a news card: a video for YouTube posts, the teller of a social
 * post, the text, and buttons for a player. `social_type` chooses the media and the layout, while
 * `type` decides whether the teller is named.
 */
import { useState } from 'react';
import { assets } from '@/assets';
import { Icon, Image, Typography, theme, VideoEmbed, View, youtubeParser } from '@/components/MD';
import type { NewsRow } from './NewsRow';
import { PlayerButtons } from './PlayerButtons';

interface NewsBodyProps {
  article: NewsRow;
  /**
   * Leaves out the player's buttons, as the card already lies in that player's sheet.
   */
  singlePlayer?: boolean;
}

/** What an unfolded card shows below its header. */
export function NewsBody({ article, singlePlayer = false }: NewsBodyProps) {
  const { type, social_type, link, body, allPlayers } = article;
  // The buttons are for the first player, even if the article names several. A missing or empty
  // list gives undefined and no buttons.
  const [player] = allPlayers ?? [];
  // Puts the logo beside the text instead of leaving the text alone in a column. With flex 1 and
  // 2, the logo gets a third of the width left by the gap and the text two thirds.
  const isInstagram = social_type === 'instagram';
  return (
    <View fullWidth pt={2}>
      {social_type === 'youtube' ? <Video link={link} /> : null}
      <View direction={isInstagram ? 'row' : 'column'} spacing={1}>
        {isInstagram ? (
          <View flex1>
            <Image
              src={assets.logo.light.brivolo_logo_with_text}
              width="100%"
              height={50}
              resizeMode="contain"
            />
          </View>
        ) : null}
        <View flex={isInstagram ? 2 : undefined} spacing={1}>
          {type === 'social' ? <Teller article={article} /> : null}
          <Typography color="textPrimary">{body}</Typography>
        </View>
      </View>
      {player && !singlePlayer ? <PlayerButtons player={player} /> : null}
    </View>
  );
}

function Video({ link }: Pick<NewsRow, 'link'>) {
  // Zero until the first layout. The embed needs a width in numbers, so the empty frame is
  // measured first and the player is mounted after that; a later layout passes on the new width.
  const [width, setWidth] = useState(0);
  const id = youtubeParser(link);
  // A link without a recognisable video id leaves no empty frame. This return has to stay below
  // `useState`, as hooks must run on every render.
  if (!id) return null;
  return (
    <View
      fullWidth
      backgroundColor="secondary"
      borderRadius={4}
      overflowHidden
      mb={1}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 ? <VideoEmbed youtubeId={id} width={width} /> : null}
    </View>
  );
}

/**
 * Expects to be drawn for social posts; the picture is clipped to the round border by the outer
 * view.
 */
function Teller({ article: { creatorName, creatorImage } }: Pick<NewsBodyProps, 'article'>) {
  return (
    <View direction="row" alignItems="center" spacing={1}>
      <View borderRadius={10} borderWidth={1} borderColor={theme.palette.colors.grey[500]} overflowHidden>
        <Icon src={creatorImage} fontSize={30} round />
      </View>
      <Typography color="textPrimary">{creatorName}</Typography>
    </View>
  );
}
