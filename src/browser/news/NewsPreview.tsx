import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { assets } from '@/assets';
import { Icon, PlayerImage, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { playerPicture } from '@/players/pictures';
import type { NewsRow } from './NewsRow';
import { newsTime } from './newsTime';

interface NewsPreviewProps extends Pick<NewsRow, 'type' | 'title' | 'allPlayers'> {
  date: string;
}

/** What an article is about, in two lines: all that a folded card shows. */
export function NewsPreview({ type, title, date, allPlayers = [] }: NewsPreviewProps) {
  const time = newsTime(date);
  const isUpdate = type === 'brivolo_update';
  const subject = isUpdate
    ? `📣 ${translation.t('brivolo_news_short_title')}`
    : allPlayers.flatMap((player) => player?.name.toLowerCase() ?? []).join(', ');
  return (
    <View fullWidth spacing={1}>
      <View direction="row" justify="space-between" alignItems="center" spacing={1}>
        <Typography variant="h6" color="textPrimary" noWrap capitalize={!isUpdate} style={{ flexShrink: 1 }}>
          {subject}
        </Typography>
        <Typography fontSize={14} color="textSecondary">
          {isValid(time) ? format(time, 'dd/MM/yyyy') : null}
        </Typography>
      </View>
      <View direction="row" alignItems="center" spacing={1.5}>
        {isUpdate ? (
          <View borderRadius={10} overflowHidden>
            <Icon src={assets.logo.light.brivolo_logo} fontSize={35} round />
          </View>
        ) : (
          <PlayerImage src={playerPicture(allPlayers[0]?.player_id)} size={32} />
        )}
        <Typography fontSize={16} color="textSecondary" maxLines={2} style={{ flexShrink: 1 }}>
          {title}
        </Typography>
      </View>
    </View>
  );
}
