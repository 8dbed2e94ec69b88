import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import { translation } from '@/i18n';
import { setUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { InvitedLeague } from './InvitedLeague';

jest.mock('@/modules/shared/asta/league/notifyRooms');

const leagueOf = (...owners: (string | null)[]) => ({
  fantaleague_id: 'friends',
  fantaleague_name: 'Amici',
  fantateams: owners.map((user_id, place) => ({
    fantateam_id: `${place}`,
    team_name: `Squadra ${place}`,
    max_credits: 500,
    position: place + 1,
    user_id,
  })),
});

afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
});

test.each([
  ['another one is free', leagueOf('ada', 'bice', null), 'team_just_taken_text'],
  ['that was the last one', leagueOf('ada', 'bice', 'ciro'), 'league_teams_taken_text'],
] as const)('whoever picks a team too late reads what he can do: %s', async (_, present, expected) => {
  let league = leagueOf('ada', null, present.fantateams[2]?.user_id ?? null);
  serve(({ path }) => {
    if (!path.endsWith('/fantaleague/join')) return [200, league];
    league = present;
    return 409;
  });
  store.dispatch(setUser({ user: { uid: 'dora' } as never }));
  render(
    <Provider store={store}>
      <InvitedLeague invitation_id="link" invalid={null} openRoom={() => {}} />
    </Provider>,
  );
  fireEvent.press(await screen.findByRole('radio', { name: 'Squadra 1' }));
  fireEvent.press(screen.getByTestId('join-league'));
  await screen.findByText(translation.t(expected));
  const sentences = ['team_just_taken_text', 'league_teams_taken_text', 'action_failed_text'] as const;
  expect(sentences.filter((text) => screen.queryByText(translation.t(text)))).toEqual([expected]);
});
