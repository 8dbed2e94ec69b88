import { useEffect, useEffectEvent, useState } from 'react';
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

interface Sent {
  goals: string;
  /** What was stored then. */
  over: string;
}

/** Saves the goals when the person leaves the field. Whatever cannot be saved gives way to the stored ones. */
export function ForecastField({ stored, onSave, label, testID }: ForecastFieldProps) {
  const [typed, setTyped] = useState<string>();
  const [sent, setSent] = useState<Sent>();
  // The server has them by now, or later ones of another phone.
  if (sent && sent.over !== stored) setSent(undefined);
  const saved = sent?.goals ?? stored;

  async function leave() {
    setTyped(undefined);
    const goals = typed === undefined ? undefined : forecastOf(typed);
    if (goals === undefined || goals === saved) return;
    const change = { goals, over: stored };
    setSent(change);
    if (!(await onSave(goals))) setSent((latest) => (latest === change ? undefined : latest));
  }
  // A phone's back button closes the page without leaving the field.
  const leavePage = useEffectEvent(leave);
  useEffect(() => () => void leavePage(), []);

  return (
    <TextField
      variant="standard"
      value={typed ?? saved}
      onChange={({ value }) => setTyped(value)}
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
