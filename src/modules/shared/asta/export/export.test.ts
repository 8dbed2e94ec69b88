import { shareTextFile } from '@/platform/shareFile';
import type { Fantaleague, Purchase, RosterSettings } from '@/store/records/auctions';
import { setAsta, setTeamPurchasesInfo } from '@/store/slices/asta';
import { store } from '@/store/store';
import { getTeamPurchasesInfo } from '../rosters/getTeamPurchasesInfo';
import type { PlayersById } from '../selectors';
import { sampleLeague, samplePlayer, samplePurchase } from '../testing/sampleLeague';
import { exportExcelFile } from './exportExcelFile';

jest.mock('@/platform/shareFile', () => ({ shareTextFile: jest.fn() }));

const player = (id: string, role: 'P' | 'A', fields: object) =>
  samplePlayer(id, role, role === 'P' ? ['Por'] : ['A', 'Pc'], {
    name: id,
    team_name_short: 'ATA',
    ...fields,
  });

const players: PlayersById = {
  bordin: player('bordin', 'P', { revidazurid_id: '101', quotazione: 14, quotazione_mantra: 13 }),
  zanotto: player('zanotto', 'P', { revidazurid_id: '102b', quotazione: null }),
  vidulich: player('vidulich', 'A', { revidazurid_id: 103, quotazione: 21, quotazione_mantra: 22 }),
  rostagno: player('rostagno', 'A', { quotazione: 40, quotazione_mantra: 41 }),
};

const one = { min: 1, max: 1 };

/** 40 s lie between the two goalkeepers, half a second between the two forwards. */
const evening = [
  samplePurchase('bordin', 'gabbiani', 12, { created_at: 100_000 }),
  samplePurchase('rostagno', 'gabbiani', 80, { created_at: 120_000 }),
  samplePurchase('vidulich', 'gabbiani', 50, { created_at: 120_500 }),
  samplePurchase('zanotto', 'gabbiani', 1, { created_at: 140_000 }),
];

function openRoom(names: string[], purchases: Purchase[] = [], rules: Partial<Fantaleague> = {}) {
  const { fantateams } = sampleLeague();
  const fields: Partial<Fantaleague> = {
    ...rules,
    fantateams: names.map(
      (team_name, index) => ({ ...fantateams[index], team_name }) as (typeof fantateams)[0],
    ),
  };
  const league = sampleLeague(fields);
  store.dispatch(setAsta(league));
  const summaries = getTeamPurchasesInfo({ purchases, players, league, otherPlayers: {} });
  store.dispatch(setTeamPurchasesInfo(summaries));
}

const shared = () => {
  const [name, text] = jest.mocked(shareTextFile).mock.lastCall ?? [];
  return [name, text?.split('\r\n')];
};

test('the import file has the complete rosters, or what was bought since each role’s first purchase', () => {
  openRoom(['Real "B", \nRiserve', 'Lampare'], evening);
  exportExcelFile('fantaleghe');
  const name = 'Real B Riserve';
  const all = [`${name},101,12`, `${name},102,1`, `${name},103,50`];
  expect(shared()).toEqual(['file_per_fantaleghe.csv', ['$,$,$', ...all, '$,$,$', '$,$,$']]);
  exportExcelFile('fantaleghe', true);
  expect(shared()[1]).toEqual(['$,$,$', `${name},102,1`, '$,$,$', '$,$,$']);
});

const january = Date.UTC(2026, 0, 9, 20);

