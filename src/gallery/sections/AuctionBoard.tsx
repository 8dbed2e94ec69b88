/*
 * Shows auction panels and lineups against sample data, with a menu that picks the situation. A
 * press merges a partial scene into the current one; the effect then turns that scene into a
 * league, purchases and an auction, and dispatches them to the imported store, from which this
 * page's room also reads the auction. No cleanup runs on unmount, so the sample data stays in that
 * store afterwards. The skip and turn operations of the room change only the auction in the store,
 * until the next scene overwrites it.
 */
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { sampleSquad } from '@/lineup/sampleSquad';
import { TeamsView } from '@/modules/native/asta/board/TeamsView';
import { TeamsLineup } from '@/modules/native/asta/lineups/TeamsLineup';
import { AstaPlayerInfoBanner } from '@/modules/native/asta/panels/AstaPlayerInfoBanner';
import { CallPlayerDashBoard } from '@/modules/native/asta/panels/CallPlayerDashBoard';
import { RoomContext } from '@/modules/native/asta/RoomContext';
import { startingRosters } from '@/modules/shared/asta/league/defaultRosterSettings';
import { readAuction } from '@/modules/shared/asta/records/readAuction';
import { readLeague } from '@/modules/shared/asta/records/readLeague';
import type { Room } from '@/modules/shared/asta/room/Room';
import { getTeamPurchasesInfo } from '@/modules/shared/asta/rosters/getTeamPurchasesInfo';
import type { Auction, Fantaleague, Purchase, RoomState } from '@/store/records/auctions';
import type { PlayerWithStats } from '@/store/records/players';
import { setActivePlayerId, setAsta, setAuctionState, setTeamPurchasesInfo } from '@/store/slices/asta';
import { setAuction, setOnlineUsers } from '@/store/slices/auction';
import { setUser } from '@/store/slices/auth';
import { setAllPlayers } from '@/store/slices/player';
import { setPurchases } from '@/store/slices/purchases';
import { store } from '@/store/store';

/**
 * Team names repeat after five, so later teams get their index as a suffix: index 5 becomes
 * "Gabbiani Storti 5".
 */
const names = ['Gabbiani Storti', 'Lampare FC', 'Atletico Tortelli', 'Scirocco 1987', 'Real Sottosuolo'];

/** A squad for each of twenty teams. */
const players: PlayerWithStats[] = Array.from({ length: 20 }, (_, team) =>
  sampleSquad.map((player, index) => ({
    ...player,
    player_id: `${team}-${index}`,
    team: index % 11 === 10 ? undefined : player.team,
    classic_10_no_mod_median: 4.3,
  })),
).flat();

/**
 * Everything fillStore needs for one situation. Choices merge into it one level deep, so a choice
 * that sets league or auction replaces that whole object.
 */
interface Scene {
  teams: number;
  rule: keyof typeof startingRosters;
  league: Partial<Fantaleague>;
  state: RoomState;
  auction: Partial<Auction>;
  uid: string;
}

const first: Scene = { teams: 10, rule: 'static', league: {}, state: 'paused', auction: {}, uid: 'user-0' };

/**
 * Team-1 holds the bid at 12, team-2 has yet to act, and the other two listed teams have folded.
 * With the choice "member" the viewer is user-1, who owns the leading team.
 */
const bidding: Partial<Scene> = {
  state: 'running',
  league: { raise_mode: 'ordered' },
  auction: {
    player_id: '1-20',
    price: 12,
    fantateam_id: 'team-1',
    raise_state: [
      { fantateam_id: 'team-2' },
      { fantateam_id: 'team-3', state: 'folded' },
      { fantateam_id: 'team-0', state: 'folded' },
      { fantateam_id: 'team-1', state: 'raised' },
    ],
  },
};

/** What each choice changes in the scene. */
const choices: Readonly<Record<string, Partial<Scene>>> = {
  '4 teams': { teams: 4 },
  '20 teams': { teams: 20 },
  ...Object.fromEntries(Object.keys(startingRosters).map((rule) => [rule, { rule } as Partial<Scene>])),
  paused: { state: 'paused', auction: {}, league: {} },
  bidding,
  mantra: { league: { asta_type: 'mantra' } },
  stopped: { state: 'paused', auction: {}, league: { auction_running: false } },
  drawing: { state: 'paused', auction: {}, league: { asta_mode: 'random' } },
  member: { uid: 'user-1' },
  spectator: { uid: 'stranger' },
  unknown: { state: 'running', auction: { player_id: 'nobody', price: 3 } },
};

/**
 * Team index 3 has no user, which covers a team that nobody has claimed. The scene's league fields
 * are spread last, so they win over both the defaults and the roster rule.
 */
