import { cachedReply, readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import { editOptimistically } from '@/api/optimisticEdit';
import { savedEdits } from '@/api/savedEdits';
import { areEditsSaved } from '@/api/unsavedEdits';
import { uuid } from '@/platform/uuid';
import { playerRefusalText } from '@/players/refusalText';
import type { ClassicRole } from '@/store/records/players';
import type { PlayerOverride } from '@/store/records/strategies';
import { store } from '@/store/store';

/** By `player_id`. */
export type ChosenRoles = Readonly<Record<string, ClassicRole>>;

interface Choice {
  owner_id: string;
  roles: ChosenRoles;
}

/** The list with the owner's choices in place of any others for the same players. */
function withChoices(overrides: readonly PlayerOverride[], { owner_id, roles }: Choice) {
  const own = overrides.filter((override) => override.owner_id === owner_id);
  const choices = Object.entries(roles).map(([player_id, role]): PlayerOverride => {
    const known = own.find((override) => override.player_id === player_id);
    return { override_id: known?.override_id ?? uuid(), owner_id, player_id, role };
  });
  return [...overrides.filter(({ player_id }) => !roles[player_id]), ...choices];
}

const { getPlayerOverride, updatePlayerOverride } = generalApi.endpoints;

/** Leagues from the outside platform are read by a second id, too. */
const cachedOwners = (owner_id: string) => [
  { owner_id },
  ...generalApi.util
    .selectCachedArgsForQuery(store.getState(), 'getPlayerOverride')
    .filter((owner) => owner.owner_id === owner_id && owner.lega !== undefined),
];
const readRoles = (owner_id: string) => readAgain(getPlayerOverride, { owner_id });

const show = (choice: Choice) =>
  cachedOwners(choice.owner_id).map((owner) =>
    editOptimistically(cachedReply(generalApi, getPlayerOverride, owner), (overrides) =>
      withChoices(overrides, choice),
    ),
  );

async function isSaved({ owner_id, roles }: Choice): Promise<boolean> {
  const stored = new Map((await readRoles(owner_id)).map(({ player_id, role }) => [player_id, role]));
  return Object.entries(roles).every(([player_id, role]) => stored.get(player_id) === role);
}

const choices = savedEdits<Choice>({
  name: 'roles',
  recordOf: ({ owner_id }) => owner_id,
  merge: (earlier, later) => ({ ...later, roles: { ...earlier.roles, ...later.roles } }),
  show,
  isSaved,
  /** The server takes an owner's choices as a whole, so they are laid over what it has by then. */
  async save(choice, send, { isLeaving }) {
    const { owner_id } = choice;
    const known = isLeaving && getPlayerOverride.select({ owner_id })(store.getState()).data;
    const overrides = withChoices(known || (await readRoles(owner_id)), choice);
    await send(updatePlayerOverride.initiate({ overrides }, { track: false }));
  },
  refusalText({ roles }) {
    const [player_id, ...others] = Object.keys(roles);
    return player_id && others.length === 0 ? playerRefusalText({ player_id }) : undefined;
  },
});

/** For dialogs that close when the roles are saved. Rejects when they could not be. */
export async function saveRoles(owner_id: string, roles: ChosenRoles): Promise<void> {
  // The server takes them as a whole: a choice that is on its way would write over these.
  await areEditsSaved((name, edit) => name === 'roles' && (edit as Choice).owner_id === owner_id);
  const choice = { owner_id, roles };
  const overrides = withChoices(await readRoles(owner_id), choice);
  const request = updatePlayerOverride.initiate({ overrides }, { track: false });
  await carriedOut(store.dispatch(request).unwrap(), () => isSaved(choice));
  for (const edit of show(choice)) edit.confirm();
}

/** For a choice that shows at once. Resolves to whether the server has it in the end; if not, the person is told. */
export const saveRole = (owner_id: string, player_id: string, role: ClassicRole) =>
  choices.save({ owner_id, roles: { [player_id]: role } });
