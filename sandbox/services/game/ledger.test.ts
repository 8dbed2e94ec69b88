/*
 * Plays ten match days through the endpoints and keeps a separate ledger of credits, points,
 * players, building levels, medals and prizes. The helpers send the actions and enter what these
 * should cost or bring; the services' figures must equal the ledger before the matches and again
 * after them. The match scores are worked out a second time with the app's own functions. Choices
 * are drawn from a seeded generator, and the clock is moved only after the day's actions.
 */
import type { BRVChoice } from '@/api/game/challenges';
import type { BRVPack } from '@/api/game/development';
import type { BRVMedal, BRVReward } from '@/api/game/structures';
import type { PlayerPrice } from '@/api/game/team';
import { getElevenPlaying } from '@/lineup/matchDay/getElevenPlaying';
import { bonusRows } from '@/manager/competition/matchDay/bonusRows';
import type { MatchDayPlayer } from '@/manager/competition/matchDay/matchDayPlayers';
import { getBonusVote } from '@/manager/competition/matchDay/voteRules';
import { teamsOf } from '@/manager/core/live/playingTeams';
import { otherSide, rankingPoints, type Side, sideOf } from '@/manager/shared/matchSides';
import { convertGamestats } from '@/players/file/convertPlayer';
import { ageDay, calculateAge } from '@/players/score/calculateAge';
import type {
  BRVInfo,
  BRVMatch,
  BRVRosterEntry,
  PlayingTeams,
  StructureType,
  TrainedPlayers,
} from '@/store/records/game';
import { playerById } from '../../world/game/prices';
import { playerFile } from '../../world/players/playerFile';
import { currentSeason } from '../../world/players/seasonCodes';
import { seededRandom, shuffled } from '../../world/random';
import { type Game, openGame } from './openGame';

// Node cannot read the pictures.
jest.mock('@/assets', () => ({ assets: { logo: { light: {}, dark: {} } } }));

const hour = 3_600_000;
const days = 10;
/**
 * Set at the start of each case, before the first trade draws from it.
 */
let random: () => number;

let game: Game;
// Each case gets a game of its own, so no figures carry over.
beforeEach(async () => {
  game = await openGame();
});
afterEach(() => game.close());

async function ask<Reply>(path: string, body?: unknown): Promise<Reply> {
  const reply = await game.ask(path, body);
  // The path is compared with itself so that a failure names the request. A reply of null passes.
  expect([path, reply?.errorCode]).toEqual([path, undefined]);
  return reply;
}

/**
 * Zero if there is no such item or it has no bonus, so callers can calculate with it.
 */
const bonusOf = async (type: StructureType) =>
  (await ask<BRVInfo>('get-brv-info')).items.find(({ category }) => category?.type === type)?.category
    ?.bonus_value ?? 0;

/** What the services say that the manager has. */
async function readFigures() {
  const { brv_points, items } = await ask<BRVInfo>('get-brv-info');
  // The scout comes in the same list but is kept out of the sum of levels.
  const buildings = items.filter(({ category }) => category && category.type !== 'scout');
  const roster = await ask<BRVRosterEntry[]>('get-brv-team');
  const medals = await ask<BRVMedal[]>('get-medals');
  // The lists are sorted here and in the ledger, so that a different order is not taken for a
  // difference.
  return {
    used: (await ask<{ used_credits: number }>('get-brv-credits')).used_credits,
    points: brv_points?.[0]?.value ?? 0,
    players: roster.map(({ player_id }) => player_id).sort(),
    levels: buildings.reduce((sum, { category }) => sum + (category?.level ?? 0), 0),
    medals: medals.flatMap(({ medal_id, achieved }) => (achieved ? medal_id : [])).sort(),
    prizes: (await ask<BRVPack[]>('get-brv-packs')).length + (await ask<BRVReward[]>('get-rewards')).length,
  };
}
/**
 * Taken from the reader's result, so the ledger cannot lack a figure that is read.
 */
type Ledger = Awaited<ReturnType<typeof readFigures>>;

