/*
 * Shows the TextField variants and the Select in their different states. Most text fields share
 * one value and one handler, so typing in one of them changes the others too, while the disabled
 * ones have fixed values of their own. The selects keep separate state for the season and the
 * budget, and the disabled select mirrors the budget chosen beside it.
 */
import { useState } from 'react';
import { View } from '@/components/MD';
import { Select } from '@/components/MD/Select/Select';
import { TextField } from '@/components/MD/TextField/TextField';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * Select shows the label and reports the code, as its optionLabel and valueLabel props name these
 * two keys. Renaming a key here means changing those props too.
 */
const seasons = [
  { code: 's_24_25', label: 'Stagione 2024/25' },
  { code: 's_23_24', label: 'Stagione 2023/24' },
  { code: 's_22_23', label: 'Stagione 2022/23' },
];
/**
 * Forty plain texts from 25 to 1000 crediti in steps of 25: index 0 gives 25, index 19 gives 500
 * and index 39 gives 1000.
 */
const credits = Array.from({ length: 40 }, (_, index) => `${(index + 1) * 25} crediti`);

export default function Fields() {
  const [name, setName] = useState('');
  // Starts with a message so that the error state is visible at once. The setter goes to the field
  // as it is, which lets the field replace or clear the message; nothing else here brings it back
  // until the page mounts again.
  const [error, setError] = useState<string | null>('Il nome è già preso');
  // Holds a code such as s_23_24 and not a label. It starts undefined, so no season is chosen and
  // the placeholder has its turn.
  const [season, setSeason] = useState<string>();
  // The options are plain strings, so the value is the whole text and has to match an entry of
  // credits exactly; this one is the twentieth.
  const [budget, setBudget] = useState('500 crediti');
  // Spread into the fields before their own props. The parameter type is written out because the
  // object stands outside the JSX, where TypeScript can't infer it from TextField.
  const field = { value: name, onChange: ({ value }: { value: string }) => setName(value) };

  return (
    <ScrollView>
      {(['outlined', 'standard', 'filled'] as const).map((variant) => (
        <Example key={variant} title={`TextField, ${variant}`}>
          <TextField {...field} variant={variant} size="medium" placeholder="Nome della squadra" />
        </Example>
      ))}
      <Example title="with caption, icons and spinner">
        <TextField
          {...field}
          label="Cerca un giocatore"
          size="medium"
          placeholder="Cognome"
          icon="search"
          endIcon="tune"
        />
        <TextField {...field} size="medium" placeholder="Cognome" endIcon="tune" />
        <TextField {...field} size="medium" placeholder="Cognome" loading />
      </Example>
      <Example title="with an error that goes away on focus">
        <TextField {...field} size="medium" placeholder="Nome" error={error} setError={setError} />
      </Example>
      <Example title="disabled: a value, 0, nothing">
        <View direction="row" spacing={1}>
          <TextField flex1 disabled size="medium" value="Atletico Brughiera" />
          <TextField flex1 disabled size="medium" value={0} placeholder="Prezzo" />
          <TextField flex1 disabled size="medium" placeholder="Prezzo" />
        </View>
      </Example>
      <Example title="white, multi-line, numbers">
        <TextField {...field} size="medium" color="white" placeholder="Nome" />
        <TextField
          {...field}
          multiline
          height={90}
          placeholder="Note per l'asta"
          sx={{ input: { height: 56 } }}
        />
        <TextField {...field} size="large" inputProps={{ type: 'number' }} placeholder="Crediti" />
      </Example>
      <Example title="Select">
        <Select
          options={seasons}
          optionLabel="label"
          valueLabel="code"
          value={season}
          onChange={(_, code) => setSeason(code)}
          placeholder="Stagione"
        />
        <View direction="row" spacing={1}>
          <Select
            fullWidth
            size="small"
            options={credits}
            value={budget}
            onChange={(_, text) => setBudget(text)}
          />
          <Select fullWidth size="small" disabled options={credits} value={budget} />
        </View>
      </Example>
    </ScrollView>
  );
}
