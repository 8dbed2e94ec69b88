import { shareTextFile } from '@/platform/shareFile';
import type { Fantateam, TeamSummary } from '@/store/records/auctions';
import { store } from '@/store/store';
import { isTaken, type TakenSlot } from '../rosters/slots';
import { jsonToCsv } from './jsonToCsv';

interface Roster {
  team: Fantateam;
  players: TakenSlot[];
}

const layouts = {
  fantaleghe: { fileName: 'file_per_fantaleghe.csv', write: writeImport },
  rose: { fileName: 'rose.csv', write: writeRosters },
};

/** Without the first of these purchases, nor any that was made along with it. */
function newOf(players: readonly TakenSlot[]): TakenSlot[] {
  const first = Math.min(...players.map(({ time_purchase = 0 }) => time_purchase));
  return players.filter(({ time_purchase = 0 }) => time_purchase > first + 1000);
}

/** In ms: longer than any break within an auction, and shorter than the one between two markets. */
const LONG_BREAK = 30 * 86_400_000;

/**
 * When the last market opened, if players had been bought long before. Whoever has no time was there before: imported
 * players have none. All of them may have been released since.
 */
function beginOfRepair(players: readonly TakenSlot[], isImported: boolean): number | undefined {
  const known = players.map(({ time_purchase = 0 }) => time_purchase);
  const times = (isImported ? [0, ...known] : known).sort((one, other) => one - other);
  return times.findLast((time, place) => place > 0 && time - Number(times[place - 1]) > LONG_BREAK);
}

/** The player on the outside platform; not-a-number for whom it does not know. */
const outsideId = ({ revidazurid_id }: TakenSlot) => Number.parseInt(String(revidazurid_id), 10);

/** The outside platform's format for imports: it knows no quotes, and takes the comma for the next column. */
function writeImport(rosters: readonly Roster[]): string {
  const separator = '$,$,$';
  const blocks = rosters.flatMap(({ team, players }) => {
    const name = team.team_name.replace(/[",\r\n]/g, '');
    const known = players.filter((player) => outsideId(player));
    return [...known.map((player) => `${name},${outsideId(player)},${player.price}`), separator];
  });
  return [separator, ...blocks].join('\r\n');
}

function writeRosters(rosters: readonly Roster[]): string {
  const rows = rosters.flatMap(({ team, players }) =>
    players.map((player) => ({
      Squadra: team.team_name,
      Nome: player.name,
      Squadra_Appartenenza: player.team_name_short,
      Ruolo: player.role,
      // Who has left the league may lack his roles.
      Ruoli_Mantra: player.mantra_roles?.join(',') ?? '',
      Prezzo: player.price,
      Quotazione: player.quotazione,
      Quotazione_Mantra: player.quotazione_mantra,
      Revidazurid_Id: outsideId(player),
    })),
  );
  // Spreadsheets take a text without this mark for one of the system's own encoding, and spoil its accents.
  return rows.length > 0 ? `\uFEFF${jsonToCsv(rows)}` : '';
}

const rolesOf = ({ positions }: TeamSummary) =>
  Object.values(positions).map((slots) => slots.filter(isTaken));

/** Hands the open auction's rosters to the person as a file: for the outside platform's import, or to read. */
export function exportExcelFile(layout: keyof typeof layouts, onlyNew = false): void {
  const { asta, teamPurchasesInfo } = store.getState().asta;
  if (!asta || !teamPurchasesInfo) return;
  const players = Object.values(teamPurchasesInfo).flatMap(rolesOf).flat();
  const begin = beginOfRepair(players, asta.playing_mode === 'alone');
  const newPlayers = (roles: TakenSlot[][]) =>
    begin ? roles.flat().filter(({ time_purchase = 0 }) => time_purchase >= begin) : roles.flatMap(newOf);

  const rosters = asta.fantateams.flatMap((team) => {
    const summary = teamPurchasesInfo[team.fantateam_id];
    if (!summary) return [];
    const roles = rolesOf(summary);
    return { team, players: onlyNew ? newPlayers(roles) : roles.flat() };
  });
  const { fileName, write } = layouts[layout];
  shareTextFile(fileName, write(rosters));
}