/** Somebody goes and somebody cheaper comes, both at the day's price. */
async function trade(ledger: Ledger, discounts: Map<string, number>) {
  const prices = await ask<PlayerPrice[]>('get-new-prices');
  const released = await ask<string[]>('get-used-players');
  const priceOf = (id: string) => prices.find(({ player_id }) => player_id === id)?.price ?? 0;
  const roleOf = (id: string) => playerById(id)?.role;
  // Whoever is sold costs at least 3, which leaves room for somebody cheaper.
  const [sold = ''] = shuffled(ledger.players, random).filter((id) => priceOf(id) > 2);
  // The same role keeps the roster's counts intact. Owned players and those in the list of used
  // ones are passed over.
  const [bought = ''] = shuffled(prices, random).flatMap(({ player_id, price }) => {
    const isKnown = [...ledger.players, ...released].includes(player_id);
    return !isKnown && price < priceOf(sold) && roleOf(player_id) === roleOf(sold) ? player_id : [];
  });
  await ask('save-transfers', { old_players: [sold], new_players: [bought] });

  // Without a date of birth the age is taken as 99, so no youth discount is expected.
  const age = calculateAge(playerById(bought)?.date_of_birth ?? '', ageDay(currentSeason)) ?? 99;
  const isYoung = age < (await bonusOf('youth'));
  // The youth bonus serves as an age limit: whoever is below it costs 2 less, but at least 1. A
  // price of 5 becomes 3, a price of 2 becomes 1.
  const cost = Math.max(1, priceOf(bought) - (isYoung ? 2 : 0));
  // A sale gives back the day's price less the discount once received. Sold at 10 after a discount
  // of 2, he brings 8; with a newcomer for 6, the used credits change by 6 - 8 = -2.
  ledger.used += cost - Math.max(1, priceOf(sold) - (discounts.get(sold) ?? 0));
  // Keeps the discount really given: at a price of 2 it is 1, because the cost stops at 1.
  discounts.set(bought, priceOf(bought) - cost);
  ledger.players = [...ledger.players.filter((id) => id !== sold), bought].sort();
}

/** Trains, and fields those who have. */
async function fieldTrained({ players }: Ledger) {
  // Training is ended first, so that the list read next includes those who have just trained.
  await ask('end-training');
  const trained = await ask<TrainedPlayers>('get-trained-players');
  // Trained players come first, the others keep their order. The sorted copy leaves the ledger's
  // own list alone.
  const sorted = players.toSorted((one, other) => Number(other in trained) - Number(one in trained));
  const ofRole = (role: string) => sorted.filter((id) => playerById(id)?.role === role);
  // Eleven starters in the order of 4-4-2: 1 + 4 + 4 + 2.
  const starters = Object.entries({ P: 1, D: 4, C: 4, A: 2 }).flatMap(([role, count]) =>
    ofRole(role).slice(0, count),
  );
  // The set keeps the first appearance of each id, so the starters lead and the rest follow as
  // reserves.
  const selectedPlayers = [...new Set([...starters, ...sorted])];
  await ask('save-brv-lineup', { formation: '4-4-2', selectedPlayers });
}

/** Takes the dearest option of the day. */
async function choose(ledger: Ledger, today: number) {
  const all = await ask<BRVChoice[]>('get-brv-choice-user');
  const choice = all.find(({ day }) => day === today) as BRVChoice;
  const { choices: options, credits_cost = 0 } = choice.choice_data;
  // An option at its highest level cannot be taken. One without levels counts as 0 of 1 and stays
  // open.
  const open = options.filter(
    ({ category_level = 0, category_level_max = 1 }) => category_level < category_level_max,
  );
  const [option] = open.sort((one, other) => (other.price ?? 0) - (one.price ?? 0));
  if (!option) return;
  // The index is the place among all options, closed ones included; sorting the filtered copy has
  // not moved them.
  const sent = { ...option, index: options.indexOf(option) };
  await ask('update-brv-choice-user', { choice_id: choice.choice_id, choice: sent });
  const value = Number(option.category_bonus_value);
  // Extra credits are entered as a negative cost: with no costs and a value of 5, the used credits
  // fall by 5.
  ledger.used += credits_cost + (option.price ?? 0) - (option.type === 'EXTRA_CREDITS' ? value : 0);
  if (['EXTRA_PACKS', 'EXTRA_REWARDS'].includes(option.type)) ledger.prizes += value;
  // Which building rises is left to chance, but the sum of levels grows by one in any case.
  if (option.type === 'RANDOM_FACILITY_UPGRADE') ledger.levels += 1;
}

/** The chest is emptied: it takes no more than five. */
async function openRewards(ledger: Ledger) {
  const rewards = await ask<BRVReward[]>('get-rewards');
  for (const { reward_id } of rewards) await ask('open-reward', { reward_id });
  // Opened rewards leave the list, while the packs counted in the same figure stay.
  ledger.prizes -= rewards.length;
}

