import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import { substitutePurchases } from '@/modules/shared/asta/line/substitutePurchases';
import { forgetImport, keepImport } from '@/modules/shared/asta/rosters/importedRosters';
import { unwrap } from '@/plain/rows';
import { inTime } from '@/platform/inTime';
import { uuid } from '@/platform/uuid';
import type { Purchase } from '@/store/records/auctions';
import { store } from '@/store/store';
import type { LeagueChoice } from './LeagueChoice';

const { addFantaleague, getFantaleague } = generalApi.endpoints;

/** How long the administrator waits for the room to take the rosters, in ms. */
const LONGEST_WAIT = 10_000;

/** An auction that its administrator runs alone, with the teams of the competition. */
const auctionFields = ({ league, competition, team }: LeagueChoice, uid: string | undefined) =>
  ({
    type: 'import',
    lega_slug: league.slug,
    competition_id: competition.id,
    fantaleague_name: league.legaName,
    fanta_teams: (competition.teams ?? []).map(({ team_id, name }) => ({
      fantateam_id: uuid(),
      team_name: name,
      team_id,
      user_id: team_id === team.team_id ? (uid ?? null) : null,
    })),
    asta_type: league.type === 1 ? 'classic' : 'mantra',
    counter_time_first: 20,
    counter_time: 10,
    asta_mode: 'chiamata',
    raise_mode: 'free',
    playing_mode: 'alone',
    mod: 'no_mod',
  }) as const;

/**
 * Creates one auction at most, however often it is tried, and gives its id once the room has the rosters. After a
 * failure only what is still missing is done again.
 */
export function repairAuctionMaker() {
  const ids = { fantaleague_id: uuid(), invitation_id: uuid() };
  let createdFor: string | undefined;
  let db: number | null | undefined;
  let rosters: Record<string, Purchase | null> = {};

  return async (choice: LeagueChoice): Promise<string> => {
    const chosen = `${choice.competition.id} ${choice.team.team_id}`;
    if (createdFor !== chosen) {
      const body = { ...ids, ...auctionFields(choice, store.getState().auth.user?.uid) };
      keepImport(body);
      const create = () => store.dispatch(addFantaleague.initiate(body, { track: false })).unwrap();
      const isThere = () =>
        readAgain(getFantaleague, { fantaleague_id: ids.fantaleague_id }).then(() => true);
      // The rosters come with the reply alone. Where that was lost, the same auction is asked for again.
      const created = (await carriedOut(create(), isThere)) ?? (await create());
      if (!created.purchases) throw new Error('The auction came without its rosters');
      if (createdFor === undefined) trackEvent(mixpanel_events.nuova_asta_creata, { type: 'fantaleghe' });
      createdFor = chosen;
      db = created.db;
      // Those of another choice may still be on their way to the room.
      const outdated = Object.fromEntries(Object.keys(rosters).map((id) => [id, null]));
      rosters = { ...outdated, ...unwrap(created.purchases, 'purchase_id') };
    }
    const writing = substitutePurchases(ids.fantaleague_id, rosters, db).then(forgetImport);
    await inTime(writing, LONGEST_WAIT);
    return ids.fantaleague_id;
  };
}
