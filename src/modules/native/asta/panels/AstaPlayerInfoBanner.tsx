import { PlatformView, Typography } from '@/components/MD';
import { selectActivePlayer } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';

/** The player in play, or whom this person is about to call. */
export function AstaPlayerInfoBanner() {
  const player = useAppSelector(selectActivePlayer);
  return (
    <PlatformView style={{ height: 100 }}>
      <Typography variant="h5">{player?.name}</Typography>
    </PlatformView>
  );
}
