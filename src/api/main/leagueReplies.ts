/*
 * Readers for league records in replies: an announcement needs its id, while its nested league may
 * be null.
 */
import type { Fantaleague, FindFantaLeague } from '@/store/records/auctions';
import { list, orEmpty, orNull, present, record } from '../replies';

export const league = record<Fantaleague>({ fantaleague_id: present, fantateams: orEmpty(list) });

export const announcement = record<FindFantaLeague>({
  find_fanta_league_id: present,
  fantaleague: orNull(league),
});
