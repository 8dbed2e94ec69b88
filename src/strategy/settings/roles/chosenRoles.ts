import { generalApi } from '@/api/main/generalApi';
import { uuid } from '@/platform/uuid';
import type { PlayerOverride } from '@/store/records/strategies';
import { store } from '@/store/store';

type RoleChoice = Omit<PlayerOverride, 'override_id'>;

/** The list with that one choice in place of any other for the player. */
export function withChoice(overrides: readonly PlayerOverride[], choice: RoleChoice): PlayerOverride[] {
  const isSame = ({ player_id, owner_id }: PlayerOverride) =>
    player_id === choice.player_id && owner_id === choice.owner_id;
  const known = overrides.find(isSame);
  const others = overrides.filter(({ player_id }) => player_id !== choice.player_id);
  return [...others, { override_id: known?.override_id ?? uuid(), ...choice }];
}

let lastSave: Promise<unknown> = Promise.resolve();

/**
 * The server takes an owner's choices as a whole, so each save starts from what it has by then, and waits for the
 * one before.
 */
export function saveRole(choice: RoleChoice): Promise<void> {
  const save = lastSave.then(() => replaceChoices(choice));
  lastSave = save.catch(() => undefined);
  return save;
}

async function replaceChoices(choice: RoleChoice) {
  const { getPlayerOverride, updatePlayerOverride } = generalApi.endpoints;
  const { owner_id } = choice;
  const stored = getPlayerOverride.initiate({ owner_id }, { forceRefetch: true, subscribe: false });
  const overrides = withChoice(await store.dispatch(stored).unwrap(), choice);
  await store.dispatch(updatePlayerOverride.initiate({ overrides }, { track: false })).unwrap();
}
