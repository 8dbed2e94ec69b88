/*
 * Renders a club's report from a small guide record and checks what appears for parts that are
 * missing, empty or filled. Each test lays its own fields over the same bare record. The last one
 * turns to a single player's row, its price and the sheet that it opens through the store.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { translation } from '@/i18n';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { ClubGuide } from '@/store/records/strategies';
import { store } from '@/store/store';
import { ClubReport } from './ClubReport';
import { GuidaRow } from './GuidaRow';

const playersById = Object.fromEntries(samplePlayers.map((player) => [player.player_id, player]));

/**
 * Has none of the optional lists, which is why it needs the cast.
 */
const bare = {
  ...{ team: 'ATA', attack: 3, defense: 2.5, module: '4-3-3', coach: 'Aldo Branzetti', comment: 'Riparte.' },
  starters: [{ player_id: 'GROPPARO' }, { player_id: 'ZAPPALORI' }],
} as unknown as ClubGuide;

const show = (record: Partial<ClubGuide>) =>
  render(
    <ClubReport record={{ ...bare, ...record }} playersById={playersById} bought={[]} isMantra={false} />,
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );

/**
 * From a part of the record to the title above it, so that `shown` can name the parts on the
 * screen, in this order and not in that of the screen.
 */
const titles = {
  ballottaggi: 'uncertain_spots_table_label',
  rig: 'penalties_label',
  pun: 'free_kicks',
  corner: 'corner_kicks',
  up: 'up_players_label',
  down: 'down_players_label',
  young: 'young_players_label',
} as const;
const shown = () =>
  Object.entries(titles).flatMap(([part, title]) => (screen.queryByText(translation.t(title)) ? part : []));

// Missing and empty differ: an absent list hides its title, an empty one keeps it. `down` is left
// out both times and so never appears.
test('what the guide leaves out is not shown, but for penalties and free kicks; empty lists keep their place', () => {
  show({});
  expect(shown()).toEqual(['rig', 'pun']);
  screen.unmount();
  show({ ballottaggi: [], corner: [], up: [], young: [] });
  expect(shown()).toEqual(['ballottaggi', 'rig', 'pun', 'corner', 'up', 'young']);
});

test('a club may be without a coach', () => {
  show({ coach: null });
  // A dash takes the coach's place at the end of the line.
  screen.getByText(/4-3-3 • .* -$/);
  expect(screen.queryByText(/null/)).toBeNull();
});

// Starters must not depend on finding a pitch for the module.
test('a module that no pitch has still shows the starters, and is named as the guide has it', () => {
  show({ module: '4-3-2-1' });
  screen.getByText(/4-3-2-1/);
  screen.getByText('ZAPPALORI');
});

// Takers keep the order of the record, though it is not alphabetical. Contenders are sorted by
// percentage, so the 30 that comes first in the record ends up last.
test('takers stand in the guide’s order, and the likeliest contender first', () => {
  show({
    rig: [{ player_id: 'MERLAZZO' }, { player_id: 'ADUNTI' }],
    ballottaggi: [
      {
        players: [
          { player_id: 'OSTERNI', perc: 30 },
          { player_id: 'BESTINÒ', perc: 35 },
          { player_id: 'nobody', perc: 35 },
        ],
      },
    ],
  });
  screen.getByText('Merlazzo - Adunti');
  // The pattern names two of the three contenders; the third is covered by the percentages below.
  expect(screen.getAllByText(/^(Osterni|Bestinò)$/).map(({ props }) => props.children)).toEqual([
    'Bestinò',
    'Osterni',
  ]);
  expect(screen.getAllByText(/^3\d%$/).map(({ props }) => props.children)).toEqual(['35%', '35%', '30%']);
});

test('reasons unfold at a press, each list for itself', () => {
  // The lists get different comments, so that each can be told apart on the screen.
  const of = (comment: string) => [{ player_id: 'nobody', comment }];
  show({ up: of('Sale.'), down: of('Scende.') });
  expect(screen.queryByText('Sale.')).toBeNull();
  fireEvent.press(screen.getByTestId('guide-up'));
  fireEvent.press(screen.getByTestId('guide-down'));
  screen.getByText('Sale.');
  // The second press folds this list again, while the other has to stay open.
  fireEvent.press(screen.getByTestId('guide-up'));
  expect(screen.queryByText('Sale.')).toBeNull();
  screen.getByText('Scende.');
});

test('a player’s row has the price of auctions with the same rules, and opens his sheet', () => {
  const [sample] = samplePlayers;
  if (!sample) throw new Error('No sample');
  // Three medians with different values, so the figure shown tells which one was picked. The 0
  // stands for a price that is not known and has to appear as a dash.
  const player = {
    ...sample,
    mantra_10_median: 7.5,
    classic_8_mod_median_pre: 0,
    classic_12_no_mod_median: 4,
  };
  const row = { player, index: 0, purchased: false } as const;
  // Without further settings a mantra row takes the median for ten participants.
  const { rerender } = render(<GuidaRow {...row} isMantra />);
  screen.getByText('7.5%');
  rerender(<GuidaRow {...row} isMantra={false} mod="no_mod" participants="12" period="all" />);
  screen.getByText('4%');
  rerender(<GuidaRow {...row} isMantra={false} mod="mod_classic" participants="8" period="pre" />);
  screen.getByText('-');

  const playerStrategy = { player_id: sample.player_id, strategy_id: 's1', target: true };
  rerender(<GuidaRow {...row} isMantra playerStrategy={playerStrategy} />);
  fireEvent.press(screen.getByRole('button', { name: sample.name }));
  // The sheet opens through the store, so the state is checked instead of the screen. It has to
  // receive the strategy's entry along with the player.
  expect(store.getState().appGeneral.playerModal).toMatchObject({ player, playerStrategy, isMantra: true });
});
