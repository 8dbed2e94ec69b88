/*
 * Shows CardTable with nearly each kind of cell, in three layouts that buttons switch between:
 * short tables among other content, one long list by itself, and the same list in a bottom sheet.
 * The layouts share one set of columns and handlers, and the selection and the last event live in
 * this page, above the tables. A click or an update in a table comes back through the handlers and
 * is written out as text, so that a person or a test can read what the table reported. The sample
 * rows differ in which fields they leave out, to bring up the cells' empty and special states.
 */
import { useState } from 'react';
import { Provider } from 'react-redux';
import { assets } from '@/assets';
import { DeploymentOverviewModal } from '@/browser/deployability/DeploymentOverviewModal';
import { TooltipSchierabilita } from '@/browser/TooltipSchierabilita';
import { BottomModal, Button, Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { ScrollView } from '@/platform/scrollers';
import { CardTable } from '@/players/table/CardTable';
import { TitolaritaView } from '@/players/table/cells/TitolaritaView';
import type { DeployabilityReason, PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { TableColumn } from '@/players/table/TableColumn';
import { store } from '@/store/store';
import { Example } from '../Example';

/**
 * Turns a list of votes into day rows, the first vote being day 1. A vote above 7 brings a goal
 * and one below 6 a booking: [6, 6.5, null, 5, 7.5] gives a booking on day 4 and a goal on day 5.
 * The check for null comes first because null < 6 holds in JavaScript and would add a booking on
 * day 3.
 */
const form = (votes: readonly (number | null)[]) =>
  votes.map((vote, index) => ({
    player_id: '',
    season: appConfig.currentSeason,
    day: index + 1,
    vote,
    gol_fatti: vote && vote > 7 ? 1 : 0,
    amm: vote && vote < 6 ? 1 : 0,
  }));

/**
 * Spread into the reasons that compare two teams.
 */
const clubs = { myTeam: 'Lecce', opponentTeam: 'Pisa' };
/**
 * Covers the shapes a reason can take here: with a value of its own, with two clubs and a role,
 * with two clubs alone, and the fixed ones that have a name but no numbers. The weights have both
 * signs and different sizes, from 0.07 down to -0.05, with a tiny -0.004 among them.
 */
const reasons: DeployabilityReason[] = [
  { type: 'normal', name: 'generalMedie', value: 0.82, specific: { value: 0.82, weight: 0.07 } },
  { type: 'normal', name: 'last5Medie', value: 0.74, specific: { value: 0.74, weight: 0.02 } },
  {
    type: 'normal',
    name: 'attackDefenseGeneral',
    value: 0.6,
    specific: { ...clubs, role: 'P', weight: 0.01 },
  },
  {
    type: 'normal',
    name: 'attackDefenseLast5',
    value: 0.3,
    specific: { ...clubs, role: 'P', weight: -0.05 },
  },
  { type: 'normal', name: 'balanceWinLoss', value: 0.5, specific: { ...clubs, weight: -0.004 } },
  { type: 'fixed', name: 'rigorista' },
  { type: 'fixed-negative', name: 'tantiCartellini' },
];

/**
 * The order matters: the plain layout takes the first three for the tooltips and the first for
 * TitolaritaView, and 'g2' is selected at the start. The first row is nearly full, the second is
 * injured, the third disqualified, and the last has a deployability that is still 'loading' and no
 * next match, team or percentage.
 */
const players: PlayerTableRow[] = [
  {
    player_id: 'g1',
    name: 'SPARAVENTI',
    role: 'P',
    mantra_roles: ['Por'],
    team: 'LEC',
    team_name_short: 'LEC',
    next_match: 'LEC – PIS',
    titolaritaPercentage: 100,
    deployability: '7.5',
    deployabilitySub: reasons,
    titolarita: ['titolare', 'titolare', 'riserva', '', 'titolare', 'titolare'],
    gamestats: form([6, 6.5, null, 5, 7.5]),
    quotazione: 14,
    fvm: 31,
    renew: 12,
    renewPrice: 18,
    advise: 'up',
    diff_quotazione: 2,
    lineup_selection: 'starter',
  },
  {
    player_id: 'g2',
    name: 'MONTESECCO',
    role: 'D',
    mantra_roles: ['Dd', 'Dc'],
    team: 'BOL',
    team_name_short: 'BOL',
    next_match: 'BOL – INT',
    isInjured: true,
    titolarita: ['injured'],
    titolaritaPercentage: 0,
    deployability: '-',
    gamestats: form([5, 5.5, 6, 6, 6.5]),
    quotazione: 9,
    fvm: 12,
    renew: 7,
    advise: 'bet',
    diff_quotazione: -3,
    target: true,
    lineup_selection: 'bench',
  },
  {
    player_id: 'g3',
    name: 'DE GRANDIS',
    role: 'C',
    mantra_roles: ['M', 'C'],
    team: 'TOR',
    team_name_short: 'TOR',
    next_match: 'ROM – TOR',
    isDisqualified: true,
    isAfrica: true,
    trainedValue: 0.5,
    titolaritaPercentage: 60,
    deployability: '6.0',
    quotazione: 21,
    used: true,
    diff_quotazione: 0,
  },
  {
    player_id: 'g4',
    name: 'ORLANDINI-BAYE',
    role: 'A',
    mantra_roles: ['Pc'],
    team_name_short: '',
    trainedValue: -0.5,
    quotazione: 33,
    deployability: 'loading',
    isCreatorValue: true,
    fvm: 88,
    advise: 'down',
  },
];

/**
 * Shared by the columns whose figures stand out. It is one object, so a change here reaches all of
 * them.
 */
const bold = { classes: 'table-text-bold' };

/**
 * Besides ordinary titles, some columns have an empty `Header` and others none at all, so both
 * cases are drawn. A row need not hold a value for each accessor; the sample players leave several
 * out.
 */
const columns: TableColumn[] = [
  { accessor: 'selection', cellProps: { width: 30 } },
  { accessor: 'role', Header: '' },
  { accessor: 'name_next_match', Header: 'Nome', cellProps: { width: 130, align: 'left' }, handleClick() {} },
  { accessor: 'number', Header: '#' },
  { accessor: 'quotazione', Header: 'Quo', cellProps: bold },
  { accessor: 'diff_quotazione', Header: '+/-', cellProps: { highlight: true } },
  { accessor: 'titolarita', Header: 'TITOLAR.', cellProps: { width: 70 } },
  { accessor: '5mv', Header: '5 Mv' },
  { accessor: 'fmv_5', Header: '5 Fmv' },
  { accessor: 'bonus-malus', Header: '+/-' },
  { accessor: 'deployability', Header: 'I S', cellProps: { tdClasses: 'DataTable-highlight-text' } },
  { accessor: 'fvm', Header: 'Fvm', headerIcon: assets.icons.colored.dollar, cellProps: bold },
  { accessor: 'renew', Header: 'Rinnovo', cellProps: { width: 100 } },
  { accessor: 'price', Header: 'Prezzo', cellProps: { border: 'left' } },
  { accessor: 'face', Header: '' },
  { accessor: 'logo', cellProps: { nameShort: true } },
  { accessor: 'name_with_team', Header: 'Con il club', cellProps: { width: 120 } },
  { accessor: 'next_match', Header: 'Partita', cellProps: { width: 24 } },
  { accessor: 'lineup_selection', cellProps: { width: 30 } },
  { accessor: 'advise', Header: '' },
  { accessor: 'open', Header: '' },
  { accessor: 'delete', Header: '' },
];

/**
 * `as const` keeps `result` as the literal 'win' instead of string, which the `satisfies` check on
 * the standings relies on. In all three matches the result is told from Lecce's side.
 */
const won = { home_team: 'Lecce', away_team: 'Pisa', home_result: 2, away_result: 1, result: 'win' } as const;
const drawn = {
  home_team: 'Roma',
  away_team: 'Lecce',
  home_result: 0,
  away_result: 0,
  result: 'draw',
} as const;
const lost = {
  home_team: 'Lecce',
  away_team: 'Inter',
  home_result: 0,
  away_result: 3,
  result: 'loss',
} as const;

/**
 * The club's name doubles as its row id. Place 0 is falsy, so Lecce gets the five matches and 9
 * points, while Torino, at place 1, gets two matches and 8 points: a full and a short `last_5`.
 * The spread copies change the opponent and leave `won` and `lost` untouched.
 */
const standings = ['Lecce', 'Torino'].map((name, place) => ({
  ...{ player_id: name, name, role: 'P', mantra_roles: [], team_name_short: '', points: 9 - place },
  last_5: place
    ? [lost, drawn]
    : [won, drawn, lost, { ...won, away_team: 'Como' }, { ...lost, away_team: 'Milan' }],
})) satisfies PlayerTableRow[];

/**
 * Replaces the players' columns for the standings: it is passed after the shared props, and the
 * later prop wins.
 */
const standingColumns: TableColumn[] = [
  { accessor: 'number', Header: '#' },
  { accessor: 'name_with_last_match', Header: 'Club', cellProps: { width: 120 } },
  { accessor: 'points', Header: 'Pt', cellProps: { classes: 'table-text-bold' } },
  { accessor: 'last_5', Header: 'Ultime 5', cellProps: { width: 75 } },
];

/**
 * Repeats the four players 145 times, which makes 580 rows. The round in the id keeps ids unique,
 * from 'g1-0' to 'g4-144', and the round as `quotazione` shows how far down a row stands.
 */
const season: PlayerTableRow[] = Array.from({ length: 145 }, (_, round) =>
  players.map((player) => ({ ...player, player_id: `${player.player_id}-${round}`, quotazione: round })),
).flat();

/**
 * Gives both the buttons and the type of the state. A name added here also needs a branch below;
 * without one its button leads to an empty page.
 */
const layouts = ['plain', 'scrolling', 'sheet'] as const;

/** The cells that players have, in a table among other content, by itself, and in a sheet. */
export default function PlayerTables() {
  const [layout, setLayout] = useState<(typeof layouts)[number]>('plain');
  // Kept across a change of layout, but the long list has other ids: 'g2' matches no row there,
  // where the ids read 'g2-0', 'g2-1' and so on.
  const [selectedRows, setSelectedRows] = useState<string[]>(['g2']);
  const [lastEvent, setLastEvent] = useState('');

  // What all the tables have in common. Tables spread it first and then add or replace props.
  const table = {
    columns,
    selectedRows,
    selectableRows: true,
    // A click replaces the whole selection by the one row, so at most one row is selected at a
    // time.
    onRowClicked: ({ player_id }: PlayerTableRow) => {
      setLastEvent(`row ${player_id}`);
      setSelectedRows([player_id]);
    },
    // Takes however many arguments the table passes and writes them as one JSON array, in which an
    // undefined argument reads as null.
    onRowUpdate: (...update: unknown[]) => setLastEvent(JSON.stringify(update)),
    divider: true,
  };
  // For the list by itself and the one in the sheet. Unlike the short tables, it does not set
  // `virtual` to false.
  const scrolling = { ...table, rows: season, isAnimatedTableContent: true };
  // Just one layout is mounted at a time, and closing the sheet goes back to 'plain', which
  // unmounts it. The overview modal stands outside the branches, so it is there in each layout,
  // with a store Provider of its own around it.
  return (
    <View flex1>
      <View direction="row" spacing={1} p={1}>
        {layouts.map((name) => (
          <Button key={name} size="small" onClick={() => setLayout(name)}>
            {name}
          </Button>
        ))}
      </View>
      <Typography testID="last-event">{lastEvent}</Typography>
      {layout === 'plain' ? (
        <ScrollView>
          <CardTable {...table} rows={players} virtual={false} highlightRows />
          <CardTable {...table} rows={players} virtual={false} showHeader={false} isMantra deleteXIcon />
          <CardTable {...table} rows={standings} columns={standingColumns} virtual={false} />
          <Example title="TooltipSchierabilita, also of two who cannot play; TitolaritaView">
            <View direction="row" spacing={1} alignItems="center">
              {players.slice(0, 3).map((player) => (
                <TooltipSchierabilita
                  key={player.player_id}
                  data={player}
                  value={player.deployability ?? '-'}
                />
              ))}
              <TitolaritaView titolarita={players[0]?.titolarita} />
            </View>
          </Example>
        </ScrollView>
      ) : null}
      {layout === 'scrolling' ? (
        <CardTable
          {...scrolling}
          ListHeaderComponent={<Typography align="center">{`${season.length} giocatori`}</Typography>}
        />
      ) : null}
      {layout === 'sheet' ? (
        <BottomModal enablePanDownToClose onClose={() => setLayout('plain')}>
          <CardTable {...scrolling} bottomModal />
        </BottomModal>
      ) : null}
      <Provider store={store}>
        <DeploymentOverviewModal />
      </Provider>
    </View>
  );
}
