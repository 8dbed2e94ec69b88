/*
 * Shows each type of the Input component: text, select, amount and autocomplete. The examples of
 * one type mostly share their state, so a change in one is visible in its neighbours. The
 * autocompletes that use the app-wide picker don't draw a list here themselves; a request in the
 * Redux store carries the options and a callback, RequestedPicker draws them, and the callback
 * brings the choice back. For this the whole page sits under a Provider.
 */
import { useRef, useState } from 'react';
import { Provider } from 'react-redux';
import { Button, Typography, View } from '@/components/MD';
import type { InputHandle } from '@/components/MD/Input/Autocomplete';
import { Input } from '@/components/MD/Input/Input';
import { ScrollView } from '@/platform/scrollers';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { Example } from '../Example';

/**
 * The field names matter beyond the type: the inputs refer to name and player_id as strings
 * through optionLabel and valueLabel.
 */
interface Player {
  player_id: number;
  name: string;
  role: string;
}

const players: Player[] = [
  { player_id: 1, name: 'Niccolò Brandi', role: 'A' },
  { player_id: 2, name: 'Dario Sant’Elmo', role: 'C' },
  { player_id: 3, name: 'Ettore Valdonica', role: 'D' },
  { player_id: 4, name: 'Tobia Ferrignani', role: 'P' },
  { player_id: 5, name: 'Ivo Marchesan', role: 'C' },
];

/**
 * Only supplies the store. RequestedPicker reads it with a hook, which works only below a
 * Provider, so the examples live in a component of their own.
 */
export default function Inputs() {
  return (
    <Provider store={store}>
      <Entries />
    </Provider>
  );
}

function Entries() {
  const [name, setName] = useState('');
  const [credits, setCredits] = useState(500);
  // The select works with the value under valueLabel and not with the object: 3 stands for Ettore
  // Valdonica.
  const [playerId, setPlayerId] = useState(3);
  // Unlike the select, the autocomplete holds the whole player. Null means that none is chosen,
  // and the fallback gives the same value if the list were empty.
  const [player, setPlayer] = useState<Player | null>(players[0] ?? null);
  const [squad, setSquad] = useState<string[]>([]);
  // Handle to the input that has hideInput set. With no field to press, the button below opens it
  // through openModal; the ref is null until that input has mounted, hence the optional call.
  const hidden = useRef<InputHandle>(null);

  const text = { value: name, onChange: ({ value }: { value: string }) => setName(value) };
  // Shared by the autocompletes with a visible field or button, so they show the same player. The
  // const assertion keeps optionLabel as the literal 'name', where a plain object would widen it
  // to string.
  const choice = {
    options: players,
    optionLabel: 'name',
    value: player,
    // The first argument is not used. The second can be null, which empties the choice in each
    // input that spreads this object.
    onChange: (_: unknown, picked: Player | null) => setPlayer(picked),
  } as const;

  return (
    <ScrollView>
      <Example title="input: plain, filled, disabled">
        <Input {...text} fullWidth placeholder="Nome della lega" icon="search" />
        <Input
          {...text}
          fullWidth
          placeholder="Nome della lega"
          backgroundColor="tertiary"
          borderRadius={100}
        />
        <Input {...text} fullWidth placeholder="Nome della lega" disabled />
      </Example>
      <Example title="select: open to all, disabled">
        <View direction="row" spacing={1}>
          {[false, true].map((disabled) => (
            <Input
              key={String(disabled)}
              type="select"
              fullWidth
              disabled={disabled}
              options={players}
              optionLabel="name"
              valueLabel="player_id"
              placeholder="Giocatore"
              value={playerId}
              onChange={(_, id) => setPlayerId(id)}
            />
          ))}
        </View>
      </Example>
      <Example title="amount: from 1 to 1000, disabled">
        <Input type="amount" value={credits} onChange={setCredits} min={1} max={1000} preAppend="$" />
        <Input type="amount" value={credits} disabled />
      </Example>
      <Example title="autocomplete, own list: with a cross, with a label, disabled">
        <Input
          {...choice}
          type="autocomplete"
          fullWidth
          placeholder="Giocatore"
          cancelButtonVisible
          testID="own"
        />
        <Input
          {...choice}
          type="autocomplete"
          fullWidth
          label="Chi hai chiamato?"
          placeholder="Giocatore"
          icon="search"
          cancelButtonVisible
          searchIcon="search"
          searchFullWidth
        />
        <Input {...choice} type="autocomplete" fullWidth disabled />
      </Example>
      <Example title="autocomplete, app-wide player picker: field, button, by code">
        <Input {...choice} type="autocomplete" isCardTableModal fullWidth placeholder="Giocatore" />
        <Input {...choice} type="autocomplete" buttonVersion fullWidth placeholder="Aggiungi" icon="add" />
        <Input
          ref={hidden}
          type="autocomplete"
          hideInput
          multiple
          options={players}
          optionLabel="name"
          onChange={(_, picked) => picked && setSquad([...squad, picked.name])}
        />
        <Button size="small" onClick={() => hidden.current?.openModal()}>
          Scegli la squadra
        </Button>
        <Typography>{squad.join(', ')}</Typography>
        <RequestedPicker />
      </Example>
    </ScrollView>
  );
}

/** Stands in for the app's player picker, which the gallery does not mount. */
function RequestedPicker() {
  // The store holds one request at a time, so this single picker serves whichever input asked
  // last.
  const request = useAppSelector((state) => state.appGeneral.inputModal);
  if (!request) return null;
  // The cast restores the type that the players had when they were passed in as options. A press
  // only calls the callback of the request; the list stays until the value in the store changes.
  return (
    <View paper spacing={1}>
      {(request.options as Player[]).map((player) => (
        <Button key={player.player_id} variant="text" onClick={() => request.handleRowClick(player)}>
          {player.name}
        </Button>
      ))}
    </View>
  );
}
