import type { ArgumentOf, QueryName } from '../endpoint';
import { accountEndpoints, accountNames } from './account';
import { playerEndpoints, playerNames } from './players';

// Plain data: the sandbox reads it in Node to learn the app's paths.
export const methodsName = { ...accountNames, ...playerNames } as const;

export const methodsMap = { ...accountEndpoints, ...playerEndpoints };

/** What the query of that name takes. */
export type MainArgument<Name extends QueryName<typeof methodsMap>> = ArgumentOf<(typeof methodsMap)[Name]>;
