/*
 * Gathers the controls that pick, toggle or filter, with live ones next to ones whose value is
 * fixed. The live controls share four pieces of state, so a press in one example can show up in
 * another: the toggle and the first tab move together, and a role picked in the toggle group also
 * appears in the filters. Controls without a handler, or with the empty one, keep showing the
 * value they were given.
 */
import { useState } from 'react';
import {
  ActionButton,
  CheckboxWithLabel,
  type FilterDescriptor,
  Icon,
  ResultMatchIcon,
  SelectionFilters,
  Typography,
  View,
} from '@/components/MD';
import { Checkbox } from '@/components/MD/Checkbox/Checkbox';
import { GroupButtons } from '@/components/MD/GroupButtons/GroupButtons';
import { IconButton } from '@/components/MD/IconButton/IconButton';
import { Switch } from '@/components/MD/Switch/Switch';
import { SwitchEntry } from '@/components/MD/Switch/SwitchEntry';
import { ToggleButton } from '@/components/MD/ToggleButtonGroup/ToggleButton';
import { ToggleButtonGroup } from '@/components/MD/ToggleButtonGroup/ToggleButtonGroup';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * Used three times: by the toggle and the first tab, which follow the mode state, and by the small
 * group, whose null value matches none of these ids.
 */
const modes = [
  { id: 'classic', label: 'Classic' },
  { id: 'mantra', label: 'Mantra' },
  { id: 'draft', label: 'Draft' },
];
/**
 * One list serves both toggle groups and the role filter, so their options cannot drift apart.
 */
const roles = ['P', 'D', 'C', 'A'];
/**
 * The second badge is 0 rather than absent, so the two cases show a count and a zero.
 */
const clubs = [
  { id: 'ATA', label: 'ATA', badge: 3 },
  { id: 'JUV', label: 'JUV', badge: 0 },
];
/**
 * Satisfies the required handler of each filter without changing anything.
 */
const ignore = () => {};
/**
 * Each id must match a key of the selected object passed to SelectionFilters: clubs, role and
 * minimum. Clubs and minimum are constants there, so pressing them changes nothing; role follows
 * the toggle group above. The role badges cover a count for D, a zero for C and no entry for P and
 * A. The const assertion on the type is needed because map would otherwise widen it to string,
 * which the descriptor does not accept.
 */
const filters: FilterDescriptor[] = [
  {
    type: 'toggle',
    id: 'clubs',
    toggles: [
      { value: 'tutte', label: 'Tutte' },
      ...['ATA', 'JUV', 'INT'].map((value) => ({ value, label: value, type: 'team' as const })),
    ],
    onChange: ignore,
  },
  {
    type: 'toggle',
    id: 'role',
    exclusive: true,
    badges: { D: 3, C: 0 },
    toggles: roles.map((value) => ({ value, label: value })),
    onChange: ignore,
  },
  { type: 'slider', id: 'minimum', label: 'Min Partite', min: 0, max: 38, step: 1, onChange: ignore },
];
/**
 * The id doubles as the label. These buttons are the tab with iconButtons, whose selection stays
 * on "guida".
 */
const pages = ['strategy', 'guida', 'historic', 'simulate', 'top'].map((id) => ({ id, label: id }));