test.each<[string, string[], string[]]>([
  ['one goalkeeper', ['vidulich', 'zanotto'], ['101']],
  ['all its goalkeepers', ['vidulich'], ['101', '102']],
  ['everybody', [], ['101', '102', '103']],
])('the import file has all whom a team has bought in January after releasing %s', (_, kept, ids) => {
  // Imported players have no time, those of the auction in August have theirs.
  for (const august of [undefined, Date.UTC(2025, 7, 29, 21)]) {
    const squad = ['bordin', 'zanotto', 'vidulich'].map((id, place) =>
      samplePurchase(id, 'gabbiani', 9, {
        created_at: kept.includes(id) ? august && august + place * 600_000 : january + place * 60_000,
      }),
    );
    const others = samplePurchase('rostagno', 'lampare', 80, { created_at: august });
    openRoom(['Gabbiani', 'Lampare'], [...squad, others]);
    exportExcelFile('fantaleghe', true);
    expect(shared()[1]).toEqual(['$,$,$', ...ids.map((id) => `Gabbiani,${id},9`), '$,$,$', '$,$,$']);
  }
});

test('the import file has all whom an imported league has bought after releasing everybody', () => {
  const squad = ['bordin', 'zanotto'].map((id, place) =>
    samplePurchase(id, 'gabbiani', 9, { created_at: january + place * 60_000 }),
  );
  openRoom(['Gabbiani'], squad, { playing_mode: 'alone' });
  exportExcelFile('fantaleghe', true);
  expect(shared()[1]).toEqual(['$,$,$', 'Gabbiani,101,9', 'Gabbiani,102,9', '$,$,$']);
});

test('the spreadsheet names every player, whatever is known of him', () => {
  openRoom(['Real "B"', 'Lampare'], evening);
  exportExcelFile('rose');
  expect(shared()).toEqual([
    'rose.csv',
    [
      '\uFEFFSquadra,Nome,Squadra_Appartenenza,Ruolo,Ruoli_Mantra,Prezzo,Quotazione,Quotazione_Mantra,Revidazurid_Id',
      '"Real \\"B\\"","bordin","ATA","P","Por",12,14,13,101',
      '"Real \\"B\\"","zanotto","ATA","P","Por",1,"",,102',
      '"Real \\"B\\"","rostagno","ATA","A","A,Pc",80,40,41,null',
      '"Real \\"B\\"","vidulich","ATA","A","A,Pc",50,21,22,103',
    ],
  ]);
});

test.each<[RosterSettings, 'classic' | 'mantra']>([
  [{ number_of_players_selection: 'static', players_settings_data: { P: 1, D: 1, C: 1, A: 1 } }, 'classic'],
  [
    {
      number_of_players_selection: 'min-max-per-role',
      players_settings_data: { P: one, D: one, C: one, A: one },
    },
    'mantra',
  ],
  [
    {
      number_of_players_selection: 'min-max-goalie-others',
      players_settings_data: { P: one, otherRoles: one },
    },
    'classic',
  ],
])('whoever was paid for is exported after the limits were lowered to %j (%s)', (rules, asta_type) => {
  openRoom(['Lampare'], evening, { asta_type, ...rules });
  exportExcelFile('fantaleghe');
  expect(shared()[1]).toHaveLength(3 + 2);
  exportExcelFile('rose');
  expect(shared()[1]).toHaveLength(evening.length + 1);
});

test.each([
  ['=HYPERLINK(A1)', "'=HYPERLINK(A1)"],
  ['@casa', "'@casa"],
  // The quote ends the cell for a spreadsheet, and the comma begins the next one.
  ['x",=1+1', `x\\",'=1+1`],
  ['Tre-Uno = Gol', 'Tre-Uno = Gol'],
])('a team named %s is no formula', (name, cell) => {
  openRoom([name], evening);
  exportExcelFile('rose');
  expect(shared()[1]?.[1]).toMatch(new RegExp(`^"${cell.replace(/\W/g, '\\$&')}","bordin"`));
});

test('before anybody is bought, the spreadsheet is empty and the import file has its separators', () => {
  openRoom(['A', 'B', 'C', 'D']);
  exportExcelFile('rose');
  expect(shared()).toEqual(['rose.csv', ['']]);
  exportExcelFile('fantaleghe');
  expect(shared()[1]).toEqual(Array(5).fill('$,$,$'));
});
