export const auctionNames = {} as const;

export const auctionEndpoints = {};
