import type { ArgumentOf, QueryName } from '../endpoint';
import { challengeEndpoints, challengeNames } from './challenges';
import { developmentEndpoints, developmentNames } from './development';
import { friendEndpoints, friendNames } from './friends';
import { matchEndpoints, matchNames } from './matches';
import { rankingEndpoints, rankingNames } from './rankings';
import { structureEndpoints, structureNames } from './structures';
import { teamEndpoints, teamNames } from './team';

// Plain data: the sandbox reads it in Node to learn the app's paths.
export const gameMethodsName = {
  ...teamNames,
  ...matchNames,
  ...rankingNames,
  ...structureNames,
  ...friendNames,
  ...developmentNames,
  ...challengeNames,
} as const;

export const gameMethodsMap = {
  ...teamEndpoints,
  ...matchEndpoints,
  ...rankingEndpoints,
  ...structureEndpoints,
  ...friendEndpoints,
  ...developmentEndpoints,
  ...challengeEndpoints,
};

/** What the query of that name takes. */
export type GameArgument<Name extends QueryName<typeof gameMethodsMap>> = ArgumentOf<
  (typeof gameMethodsMap)[Name]
>;
