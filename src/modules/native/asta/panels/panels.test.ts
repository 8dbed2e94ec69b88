import { translation } from '@/i18n';
import { sampleLeague, samplePlayer } from '@/modules/shared/asta/testing/sampleLeague';
import type { Fantaleague } from '@/store/records/auctions';
import type { Strategy } from '@/store/records/strategies';
import { averagePrice } from './averagePrice';
import { callHint } from './callHint';

beforeAll(() => translation.changeLanguage('it'));

const administrator = { isAdministrator: true };
const member = { isAdministrator: false, fantateam_id: 'lampare' };
const assigning = "L'admin sta assegnando un giocatore";

test('at the end of the calls nobody has the turn, and the reason is told', () => {
  for (const [fields, caller] of [
    [{}, member],
    [{ asta_mode: 'random' }, administrator],
  ] as const) {
    const league = sampleLeague({ auction_running: true, ...fields });
    expect(callHint(league, 'lampare', caller, 'no_buyers_text')).toEqual({
      title: 'Nessuna squadra può comprare',
    });
  }
});

test.each<[Partial<Fantaleague>, string | null, Parameters<typeof callHint>[2], string[]]>([
  [
    { auction_running: false },
    'lampare',
    administrator,
    ['Asta in pausa.', "Riattiva l'asta dalle impostazioni"],
  ],
  [
    { auction_running: false },
    'lampare',
    member,
    ["L'asta è in pausa", "Aspetta che l'amministratore la riattivi"],
  ],
  [{ auction_running: false, asta_mode: 'assegna' }, 'lampare', member, [assigning, assigning]],
  [{ asta_mode: 'random' }, 'lampare', administrator, ['Prossimo giocatore']],
  [{ asta_mode: 'random' }, 'lampare', member, ["Aspetta che l'amministratore estragga il giocatore"]],
  [{ asta_mode: 'alphabetic', playing_mode: 'alone' }, 'lampare', member, [assigning]],
  [{}, 'lampare', member, ['È il tuo turno di chiamata!', 'Seleziona un giocatore da chiamare']],
  [{ playing_mode: 'alone' }, 'lampare', member, ['È il tuo turno di chiamata!', assigning]],
  [{}, 'tortelli', member, ['È il turno di Atletico Tortelli']],
  [{}, 'gone', member, ['Non è il tuo turno di chiamare un giocatore']],
  // Neither has a team: nobody's turn is not the turn of somebody without one.
  [{}, null, administrator, ['Non è il tuo turno di chiamare un giocatore']],
])('%j with the turn at %s tells %j: %j', (fields, next_turn, caller, [title, text]) => {
  const league = sampleLeague({ auction_running: true, ...fields });
  expect(callHint(league, next_turn, caller, null)).toEqual({ title, text });
});

const teams = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    fantateam_id: `${index}`,
    team_name: '',
    max_credits: 300,
    position: index + 1,
  }));

test.each<[Partial<Fantaleague>, Strategy['period'], number | undefined]>([
  [{ asta_type: 'mantra' }, 'all', 30],
  [{ mod: 'mod_classic' }, null, 24],
  // A switch that nobody has touched.
  [{ mod: false }, undefined, 15],
  [{ mod: false }, 'pre', 5],
  [{ mod: false, fantateams: teams(12) }, undefined, undefined],
])('the average price in a league with %j over the period %s is %s', (fields, period, expected) => {
  const player = samplePlayer('vidulich', 'A', ['A'], {
    mantra_10_median: 10,
    classic_10_mod_median: 8,
    classic_10_no_mod_median: 4.9,
    classic_10_no_mod_median_pre: 1.5,
  });
  const league = sampleLeague({ num_credits: 300, fantateams: teams(10), ...fields });
  expect(averagePrice(player, league, period)).toBe(expected);
});
