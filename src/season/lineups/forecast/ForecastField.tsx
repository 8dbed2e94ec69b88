import { useState } from 'react';
import { TextField } from '@/components/MD';
import { forecastOf } from './forecastOf';

interface ForecastFieldProps {
  /** As the server has it; empty without a forecast. */
  stored: string;
  /** Resolves to whether the server has taken it. */
  onSave: (goals: string) => Promise<boolean>;
  label: string;
  testID: string;
}

interface Typed {
  text: string;
  /** What was stored when the person left the field; until then it is not over. */
  over?: string;
}

/** Saves the goals when the person leaves the field. Whatever cannot be saved gives way to the stored ones. */
export function ForecastField({ stored, onSave, label, testID }: ForecastFieldProps) {
  const [typed, setTyped] = useState<Typed>();
  // The server has them by now, or later ones of another phone.
  if (typed?.over !== undefined && typed.over !== stored) setTyped(undefined);

  async function leave() {
    if (!typed) return;
    const goals = forecastOf(typed.text);
    if (goals === undefined || goals === stored) {
      setTyped(undefined);
      return;
    }
    const left = { text: goals, over: stored };
    setTyped(left);
    if (!(await onSave(goals))) setTyped((current) => (current === left ? undefined : current));
  }
  return (
    <TextField
      variant="standard"
      value={typed?.text ?? stored}
      onChange={({ value }) => setTyped({ text: value })}
      onEndTyping={leave}
      inputProps={{ type: 'number' }}
      accessibilityLabel={label}
      selectTextOnFocus
      textAlign="center"
      fontSize={36}
      width={60}
      height={44}
      margin="none"
      sx={{ paddingTop: 0, paddingBottom: 0, input: { height: 43, fontWeight: 700 } }}
      testID={testID}
    />
  );
}
