/*
 * Runs the board of public leagues: listing, announcing, joining, confirming and leaving them. The
 * state keeps an announcement apart from its league, and the handlers work on the two as a pair
 * that allAnnounced joins by the league's id. A single announcement is found through
 * announcedLeague, and organisedLeague adds the check that the caller administers it. The pair
 * holds the stored objects themselves, so writing to them changes the state directly, and answers
 * are built by shown.
 */
import { randomUUID } from 'node:crypto';
import type { FindFantaLeague } from '@/store/records/auctions';
import type { Call } from '../../http/call';
import { allFields, type ChecksOf, givenFields, isText, orNull } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { StoredAnnouncement, StoredLeague } from '../../state/auctions';
import { type Account, lookUp } from '../../state/state';
import { isOneOf, shownLeague, teamOf, touch } from './access';
import { givenFilter, isWanted } from './boardFilter';
import { storeNewLeague } from './creation';
import { fieldsOfCreation } from './leagueFields';

interface Announced {
  announcement: StoredAnnouncement;
  league: StoredLeague;
}

/**
 * Date.parse gives NaN for text that it cannot read, so a start date that passes here can be
 * compared with the clock later on.
 */
const isDate = (value: unknown): value is string => isText(value) && !Number.isNaN(Date.parse(value));
/**
 * These checks serve both announceLeague and updateAnnouncement. The ids, the invite code and the
 * confirmation are left out, so a request cannot set them through these fields.
 */
const changeable = {
  name: isText,
  description: orNull(isText),
  start_date: isDate,
} satisfies ChecksOf<
  StoredAnnouncement,
  'find_fanta_league_id' | 'fantaleague_id' | 'invite_code' | 'confirmed'
>;

function allAnnounced({ context }: Call): Announced[] {
  const { announcements, leagues } = context.state.auctions;
  // An announcement whose league is no longer stored yields an empty list, which flatMap drops, so
  // callers can rely on both halves being there.
  return Object.values(announcements).flatMap((announcement) => {
    const league = lookUp(leagues, announcement.fantaleague_id);
    return league ? { announcement, league } : [];
  });
}

export function announcedLeague(call: Call): Announced {
  const wanted = call.requiredText('find_fanta_league_id');
  const found = allAnnounced(call).find(({ announcement }) => announcement.find_fanta_league_id === wanted);
  if (!found) throw new Refusal(404, 'Questa lega non esiste');
  return found;
}

function organisedLeague(call: Call, { id }: Account): Announced {
  const announced = announcedLeague(call);
  if (announced.league.record.admin_id !== id) throw new Refusal(403, 'Solo l’organizzatore può farlo');
  return announced;
}

function shown({ announcement, league }: Announced, account: Account, now: number): FindFantaLeague {
  // The league's id is taken out of the announcement's fields because the answer carries the whole
  // league under `fantaleague`.
  const { fantaleague_id: _, ...record } = announcement;
  const { num_teams = 0 } = league.record;
  return { ...record, num_teams, fantaleague: shownLeague(league, account, now) };
}

/** The leagues that still take members, before their auction starts. */
export function listAnnouncements(call: Call, account: Account) {
  const filter = givenFilter(call);
  // Read once, so that every league in the answer is judged and shown at the same instant.
  const now = call.context.clock.now();
  const leagues = allAnnounced(call)
    .filter(({ announcement }) => !announcement.confirmed && Date.parse(announcement.start_date) > now)
    .filter(({ announcement, league }) => isWanted(announcement.start_date, league.record, filter))
    .map((announced) => shown(announced, account, now));
  return { leagues };
}

export const fetchAnnouncement = (call: Call, account: Account) =>
  shown(announcedLeague(call), account, call.context.clock.now());

export function listJoinedAnnouncements(call: Call, account: Account) {
  return allAnnounced(call)
    .filter(({ league }) => isOneOf(league, account))
    .map((announced) => shown(announced, account, call.context.clock.now()));
}

/** Takes the fields of a new auction league and those of its announcement. */
export function announceLeague(call: Call, account: Account) {
  const fields = { ...fieldsOfCreation, ...changeable };
  const { name, start_date, description = null, ...sent } = allFields(call, fields);
  if (!name || !start_date) throw new Refusal(400, 'A public league needs a name and a start');
  // Name, start and description belong to the announcement alone and are split off first; what
  // remains is what storeNewLeague accepts. It may refuse the league, so the announcement is made
  // only afterwards.
  const league = storeNewLeague(call, account, sent);
  const { fantaleague_id } = league.record;
  const announcement = {
    find_fanta_league_id: randomUUID(),
    fantaleague_id,
    name,
    start_date,
    description,
    invite_code: randomUUID(),
    confirmed: false,
  } satisfies Required<StoredAnnouncement>;
  // The link runs both ways: the announcement names its league, and `league_id` names the
  // announcement. removeLeague needs the latter to delete the two together, and leaveLeague uses
  // it to tell a public league from a private one.
  league.record.league_id = announcement.find_fanta_league_id;
  call.context.state.auctions.announcements[announcement.find_fanta_league_id] = announcement;
  return shown({ announcement, league }, account, call.context.clock.now());
}

export function updateAnnouncement(call: Call, account: Account) {
  const { announcement } = organisedLeague(call, account);
  // Assigning into the stored object is what lets fetchAnnouncement, which looks it up again,
  // answer with the new values.
  Object.assign(announcement, givenFields(call, changeable));
  return fetchAnnouncement(call, account);
}

export function joinAnnounced(call: Call, { id }: Account) {
  const { announcement, league } = announcedLeague(call);
  // Comes before the refusals, so a member who repeats the request gets no error even when the
  // league has since been confirmed or filled up.
  if (teamOf(league, id)) return;
  if (announcement.confirmed) throw new Refusal(409, 'Questa lega non accetta più iscritti');
  // The caller does not choose: he gets the first team in the list without a holder.
  const team = league.record.fantateams.find(({ user_id }) => !user_id);
  if (!team) throw new Refusal(409, 'Questa lega è al completo');
  team.user_id = id;
  touch(league, call.context.clock.now());
}

export function confirmAnnounced(call: Call, account: Account) {
  organisedLeague(call, account).announcement.confirmed = true;
}

/** The organiser puts a member out, or a member leaves. */
export function removeMember(call: Call, { id }: Account) {
  const { league } = announcedLeague(call);
  const removed = call.requiredText('user_id');
  const { admin_id } = league.record;
  // Two callers pass: the organiser, for whichever member, and a member who names himself. The
  // next check then stops the organiser from being removed, so the league keeps its administrator.
  if (id !== admin_id && id !== removed) throw new Refusal(403, 'Solo l’organizzatore può farlo');
  if (removed === admin_id) throw new Refusal(409, 'L’organizzatore non può lasciare la sua lega');
  const team = teamOf(league, removed);
  if (!team) throw new Refusal(404, 'Non fa parte di questa lega');
  // The team stays in the league without a holder, and joinAnnounced can give it to somebody else
  // until the league is confirmed.
  team.user_id = null;
  touch(league, call.context.clock.now());
}
