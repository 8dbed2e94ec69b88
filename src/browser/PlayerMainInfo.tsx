import type { PlayerWithStats } from '@/store/records/players';
import { CalledPlayerHeader } from './player/header/CalledPlayerHeader';
import { ComparisonHeader } from './player/header/ComparisonHeader';
import { FullHeader } from './player/header/FullHeader';

type PlayerMainInfoProps = { player: PlayerWithStats; isMantra: boolean } & (
  | { type?: undefined }
  | { type: 'astaSelection' }
  /** "flex-start" for the left one of two players: the faces stand at the outer edges. */
  | { type: 'comparison'; justify: 'flex-start' | 'flex-end' }
);

/** Who a player is: over his own page, beside another player, or while an auction is about him. */
export function PlayerMainInfo(props: PlayerMainInfoProps) {
  switch (props.type) {
    case 'comparison':
      return <ComparisonHeader {...props} />;
    case 'astaSelection':
      return <CalledPlayerHeader {...props} />;
    default:
      return <FullHeader {...props} />;
  }
}
