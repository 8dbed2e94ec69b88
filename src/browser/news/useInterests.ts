import {
  useFollowPlayer,
  useTargetPlayer,
  useUnFollowPlayer,
  useUnTargetPlayer,
} from '@/api/serverless/hooks';
import { translation } from '@/i18n';
import { crashReporter } from '@/platform/crashReporter';
import { useAppDispatch } from '@/store/hooks';
import { setShowSnackbar } from '@/store/slices/appGeneral';

/** Returns what changes the person's interest in a player. A change shows at once, and goes back if it fails. */
export function useInterests() {
  const dispatch = useAppDispatch();
  const followPlayer = useFollowPlayer();
  const unFollowPlayer = useUnFollowPlayer();
  const targetPlayer = useTargetPlayer();
  const unTargetPlayer = useUnTargetPlayer();

  async function save(request: { unwrap: () => Promise<unknown> }) {
    try {
      await request.unwrap();
    } catch (error) {
      crashReporter.report('The interest in a player could not be saved', error);
      dispatch(setShowSnackbar({ message: translation.t('action_failed_text'), failed: true }));
    }
  }
  return {
    follow: (player_id: string) => save(followPlayer({ player_id, follow: true })),
    unFollow: (player_id: string) => save(unFollowPlayer({ player_id, follow: false })),
    target: (player_id: string) => save(targetPlayer({ player_id, target: true })),
    unTarget: (player_id: string) => save(unTargetPlayer({ player_id, target: false })),
  };
}
