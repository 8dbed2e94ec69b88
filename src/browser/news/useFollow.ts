import { useFollowPlayer, useUnFollowPlayer } from '@/api/serverless/hooks';
import { translation } from '@/i18n';
import { useAppDispatch } from '@/store/hooks';
import { setShowSnackbar } from '@/store/slices/appGeneral';

/** Returns what makes the person follow a player, or no longer. It shows at once, and goes back if it fails. */
export function useFollow() {
  const dispatch = useAppDispatch();
  const followPlayer = useFollowPlayer();
  const unFollowPlayer = useUnFollowPlayer();

  async function save(request: { unwrap: () => Promise<unknown> }) {
    try {
      await request.unwrap();
    } catch {
      dispatch(setShowSnackbar({ message: translation.t('action_failed_text') }));
    }
  }
  return {
    follow: (player_id: string) => save(followPlayer({ player_id, follow: true })),
    unFollow: (player_id: string) => save(unFollowPlayer({ player_id, follow: false })),
  };
}
