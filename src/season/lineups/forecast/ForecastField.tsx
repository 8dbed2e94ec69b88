import { useEffect, useEffectEvent, useState } from 'react';
import { TextField } from '@/components/MD';

interface ForecastFieldProps {
  goals?: number;
  /** Without goals the forecast is taken back. */
  onChange: (goals?: number) => void;
  label: string;
  testID: string;
}

const ALLOWED = /^\d{0,2}$/;

/** Reports the goals when the person leaves the field, and forgets whatever cannot be a number of goals. */
export function ForecastField({ goals, onChange, label, testID }: ForecastFieldProps) {
  const [typed, setTyped] = useState<string>();

  function leave() {
    setTyped(undefined);
    const text = typed?.trim();
    if (text === undefined || !ALLOWED.test(text)) return;
    const forecast = text ? Number(text) : undefined;
    if (forecast !== goals) onChange(forecast);
  }
  // A phone's back button closes the page without leaving the field.
  const leavePage = useEffectEvent(leave);
  useEffect(() => () => leavePage(), []);

  return (
    <TextField
      variant="standard"
      value={typed ?? goals}
      onChange={({ value }) => setTyped(value)}
      onEndTyping={leave}
      inputProps={{ type: 'number' }}
      aria-label={label}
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
