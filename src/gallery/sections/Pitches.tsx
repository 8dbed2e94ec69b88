/*
 * Draws the lineup pitch with the settings of the chosen use, once for each module that modulesOf
 * returns for it. The uses are plain props objects, some built on the shared bases room, season
 * and manager. Players come from one of three sources, decided in playersIn: a typical formation,
 * a manager's lineup for that module, or the players in the use itself.
 */
import { useState } from 'react';
import { Typography, View } from '@/components/MD';
import { CREATION_MODE, LINEUP_MODE } from '@/lineup/card/cardModes';
import { getFormazione } from '@/lineup/matchDay/getFormazione';
import { modulesListClassic } from '@/lineup/modules/classicModules';
import { type FormationModule, lineNames } from '@/lineup/modules/pitchLines';
import { Formazione, type FormazioneProps } from '@/lineup/pitch/Formazione';
import { modulesOf } from '@/lineup/pitch/modulesOf';
import { sampleBounds, sampleSquad } from '@/lineup/sampleSquad';
import { ScrollView } from '@/platform/scrollers';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';

const playersOf = (role: string) => sampleSquad.filter((player) => player.role === role);
/**
 * Squad split by role, each list in the order of sampleSquad. It is passed to several uses as
 * their players and also feeds managerLineup.
 */
const byRole = { P: playersOf('P'), D: playersOf('D'), C: playersOf('C'), A: playersOf('A') };
/**
 * Lookup from player_id to player, which the Mantra uses pass as playersList next to the flat
 * array.
 */
const byId = Object.fromEntries(sampleSquad.map((player) => [player.player_id, player]));
/** From the back to the front, as real clubs' starters come; nobody knows the last but one. */
const starters = [0, 3, 4, 5, 6, 11, 12, 13, 20, 99, 19].map((index) => sampleSquad[index]);

/** With the last forward's place free. */
function managerLineup(module: FormationModule) {
  // The index is a place on the pitch and not a rank, so the array may have gaps while it is being
  // filled.
  const lineup: (PlayerTableRow | undefined)[] = [];
  const lines = modulesListClassic[module];
  for (const role of ['P', 'D', 'C', 'A'] as const) {
    // Places that the module gives to this role. A module missing from the classic list yields
    // none, and the lineup stays empty.
    const places = lines?.[lineNames[role]].allServing ?? [];
    // The first player of a role takes the first of its places, and so on. A role with fewer
    // players than places leaves undefined in the rest.
    for (const [index, place] of places.entries()) lineup[place] = byRole[role][index];
  }
  // Keeps places 0 to 9 and cuts off place 10, the eleventh.
  return lineup.slice(0, 10);
}

/**
 * Shared by the uses that offer several views; their defaultVisualization is one of these entries.
 */
const tabs = ['stats', 'stats_5', 'match', 'titolarita'] as const;

/**
 * Base without players: the two room uses add them, as lists by role or as a flat array with a
 * lookup. Keys written after the spread win.
 */
const room: FormazioneProps = {
  mode: 'faces',
  type: '',
  facesAlways: true,
  teamsLogo: false,
  dropdownPosition: 'center',
  showTeamName: true,
  team: 'Real Sottosuolo',
  fullScreen: true,
  showSmallOttimizza: false,
};

const season: FormazioneProps = {
  type: '',
  managerMode: LINEUP_MODE,
  visualization: tabs,
  defaultVisualization: 'stats',
  filterPlayers: false,
  minMax: sampleBounds,
};

/**
 * Has no players of its own, because mode 'manager' makes playersIn build a lineup for each
 * module.
 */
const manager: FormazioneProps = {
  mode: 'manager',
  minMax: sampleBounds,
  showSmallOttimizza: false,
  // The rest parameter gathers whatever arguments the pitch passes, so they are logged together as
  // one array.
  onPlayerClicked: (...place) => console.log(place),
};

/** The pitch as each page draws it. */
const uses: Readonly<Record<string, FormazioneProps>> = {
  guide: {
    mode: 'faces',
    type: 'guida',
    formazioneTipo: true,
    facesAlways: true,
    teamsLogo: false,
    filterPlayers: false,
    showModulo: false,
    textVariant: 'body2',
    purchasedPlayers: ['sample-4'],
  },
  room: { ...room, players: byRole },
  roomMantra: { ...room, isMantra: true, players: sampleSquad.slice(0, 19), playersList: byId },
  probable: {
    formazioneTipo: true,
    managerMode: LINEUP_MODE,
    visualization: tabs,
    defaultVisualization: 'titolarita',
    showModulo: false,
    minMax: sampleBounds,
  },
  season: { ...season, players: byRole },
  seasonMantra: { ...season, isMantra: true, players: sampleSquad, playersList: byId },
  managerLineup: {
    ...manager,
    managerMode: LINEUP_MODE,
    dropdownPosition: 'center',
    visualization: tabs,
    defaultVisualization: 'titolarita',
  },
  managerCreation: { ...manager, managerMode: CREATION_MODE, showModulo: false },
  values: {
    players: byRole,
    mode: 'faces',
    type: 'flat',
    showModulo: false,
    showIconSelector: ['icons', 'is', 'fmv', 'mv_5'],
    defaultIconSeleced: 'fmv',
    minMax: sampleBounds,
  },
};

/** In every module that the use offers; only the first pitch may look for a better one. */
export default function Pitches() {
  const [name, setName] = useState('season');
  // The names come from the keys of uses, but the record is typed by any string, so the fallback
  // covers a name that isn't there.
  const use = uses[name] ?? {};

  function playersIn(module: FormationModule) {
    // Checked before the mode, so a use with formazioneTipo gets a computed formation whatever
    // else it sets.
    if (use.formazioneTipo) return getFormazione(sampleSquad, starters, module);
    return use.mode === 'manager' ? managerLineup(module) : use.players;
  }
  // The key of each pitch joins use and module. Switching the use therefore mounts new pitches,
  // and state started from the defaults of the previous use doesn't carry over.
  return (
    <ScrollView>
      <View direction="row" wrap p={1} spacing={1}>
        {Object.keys(uses).map((choice) => (
          <View key={choice} clickable onClick={() => setName(choice)}>
            <Typography color={choice === name ? 'contrast' : 'light'}>{choice}</Typography>
          </View>
        ))}
      </View>
      {modulesOf(use).map((module, index) => (
        <View key={`${name} ${module}`} py={2} testID={`pitch ${module}`}>
          <Typography variant="caption" color="textSecondary">
            {module}
          </Typography>
          <Formazione
            {...use}
            players={playersIn(module)}
            moduloDefault={module}
            showSmallOttimizza={index === 0 && use.showSmallOttimizza}
          />
        </View>
      ))}
    </ScrollView>
  );
}