function fillStore({ teams, rule, league: fields, state, auction, uid }: Scene) {
  const league = readLeague({
    fantaleague_id: 'gallery',
    admin_id: 'user-0',
    num_credits: 500,
    auction_running: true,
    fantateams: Array.from({ length: teams }, (_, index) => ({
      fantateam_id: `team-${index}`,
      team_name: `${names[index % names.length]}${index < names.length ? '' : ` ${index}`}`,
      max_credits: 500,
      position: index + 1,
      user_id: index === 3 ? null : `user-${index}`,
    })),
    ...startingRosters[rule],
    ...fields,
  });
  // Each player of a participating team is bought by that team unless place plus team divides by
  // 4. Player "1-3" stays unsold (3 + 1 = 4), while "1-2" is sold. Prices run from 1 to 23: index
  // 4 gives 1 + 28 % 23 = 6.
  const purchases: Purchase[] = players.flatMap(({ player_id }, index) => {
    const [team = 0, place = 0] = player_id.split('-').map(Number);
    if (team >= teams || (place + team) % 4 === 0) return [];
    return {
      purchase_id: player_id,
      player_id,
      user_id: 'user-0',
      fantaleague_id: 'gallery',
      fantateam_id: `team-${team}`,
      price: 1 + ((index * 7) % 23),
      created_at: index,
    };
  });
  const playersById = Object.fromEntries(players.map((player) => [player.player_id, player]));
  store.dispatch(setUser({ user: { uid } as never }));
  store.dispatch(setAllPlayers({ [appConfig.currentSeason]: players }));
  store.dispatch(setAsta(league));
  store.dispatch(setPurchases(purchases));
  // Derived from the same purchases, players and league that were just dispatched, so the totals
  // agree with the lists.
  const info = getTeamPurchasesInfo({ purchases, players: playersById, league, otherPlayers: {} });
  store.dispatch(setTeamPurchasesInfo(info));
  // The scene's auction comes last and can override the default turn and skipped teams.
  store.dispatch(setAuction(readAuction({ next_turn: 'team-1', teamsToSkip: ['team-4'], ...auction })));
  store.dispatch(setOnlineUsers(['user-0', 'user-2']));
  store.dispatch(setActivePlayerId(auction.player_id ?? null));
  store.dispatch(setAuctionState({ auctionState: state }));
}

/** The menu's changes stay on this page. */
const room = {
  line: {
    async updateTurn(next_turn: string) {
      changeAuction({ next_turn });
      return 'written';
    },
    async updateTeamsToSkip(id: string, isSkipped: boolean) {
      // Removing the id first keeps it from appearing twice when a team that is already skipped is
      // skipped again.
      const others = (store.getState().auction.auction?.teamsToSkip ?? []).filter((team) => team !== id);
      changeAuction({ teamsToSkip: isSkipped ? [...others, id] : others });
      return 'written';
    },
    updateAuctionLastUpdate: async () => 'written',
  },
} as Partial<Room> as Room;

/**
 * Merges into the auction now in the store, so fields outside the change survive. Without an
 * auction it does nothing.
 */
function changeAuction(change: Partial<Auction>) {
  const { auction } = store.getState().auction;
  if (auction) store.dispatch(setAuction({ ...auction, ...change }));
}

/** What an auction room shows above its sheet, and its lineups. */
export default function AuctionBoard() {
  const [chosen, setChosen] = useState('paused');
  const [scene, setScene] = useState(first);
  // Holds the panels back on the first render, because the store is filled only in the effect that
  // follows it.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    fillStore(scene);
    setIsReady(true);
  }, [scene]);

  function choose(name: string) {
    setChosen(name);
    // "lineups" has no entry in choices, so it switches the view and keeps the scene. Other
    // presses make a new scene object, even when repeated, which runs the effect again and resets
    // turns and skips changed by hand.
    if (choices[name]) setScene({ ...scene, ...choices[name] });
  }
  return (
    <Provider store={store}>
      <RoomContext value={room}>
        <View direction="row" wrap spacing={1} p={1}>
          {[...Object.keys(choices), 'lineups'].map((name) => (
            <View key={name} clickable onClick={() => choose(name)}>
              <Typography color={name === chosen ? 'contrast' : 'light'}>{name}</Typography>
            </View>
          ))}
        </View>
        {isReady ? (
          <View flex={1}>
            {chosen === 'lineups' ? (
              <TeamsLineup />
            ) : (
              <>
                {scene.auction.player_id ? <AstaPlayerInfoBanner /> : <CallPlayerDashBoard />}
                <TeamsView />
              </>
            )}
          </View>
        ) : null}
      </RoomContext>
    </Provider>
  );
}
