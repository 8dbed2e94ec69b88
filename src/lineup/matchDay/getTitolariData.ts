import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { PlayerTable } from '@/players/table/TableColumn';
import type { CalendarMatch } from '@/store/records/matches';
import type { PlayerWithStats } from '@/store/records/players';
import type { ProbableLineup, ProbableLineups } from '@/store/records/seasons';
import type { FormationModule } from '../modules/pitchLines';
import type { LinePlayers } from './LinePlayers';

/** What a table of probable lineups shows, without the rest of the players' records. */
interface ProbableTable {
  columns: PlayerTable['columns'];
  rows: readonly (Pick<PlayerTableRow, 'player_id'> & Partial<PlayerTableRow>)[];
}

/** The tables of one match: the home club's, and the away club's. */
export type ProbableTables = Record<'casa' | 'fuori', Record<'titolari' | 'riserve', ProbableTable>>;

interface ClubTitolari {
  /** Absent, like `team`, as long as nobody knows it. */
  modulo?: FormationModule;
  /** The club's long name. */
  team?: string;
  formazione: LinePlayers<PlayerTableRow>;
  titolari: PlayerTable;
  riserve: PlayerTable;
}

export type TitolariData = Record<keyof ProbableTables, ClubTitolari>;

type Records = Readonly<Record<string, PlayerWithStats | undefined>>;

/** How both clubs of a match are expected to line up: on the pitch, and in tables. */
export function getTitolariData(
  lineups: ProbableLineups,
  matches: Readonly<Record<string, Pick<CalendarMatch, 'home_team' | 'away_team'> | undefined>>,
  matchId: string,
  tables: ProbableTables,
  playersById: Records,
  isCreatorValue: boolean,
): TitolariData {
  const match = matches[matchId];
  const sideOf = (side: keyof ProbableTables, team: string | undefined): ClubTitolari => {
    const club: ProbableLineup | undefined = lineups[team ?? ''];
    const { titolari, riserve } = tables[side];
    const starters = rowsOf(club ? titolari.rows : [], playersById).map((row) => ({
      ...row,
      isCreatorValue,
    }));
    const placed = (line: keyof LinePlayers) =>
      (club?.lineup[line] ?? []).map((id) => starters.find(({ player_id }) => player_id === id));
    return {
      modulo: club?.module,
      team,
      formazione: {
        P: placed('P'),
        D: placed('D'),
        E: placed('E'),
        C: placed('C'),
        T: placed('T'),
        A: placed('A'),
      },
      titolari: { columns: titolari.columns, rows: starters },
      riserve: { columns: riserve.columns, rows: rowsOf(club ? riserve.rows : [], playersById) },
    };
  };
  return { casa: sideOf('casa', match?.home_team), fuori: sideOf('fuori', match?.away_team) };
}

function rowsOf(rows: ProbableTable['rows'], playersById: Records): PlayerTableRow[] {
  return rows.flatMap((row) => {
    const player = playersById[row.player_id];
    return player ? { ...player, ...row } : [];
  });
}