export default function Choices() {
  const [mode, setMode] = useState('mantra');
  // The exclusive group hands over one value, which goes into state as it is. It also decides
  // which label turns black.
  const [role, setRole] = useState('D');
  // Without exclusive, the group has to pass the complete new array, because setMarked replaces
  // the old one instead of adding to it.
  const [marked, setMarked] = useState(['P']);
  // One flag behind the live checkboxes, switches and switch entries, and the settings button too,
  // so they change together. The labelled checkbox and the settings button negate it themselves,
  // while the switches hand setOn the value that they report.
  const [on, setOn] = useState(true);
  // The second GroupButtons has numeric values instead of ids and gets neither a value nor a
  // handler from here. The last one is fixed on "10" and is deliberately wide, to show what
  // happens when the buttons outgrow the window. The disabled switch, checkbox and icon button
  // carry no handler.
  return (
    <ScrollView>
      <Example title="GroupButtons: toggle, by value, small, too wide for the window">
        <GroupButtons buttons={modes} value={mode} onChange={setMode} />
        <GroupButtons
          size={35}
          bottomWidth={90}
          borderRadius={1000}
          selectorColor="success"
          buttons={[
            { value: 1, label: 'Valore' },
            { value: 2, label: 'Ranking' },
          ]}
        />
        <GroupButtons size="small" noAnim buttons={modes} value={null} selectorColor="#AA3355" />
        <GroupButtons
          size="large"
          bottomWidth={150}
          buttons={['8', '10', '12+'].map((id) => ({ id, label: `${id} squadre` }))}
          value="10"
        />
      </Example>
      <Example title="tab, tab with pictures, clubs">
        <GroupButtons type="tab" buttons={modes} value={mode} onChange={setMode} selectorColor="contrast" />
        <GroupButtons type="tab" iconButtons buttons={pages} value="guida" />
        <GroupButtons type="teams" noAnim buttons={clubs} value="JUV" />
      </Example>
      <Example title="ToggleButtonGroup: one, several">
        <ToggleButtonGroup exclusive value={role} onChange={(_, next) => setRole(next)}>
          {roles.map((name) => (
            <ToggleButton key={name} value={name} minWidth={30} alignItems="center">
              <Typography color={name === role ? 'black' : 'light'}>{name}</Typography>
            </ToggleButton>
          ))}
        </ToggleButtonGroup>
        <ToggleButtonGroup wrap value={marked} onChange={(_, next) => setMarked(next)}>
          {roles.map((name) => (
            <ToggleButton key={name} value={name} minWidth={100} alignItems="center">
              <Typography color={marked.includes(name) ? 'black' : 'light'}>{name}</Typography>
            </ToggleButton>
          ))}
        </ToggleButtonGroup>
      </Example>
      <Example title="SelectionFilters: clubs, one role, a slider; ActionButton; ResultMatchIcon">
        <SelectionFilters filters={filters} selected={{ clubs: ['JUV'], role, minimum: 12 }} />
        <View direction="row" spacing={1}>
          <ActionButton text="filtra statistiche" icon="filter_alt" />
          <ActionButton text="in diretta" icon="play_circle" color="success" gradient bold />
          <ActionButton text="attendi" color="#EB4CA1" loading />
        </View>
        <View direction="row" spacing={0.5}>
          <ResultMatchIcon result="win" title="ATA 2 - 0 JUV" />
          <ResultMatchIcon result="draw" />
          <ResultMatchIcon result="loss" size={12} fontSize={8} />
        </View>
      </Example>
      <Example title="CheckboxWithLabel: one to press, one that only shows its state">
        <CheckboxWithLabel checked={on} label="Modificatore Difesa" spacing={1} onClick={() => setOn(!on)} />
        <CheckboxWithLabel checked label="Modificatore Difesa" spacing={1} />
      </Example>
      <Example title="Switch, SwitchEntry, Checkbox">
        <View direction="row" spacing={2} alignItems="center">
          <Switch checked={on} onChange={setOn} aria-label="Avvisi" />
          <Switch checked={on} color="#EB4CA1" onChange={setOn} aria-label="Avvisi" />
          <Switch checked disabled aria-label="Avvisi" />
          <Checkbox checked={on} onChange={setOn} aria-label="Avvisi" />
          <Checkbox checked={!on} onChange={setOn} highlightColor="#169C59" aria-label="Avvisi" />
          <Checkbox checked disabled aria-label="Avvisi" />
        </View>
        <SwitchEntry label="asta privata" value={on} onChange={setOn} testID="private" />
        <SwitchEntry label="ordine" value={on} onChange={setOn} preSwitchText="A-Z" postSwitchText="Z-A" />
      </Example>
      <Example title="IconButton">
        <View direction="row" spacing={2}>
          <IconButton style={{ padding: 1 }} onClick={() => setOn(!on)} aria-label="Impostazioni">
            <Icon name="settings" />
          </IconButton>
          <IconButton disabled style={{ padding: 1 }} aria-label="Indietro">
            <Icon name="chevron_left" />
          </IconButton>
        </View>
      </Example>
    </ScrollView>
  );
}
