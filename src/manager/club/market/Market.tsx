/*
 * Decides what the market page shows for the current match day. Market loads the day, DayMarket
 * holds the transfers waiting for confirmation, and MarketPage picks the ended, closed, failed or
 * open view. The open view reports its transfers upwards through onConfirm, and the modal is drawn
 * beside the page instead of inside it.
 */
import { useState } from 'react';
import type { BRVTransfers } from '@/api/game/team';
import { Loaded } from '@/components/layout/Loaded';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { LazyLoading } from '@/components/MD';
import { useNow } from '@/platform/useNow';
import type { GameDay } from '@/store/records/matches';
import { useCurrentDay } from '../../shared/useCurrentDay';
import { ClosedMarket, EndedMarket } from './ClosedMarket';
import { ConfirmTransfers } from './ConfirmTransfers';
import { marketWindow } from './marketWindow';
import { OpenMarket } from './OpenMarket';
import { useMarketRecords } from './useMarketRecords';

export function Market() {
  // The key mounts a fresh DayMarket when the match day changes, so choices and an open question
  // from the day before are dropped.
  return (
    <Loaded of={[useCurrentDay()]} flex1>
      {(day) => <DayMarket key={day.day} day={day} />}
    </Loaded>
  );
}

function DayMarket({ day }: { day: GameDay }) {
  const [confirming, setConfirming] = useState<BRVTransfers>();
  return (
    <>
      <MarketPage day={day} isConfirming={confirming !== undefined} onConfirm={setConfirming} />
      {/* A refusal often comes with news that draw the market anew, or close it: it has to outlast that. */}
      {confirming ? (
        <ConfirmTransfers transfers={confirming} onClose={() => setConfirming(undefined)} />
      ) : null}
    </>
  );
}

interface MarketPageProps {
  day: GameDay;
  isConfirming: boolean;
  onConfirm: (transfers: BRVTransfers) => void;
}

function MarketPage({ day, ...confirmation }: MarketPageProps) {
  const { start_current_transfer_market, end_current_transfer_market, start_next_transfer_market } = day;
  // These are the times at which the window can open or close.
  const now = useNow(start_current_transfer_market, end_current_transfer_market, start_next_transfer_market);
  const { state, nextChange } = marketWindow(day, now);
  // Called ahead of the early returns, because React needs the same hooks in the same order on
  // each render.
  const { records, retry } = useMarketRecords();
  // The window is looked at before retry: records that failed to load don't matter while nobody
  // can trade.
  if (state === 'over') return <EndedMarket />;
  if (state === 'closed') return <ClosedMarket opening={nextChange} />;
  if (retry) return <LoadFailure onRetry={retry} />;
  return (
    <LazyLoading flex1 loading="circular" delay={300} ready={records !== undefined}>
      {records ? <OpenMarket {...records} {...confirmation} /> : null}
    </LazyLoading>
  );
}
