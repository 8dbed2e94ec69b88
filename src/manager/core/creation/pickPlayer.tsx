/*
 * Opens the app's input modal with the players for one role and passes the chosen id to `onPick`.
 * Being a plain function and not a hook, it dispatches on the store directly and works with the
 * roster and credits as they were when it was called.
 */
import { View } from '@/components/MD';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { ClassicRole } from '@/store/records/players';
import { setInputModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { CreditsLeft } from '../../shared/CreditsLeft';
import type { useRoster } from './useRoster';

/**
 * Names just the three fields that are needed, so a caller can pass the whole result of
 * `useRoster`.
 */
type Offer = Pick<ReturnType<typeof useRoster>, 'playersFor' | 'roster' | 'credits'>;

/** Offers everybody who plays in this role, with his price; the roster's players are marked. */
export function pickPlayer(
  { playersFor, roster, credits }: Offer,
  role: ClassicRole,
  onPick: (player_id: string) => void,
) {
  store.dispatch(
    setInputModal({
      options: playersFor(role),
      showColumns: ['role', 'name_with_team', 'fvm', 'mv', 'fmv', 'open'],
      showFilterModal: true,
      selectedRows: roster,
      defaultValue: 'fvm',
      fullWidth: true,
      header: (
        <View direction="row" justify="flex-end">
          <CreditsLeft credits={credits} />
        </View>
      ),
      // The pick is reported first and the modal closed after it, so one opening yields one
      // player.
      handleRowClick(row) {
        onPick((row as PlayerTableRow).player_id);
        store.dispatch(setInputModal(false));
      },
    }),
  );
}
