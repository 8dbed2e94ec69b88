/*
 * Looks up the player the scout brought among the season's players and prices, and hands both to
 * the animated card, whose button reports back through `onAccept`.
 */
import type { BRVScout } from '@/api/game/development';
import { useGetPlayersPrices } from '@/api/game/hooks';
import { useSeasonPlayers } from '../../shared/useSeasonPlayers';
import { PlayerCardAnimated } from './PlayerCardAnimated';

interface FoundPlayerProps {
  /** He has come back. */
  scout: BRVScout;
  isBusy: boolean;
  onAccept: () => void;
}

/** Whom the scout brings, if anybody. */
export function FoundPlayer({ scout, isBusy, onAccept }: FoundPlayerProps) {
  const playerMap = useSeasonPlayers();
  const [prices] = useGetPlayersPrices();
  // The id can also be the word 'failed', which gives the card a heading of its own.
  const player_id = scout.player_id ?? '';
  return (
    <PlayerCardAnimated
      item={{ player_id }}
      price={prices?.[player_id]?.price}
      playerMap={playerMap}
      title={player_id === 'failed' ? 'Osservazione Fallita' : ''}
      loading={isBusy}
      onCheckedScouting={onAccept}
    />
  );
}
