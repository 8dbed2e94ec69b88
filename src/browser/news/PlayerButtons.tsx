import { useGetAllPlayerInterests } from '@/api/serverless/hooks';
import { assets } from '@/assets';
import { Button, type ButtonProps, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { PlayerWithStats } from '@/store/records/players';
import { useIsNarrow } from '../player/header/useIsNarrow';
import { saveInterest } from './saveInterest';

const look = { size: 'small', height: 37, borderRadius: 10, flex1: true, uppercase: false } as const;

/** What one can do about the player in the news. */
export function PlayerButtons({ player }: { player: PlayerWithStats }) {
  const { player_id } = player;
  const [interests] = useGetAllPlayerInterests();
  // There the longest label needs all the room.
  const isNarrow = useIsNarrow();
  const isFollowed = Boolean(
    interests?.some((interest) => interest.player_id === player_id && interest.follow),
  );
  const followLook: ButtonProps = isFollowed
    ? { color: 'error', startIcon: isNarrow ? undefined : 'close' }
    : { color: theme.specific.roles.P, iconType: 'image', startIcon: assets.icons.light.binoculars };
  return (
    <View direction="row" spacing={2} mt={2}>
      <Button {...look} color="contrast" onClick={() => openPlayerSheet(player)} testID="news-open-player">
        {translation.t('open_player_label')}
      </Button>
      <Button
        {...look}
        {...followLook}
        onClick={() => saveInterest({ player_id, follow: !isFollowed })}
        testID="news-follow-player"
      >
        {translation.t(isFollowed ? 'stop_following_btn' : 'follow_player_btn')}
      </Button>
    </View>
  );
}