type Players = Record<string, MatchDayPlayer | undefined>;

/** As the app knows them once the day is over. */
function playersAfter(day: number): Players {
  const players = playerFile(currentSeason, day).map((record) => {
    // The app reads the statistics in its own form, so the file's are converted first.
    const player: object = { ...record, gamestats: convertGamestats(record) };
    return [record.player_id, player as MatchDayPlayer];
  });
  return Object.fromEntries(players);
}

/** What the day's table shows of one side: the scores of its players, and the lines below them. */
function shownPoints(match: BRVMatch, teams: PlayingTeams, side: Side, players: Players): number {
  // The training value comes from the match itself and is handed over under the name for this
  // side. A player missing from the day's file counts 0.
  const scores = teams[`${side}Team`].map((id) => {
    const value = match[`${side}_trained_players`]?.[id]?.value;
    const player = players[id];
    return player ? getBonusVote({ ...player, [`${side}TrainingBonus`]: value }, side, match.day) : 0;
  });
  // The first row shows the formations and has no points to add.
  const [_formations, ...lines] = bonusRows(match, 'prev', teams);
  return [...scores, ...lines.map((line) => line[side])].reduce<number>((sum, one) => sum + Number(one), 0);
}

/** What a match brings: more for each goal of difference, and nothing is lost against a creator. */
function enterMatch(ledger: Ledger, match: BRVMatch, factor: number): boolean {
  const own = sideOf(match, game.user_id);
  const lead = Number(match[`result_${own}`]) - Number(match[`result_${otherSide(own)}`]);
  const { type, creator_id } = match;
  const loss = type === 'creator' ? 0 : -5;
  // A lead of 3 with a factor of 1.5 gives (10 + 6) * 1.5 = 24. Leads above 5 count as 5, and the
  // factor touches neither a draw nor a defeat.
  const points = lead > 0 ? Math.round((10 + 2 * Math.min(lead, 5)) * factor) : lead === 0 ? 4 : loss;
  expect(rankingPoints(match, game.user_id)).toBe(points);
  ledger.points += points;
  // A creator beaten again adds no second medal.
  if (lead > 0 && creator_id) ledger.medals = [...new Set([...ledger.medals, creator_id])].sort();
  return lead > 0;
}

// The second text seeds the choices, and the first names the rare case met on the way. Drawing
// random numbers in another order may lead a run past its case.
test.each([
  ['somebody trains whose match is called off', 'ledger/12'],
  ['an eleven lacks more players than may come on', 'ledger/3'],
])('over ten match days every figure is what a ledger kept by the rules says: %s', async (_, chances) => {
  random = seededRandom(chances);
  const ledger = await readFigures();
  const discounts = new Map<string, number>();
  for (let played = 0; played < days; played += 1) {
    const { day, start_next_transfer_market } = await game.ask('get-current-day');
    // The level goes round from 1 to 4: day 24 gives 1, day 27 gives 4.
    await ask('extract-creator', { level: 1 + (day % 4) });
    await trade(ledger, discounts);
    await trade(ledger, discounts);
    await fieldTrained(ledger);
    await choose(ledger, day);
    // Checks the costs alone, before match results can change the figures.
    expect(await readFigures()).toEqual(ledger);
    await openRewards(ledger);
    // Read after the day's choice, which may have raised a level, and before the clock moves on to
    // the results.
    const factor = await bonusOf('hq');

    // One hour into the next market the day's matches are over and can be asked for.
    await game.setClock(Date.parse(start_next_transfer_market) + hour);
    const matches = await ask<BRVMatch[]>('get-brv-previous-matches');
    const players = playersAfter(day);
    const teams = teamsOf(matches, (formation, ids) =>
      getElevenPlaying(formation, [], ids, players, day, [0]),
    );
    for (const [index, match] of matches.entries()) {
      for (const side of ['home', 'away'] as const) {
        const points = shownPoints(match, teams[index] as PlayingTeams, side, players);
        // The first goal comes at 66 points and another with each 6 more: 71.5 gives 1, 72 gives
        // 2. Below 60 the result stays 0.
        const goals = Math.max(0, Math.floor((points - 60) / 6));
        expect([day, match[`points_${side}`], match[`result_${side}`]]).toEqual([day, points, goals]);
      }
    }
    const wins = matches.filter((match) => enterMatch(ledger, match, factor)).length;
    // A day without a win still brings one prize; three wins bring three.
    ledger.prizes += Math.max(1, wins);
    expect(await readFigures()).toEqual(ledger);
  }
});
