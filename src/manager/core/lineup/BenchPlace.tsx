import { SinglePlayer, type SinglePlayerProps } from '@/lineup/card/SinglePlayer';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { ClassicRole } from '@/store/records/players';

interface BenchPlaceProps extends Omit<SinglePlayerProps, 'player' | 'onClick' | 'minWidth'> {
  player: PlayerTableRow | null;
  place: number;
  /** Who may sit there; without one anybody. */
  wanted?: ClassicRole;
  onPlayerClicked?: (player: PlayerTableRow | null, place: number, wanted?: ClassicRole) => void;
}

/** A component of its own, so that a change of the lineup draws only the cards that it touches. */
export function BenchPlace({ player, place, wanted, onPlayerClicked, ...card }: BenchPlaceProps) {
  const press = () => onPlayerClicked?.(player, place, wanted);
  return <SinglePlayer {...card} player={player} minWidth={87} onClick={onPlayerClicked && press} />;
}
