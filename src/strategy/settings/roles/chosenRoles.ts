import { generalApi } from '@/api/main/generalApi';
import { uuid } from '@/platform/uuid';
import type { ClassicRole } from '@/store/records/players';
import type { PlayerOverride } from '@/store/records/strategies';
import { store } from '@/store/store';

/** By `player_id`. */
export type ChosenRoles = Readonly<Record<string, ClassicRole>>;

/** The list with the owner's choices in place of any others for the same players. */
function withChoices(overrides: readonly PlayerOverride[], owner_id: string, roles: ChosenRoles) {
  const own = overrides.filter((override) => override.owner_id === owner_id);
  const choices = Object.entries(roles).map(([player_id, role]): PlayerOverride => {
    const known = own.find((override) => override.player_id === player_id);
    return { override_id: known?.override_id ?? uuid(), owner_id, player_id, role };
  });
  return [...overrides.filter(({ player_id }) => !roles[player_id]), ...choices];
}

let lastSave: Promise<unknown> = Promise.resolve();

/**
 * The server takes an owner's choices as a whole, so each save starts from what it has by then, and waits for the
 * one before.
 */
export function saveRoles(owner_id: string, roles: ChosenRoles): Promise<void> {
  const save = lastSave.then(() => replaceChoices(owner_id, roles));
  lastSave = save.catch(() => undefined);
  return save;
}

async function replaceChoices(owner_id: string, roles: ChosenRoles) {
  const { getPlayerOverride, updatePlayerOverride } = generalApi.endpoints;
  const stored = getPlayerOverride.initiate({ owner_id }, { forceRefetch: true, subscribe: false });
  const overrides = withChoices(await store.dispatch(stored).unwrap(), owner_id, roles);
  await store.dispatch(updatePlayerOverride.initiate({ overrides }, { track: false })).unwrap();
}
