import type { GlyphName, PictureSource } from '@/components/MD';
import type { TextKey } from '@/i18n';
import type { NewsArticle } from '@/store/records/news';
import type { PlayerWithStats } from '@/store/records/players';

/** An article as a card shows it. */
export interface NewsRow extends NewsArticle {
  /** Its text is unfolded. */
  isOpen?: boolean;
  isRead?: boolean;
  /** Whom it is about; a player whom nobody knows any more has an empty place. */
  allPlayers?: readonly (PlayerWithStats | undefined)[];
}

/** Stands in a list that has nothing to read. */
export const noNews = { id: 'empty' } as const;

export type NewsCard = NewsRow | typeof noNews;

/** Opens a group of cards. */
export type NewsHeader = { type: 'header'; title: TextKey } & (
  | { iconType: 'icon'; icon: GlyphName }
  | { iconType: 'image'; icon: PictureSource }
);

export type NewsInboxItem = NewsCard | NewsHeader;

export const isArticle = (card: NewsCard): card is NewsRow => card !== noNews;

export const isHeader = (item: NewsInboxItem): item is NewsHeader => 'type' in item && item.type === 'header';
