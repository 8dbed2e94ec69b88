import { translation } from '@/i18n';
import { sampleLeague } from '@/modules/shared/asta/testing/sampleLeague';
import { type MenuScene, menuEntries } from './menuEntries';

const scene = (fields: Partial<MenuScene> = {}): MenuScene => ({
  league: sampleLeague(),
  isAdministrator: true,
  state: 'paused',
  playerName: 'ROSSI-BIANCHI',
  ...fields,
});

test.each<[string, Partial<MenuScene>, string[]]>([
  ['an administrator between two calls', {}, ['pause', 'settings', 'releases', 'export', 'leave']],
  [
    'an administrator while a player is in play',
    { state: 'running' },
    ['pause', 'settings', 'releases', 'export', 'cancel', 'leave'],
  ],
  [
    'an administrator who draws the players',
    { state: 'running', league: sampleLeague({ asta_mode: 'random' }) },
    ['pause', 'settings', 'releases', 'export', 'discard', 'cancel', 'reset-unsold', 'leave'],
  ],
  [
    'an administrator before a sale',
    { state: 'confirm' },
    ['pause', 'settings', 'releases', 'export', 'reopen', 'leave'],
  ],
  ['a member', { isAdministrator: false, state: 'running' }, ['leave']],
  [
    'a member of a public league',
    { isAdministrator: false, league: sampleLeague({ league_id: 'public' }) },
    [],
  ],
])('what the menu offers to %s', (_, fields, expected) => {
  expect(menuEntries(scene(fields)).map(({ id }) => id)).toEqual(expected);
});

test('entries name the player in play, and say what a press does', () => {
  const label = (fields: Partial<MenuScene>, id: string) => {
    const seen = scene(fields);
    return menuEntries(seen)
      .find((entry) => entry.id === id)
      ?.label(seen);
  };
  expect(label({ state: 'running' }, 'cancel')).toBe(`${translation.t('cancel_call')} Rossi Bianchi`);
  expect(label({}, 'pause')).toBe(translation.t('pause_auction_label'));
  const paused = sampleLeague({ auction_running: false });
  expect(label({ league: paused }, 'pause')).toBe(translation.t('resume_auction_label'));
});
