import { trackEvent } from '@/analytics';
import type { WriteOutcome } from '../../line/Line';
import type { Desk } from '../Desk';
import type { Scene } from '../rules/Scene';

/** `isAutomatic`: the team has let its time run out. */
export async function foldTeam(
  { line }: Desk,
  { league, auction, players }: Scene,
  fantateam_id: string,
  isAutomatic: boolean,
): Promise<WriteOutcome> {
  const outcome = await line.fold({ fantateam_id, isAutomatic });
  if (outcome === 'written')
    trackEvent('asta_giocatore_passato', {
      nome_giocatore: players[auction.player_id ?? '']?.name,
      asta_id: league.fantaleague_id,
      prezzo: auction.price,
    });
  return outcome;
}
