import type { ArgumentOf, QueryName } from '../endpoint';
import { accountEndpoints, accountNames } from './account';
import { auctionEndpoints, auctionNames } from './auctions';
import { creatorEndpoints, creatorNames } from './creators';
import { playerEndpoints, playerNames } from './players';
import { seasonEndpoints, seasonNames } from './seasons';
import { strategyEndpoints, strategyNames } from './strategies';

// Plain data: the sandbox reads it in Node to learn the app's paths.
export const methodsName = {
  ...accountNames,
  ...playerNames,
  ...strategyNames,
  ...auctionNames,
  ...seasonNames,
  ...creatorNames,
} as const;

export const methodsMap = {
  ...accountEndpoints,
  ...playerEndpoints,
  ...strategyEndpoints,
  ...auctionEndpoints,
  ...seasonEndpoints,
  ...creatorEndpoints,
};

/** What the query of that name takes. */
export type MainArgument<Name extends QueryName<typeof methodsMap>> = ArgumentOf<(typeof methodsMap)[Name]>;
