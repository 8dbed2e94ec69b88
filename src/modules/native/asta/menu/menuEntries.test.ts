import { translation } from '@/i18n';
import { sampleLeague } from '@/modules/shared/asta/testing/sampleLeague';
import { type MenuScene, menuEntries } from './menuEntries';

const open = { invitation_id: '2b-6a' };

const scene = (fields: Partial<MenuScene> = {}): MenuScene => ({
  league: sampleLeague(open),
  isAdministrator: true,
  state: 'paused',
  playerName: 'ROSSI-BIANCHI',
  hasUnsold: false,
  ...fields,
});

const administration = ['pause', 'settings', 'names', 'releases', 'invite', 'order', 'export'];
const everybodys = ['history', 'new'];

test.each<[string, Partial<MenuScene>, string[]]>([
  ['an administrator between two calls', {}, [...administration, ...everybodys, 'leave']],
  [
    'an administrator while a player is in play',
    { state: 'running' },
    [...administration, 'cancel', ...everybodys, 'leave'],
  ],
  [
    'an administrator who draws the players',
    { state: 'running', league: sampleLeague({ ...open, asta_mode: 'random' }) },
    [...administration, 'discard', 'cancel', 'reset-unsold', ...everybodys, 'leave'],
  ],
  [
    'an administrator whose friends have left a player unsold in free call',
    { hasUnsold: true },
    [...administration, 'reset-unsold', ...everybodys, 'leave'],
  ],
  [
    'an administrator before a sale',
    { state: 'confirm' },
    [...administration, 'reopen', 'cancel', ...everybodys, 'leave'],
  ],
  ['a member', { isAdministrator: false, state: 'running' }, ['names', ...everybodys, 'leave']],
  [
    'a member of a public league',
    { isAdministrator: false, league: sampleLeague({ ...open, league_id: 'public' }) },
    ['names', ...everybodys],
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
