/** A player on a live match's team sheet, or its coach. */
export interface LivePlayerEntry {
  /** On the outside platform, whose ids the players' `revidazurid_id` holds. */
  id: number | string;
  name: string;
  /** The place on the sheet; the first eleven start. */
  index: number;
  /** "ALL" for the coach. */
  position?: string;
  /** Above 50 there is no rating; from 55 on he has not played. */
  vote?: number;
  /** Codes of what he did, in order. */
  events?: number[];
  /** When he did it, place by place; minutes of the first half are negative. */
  eventsMinutes?: number[];
}

/** A live Serie A match as the match database holds it. */
export interface LiveMatchRecord {
  teamHome: string;
  teamAway: string;
  /** 0 not started, 1 first half, 2 half-time, 3 second half, 4 finished, 5 suspended, 6 postponed. */
  status: number;
  goalHome: number;
  goalAway: number;
  /** Kick-off of each half in ms. */
  fhDate?: number;
  shDate?: number;
  playersHome?: LivePlayerEntry[];
  playersAway?: LivePlayerEntry[];
}

export interface LivePlayerEvents {
  player_id: string;
  /** Icon names, in the order of the events. */
  bonusList: string[];
  bonus: number;
  /** "SV" for a player without a rating. */
  vote?: number | 'SV';
  /** Minutes; those of the first half are negative. Absent where the feed gives none. */
  eventsTime: (number | undefined)[];
}

export interface TimelineEvent {
  /** Absent for somebody whom the player list lacks. */
  player_id?: string;
  /** An icon's name. */
  bonus: string;
  vote?: number | 'SV';
  type: string;
  player_name: string;
}

export interface MatchTimelineEntry {
  /** Minute; negative in the first half. */
  time?: number;
  homeEvents: TimelineEvent[];
  awayEvents: TimelineEvent[];
}

export type MatchTimeline = LiveMatchRecord & { events: MatchTimelineEntry[] };

/** The manager game's current match day. */
export interface GameDay {
  day: number;
  /** Last match day of the running division stage. */
  end_day?: number;
  /** Local date and time. */
  start_current_transfer_market?: string;
  end_current_transfer_market?: string;
  start_next_transfer_market?: string;
}

/** A Serie A match in the calendar. */
export interface CalendarMatch {
  calendar_match_id: string;
  day: number;
  /** Long club names. */
  home_team: string;
  away_team: string;
  /** Goals; none before the match is over. */
  home_result?: number | null;
  away_result?: number | null;
  match_date: string;
  /** "finished" once it is over. */
  state: string;
}

/** How a club's match ended for it. */
export interface ClubResult
  extends Pick<CalendarMatch, 'home_team' | 'away_team' | 'home_result' | 'away_result'> {
  result: 'win' | 'draw' | 'loss';
}

/** A club in the Serie A table. */
export interface StandingsRow {
  standing_id: string;
  position: number;
  /** The club's long name. */
  name: string;
  points: number;
  matches: number;
  wins: number;
  draws: number;
  losses: number;
  scores_for: number;
  scores_against: number;
}

export interface Referee {
  referee_id: string;
  name: string;
}
