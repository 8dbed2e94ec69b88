/*
 * Lays out the footer and raise controls of an auction room for three people in seven states, 21
 * previews in all, under one chosen league mode. Each preview turns its state, person and mode
 * into a scene and builds its own store from it, so the previews share no auction data. They do
 * share one room, which only logs what it is asked.
 */
import { useState } from 'react';
import { PlatformView, Typography, View } from '@/components/MD';
import { AstaFooter } from '@/modules/native/asta/bidding/AstaFooter';
import { RaiseElement } from '@/modules/native/asta/bidding/RaiseElement';
import { SampleRoom, type Scene, sampleStore } from '@/modules/native/asta/bidding/testing/SampleRoom';
import type { Room } from '@/modules/shared/asta/room/Room';
import { ScrollView } from '@/platform/scrollers';
import type { RoomState } from '@/store/records/auctions';
import { Example } from '../Example';

const states: (RoomState | null)[] = ['paused', 'running', 'checking', 'skipTeam', 'confirm', 'assign', null];

/**
 * League fields for each menu entry. Those that set asta_mode, "stopped" included, also make
 * sceneOf leave out the chosen player while paused.
 */
const modes: Readonly<Record<string, Scene['league']>> = {
  free: { raise_mode: 'free' },
  ordered: { raise_mode: 'ordered' },
  random: { asta_mode: 'random' },
  alphabetic: { asta_mode: 'alphabetic' },
  'at the listed price': { call_at_quotaz: true },
  mantra: {
    asta_type: 'mantra',
    number_of_players_selection: 'no-limit-per-role',
    players_settings_data: { min: 25, max: 30 },
  },
  stopped: { auction_running: false, asta_mode: 'random' },
};

/** On turn in ordered bidding is "duilio". */
const people = { administrator: 'irma', 'member on turn': 'duilio', 'other member': 'nives' };

/** Writes what the presses ask of the room to the console; an answer takes its time. */
const room = new Proxy({} as Room, {
  // Any property read yields a new function that logs its name and arguments and resolves with
  // undefined after 500 ms, long enough to see a waiting state.
  get:
    (_, operation) =>
    (...given: unknown[]) => {
      console.log(operation, ...given);
      return new Promise((resolve) => setTimeout(resolve, 500));
    },
});

/**
 * Paused has at most a chosen player, "assign" has an assignment, and the remaining states, null
 * among them, have a running bid. The bid time is taken at the call, so a new preview starts with
 * a fresh bid.
 */
function sceneOf(state: RoomState | null, uid: string, league: Scene['league']): Scene {
  if (state === 'paused') {
    return { state, uid, league, chosen: league?.asta_mode ? undefined : 'rostagno' };
  }
  const last_bid_time = Date.now();
  if (state === 'assign') {
    const assignment = { player_id: 'rostagno', price: 12, fantateam_id: 'lampare', last_bid_time };
    return { state, uid, league, assignment };
  }
  return {
    state,
    uid,
    league,
    auction: {
      player_id: 'tessari',
      price: 24,
      fantateam_id: 'gabbiani',
      last_bid_time,
      raise_state: [
        { fantateam_id: 'gabbiani', state: 'raised' },
        { fantateam_id: 'lampare' },
        { fantateam_id: 'tortelli' },
      ],
    },
  };
}

/** What the foot of an auction room offers, in each state and to each of its people. */
export default function AuctionControls() {
  // The mode is part of each Example's key, so changing it remounts every preview.
  const [mode, setMode] = useState('free');
  return (
    <ScrollView>
      <View direction="row" wrap spacing={1} p={1}>
        {Object.keys(modes).map((name) => (
          <View key={name} clickable onClick={() => setMode(name)}>
            <Typography color={name === mode ? 'contrast' : 'light'}>{name}</Typography>
          </View>
        ))}
      </View>
      {Object.entries(people).map(([name, uid]) =>
        states.map((state) => (
          <Example key={`${mode} ${name} ${state}`} title={`${name}, ${state}`}>
            <Phone scene={sceneOf(state, uid, modes[mode])} />
          </Example>
        )),
      )}
    </ScrollView>
  );
}

function Phone({ scene }: { scene: Scene }) {
  // The initializer runs once per mount, so a later scene prop is ignored. That keeps the store
  // stable across renders, and makes the key on the surrounding Example necessary for a new mode
  // to show.
  const [store] = useState(() => sampleStore(scene));
  return (
    <SampleRoom store={store} room={room}>
      <PlatformView style={{ marginTop: 50, marginHorizontal: -16 }}>
        <AstaFooter />
        <RaiseElement />
      </PlatformView>
    </SampleRoom>
  );
}
