import appConfig from '@/config';
import { translation } from '@/i18n';
import type { CalendarMatch } from '@/store/records/matches';
import type { GamestatsRow } from '@/store/records/playerFile';
import type { SeasonCode } from '@/store/records/players';
import { mapTeams, mapTeamsLongToShort, type TeamCode } from '@/store/records/teams';
import { calculateFantaMedia, getBuonusMalus } from '../score/fantasyScore';
import { isRated } from '../score/matchDayCounts';

type PlayedMatch = Pick<CalendarMatch, 'day' | 'home_team' | 'away_team' | 'home_result' | 'away_result'>;

export interface PlayerSeries {
  name: string;
  type?: 'column' | 'area';
  /** One list: a value for each match day, from the first; null where there is none. */
  data: [(number | null)[]];
  /** What to say of each value. */
  matches?: string[];
  matches_quotazione?: string[];
  /** Whether the player was never rated. */
  empty?: boolean;
}

const matchDays = Array.from({ length: 38 }, (_, index) => index + 1);

/** Ratings, fantasy scores, bonuses, cards and prices; prices and matches of the current season only. */
export function createPlayerSeries(
  rows: readonly GamestatsRow[] | undefined,
  playedMatches: readonly PlayedMatch[] | undefined,
  season: SeasonCode,
  team: TeamCode,
  isMantra: boolean,
): PlayerSeries[] | undefined {
  if (!rows || !playedMatches) return undefined;
  const isCurrent = season === appConfig.currentSeason;
  const matches = isCurrent ? matchTitles(playedMatches, team) : [];
  const days = matchDays.map((day) => rows.find((row) => row.day === day));
  const rated = days.map((row) => (row && isRated(row) ? row : undefined));

  const votes = rated.map((row) => row?.vote ?? null);
  const scores = rated.map((row) => (row ? calculateFantaMedia(row) : null));
  const bonuses = rated.map((row) => (row ? getBuonusMalus(row) : null));
  const cards = rated.map((row) => (row ? cardMalus(row) : null));
  const prices = days.map((row) => (isCurrent && row ? priceOf(row, isMantra) : null));
  const empty = rated.every((row) => !row);

  return [
    { name: translation.t('avg_rating_acronym'), type: 'column', data: [votes], matches, empty },
    { name: translation.t('fantasy_avg_rating_acronym'), type: 'area', data: [scores], matches, empty },
    { name: 'Bonus/Malus', data: [bonuses], matches },
    { name: 'Cartellini', data: [cards], matches },
    // A day's price is the one that the match of the day before has led to.
    { name: 'Quotazione', data: [prices], matches_quotazione: ['quotazione iniziale', ...matches] },
  ];
}

/** Such as "ATA 2 - 1 BOL"; empty for a day on which the club did not play. */
function matchTitles(playedMatches: readonly PlayedMatch[], team: TeamCode): string[] {
  const club = mapTeams[team];
  const byDay = new Map(
    playedMatches
      .filter(({ home_team, away_team }) => home_team === club || away_team === club)
      .map((match) => [match.day, match]),
  );
  return matchDays.map((day) => {
    const match = byDay.get(day);
    if (!match) return '';
    const [home, away] = [mapTeamsLongToShort[match.home_team], mapTeamsLongToShort[match.away_team]];
    return `${home} ${match.home_result} - ${match.away_result} ${away}`;
  });
}

/** Of both cards, the yellow one is shown. */
function cardMalus({ amm, esp }: GamestatsRow): number {
  if (amm) return -0.5;
  return esp ? -1 : 0;
}

function priceOf({ quotazione, quotazione_mantra }: GamestatsRow, isMantra: boolean): number | null {
  if (!quotazione) return null;
  return (isMantra ? quotazione_mantra : quotazione) ?? null;
}
