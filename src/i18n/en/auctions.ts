export const auctions = {};
