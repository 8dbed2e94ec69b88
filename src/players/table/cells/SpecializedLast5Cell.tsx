/*
 * Gives the row's last results a fixed place, 75 px wide, which stays empty when the row has none.
 */
import { PlatformView } from '@/components/MD';
import type { PlayerTableRow } from '../PlayerTableRow';
import { LastResults } from './LastResults';

export function SpecializedLast5Cell({ row: { last_5 = [] } }: { row: PlayerTableRow }) {
  return (
    <PlatformView style={{ width: 75 }}>
      <LastResults results={last_5} />
    </PlatformView>
  );
}
