import type { Line, WriteOutcome } from '../../line/Line';

/** Notes what the room asks of its line, and answers as the test has set. */
export function fakeLine() {
  const asked: [name: keyof Line, ...details: unknown[]][] = [];
  const answers: Partial<Record<keyof Line, WriteOutcome>> = {};
  const write =
    (name: keyof Line) =>
    async (...details: unknown[]): Promise<WriteOutcome> => {
      asked.push([name, ...details]);
      return answers[name] ?? 'written';
    };
  const line: Line = {
    firstCall: write('firstCall'),
    raise: write('raise'),
    fold: write('fold'),
    setAuctionClosed: write('setAuctionClosed'),
    beginSale: write('beginSale'),
    reopenAsta: write('reopenAsta'),
    confirmPlayer: write('confirmPlayer'),
    resetAuction: write('resetAuction'),
    passTurn: write('passTurn'),
    updateTurn: write('updateTurn'),
    updateTeamsToSkip: write('updateTeamsToSkip'),
    updateAuctionLastUpdate: write('updateAuctionLastUpdate'),
    assign: write('assign'),
    removeAssign: write('removeAssign'),
    addPurchase: write('addPurchase'),
    deletePurchase: write('deletePurchase'),
    deleteBulkPurchases: write('deleteBulkPurchases'),
    measureClock: () => {},
    isClockKnown: () => true,
    close: () => {},
  };
  return { line, asked, answers, names: () => asked.map(([name]) => name) };
}
