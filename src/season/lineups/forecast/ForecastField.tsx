import { useState } from 'react';
import { TextField } from '@/components/MD';

interface ForecastFieldProps {
  goals?: number;
  /** Without goals the forecast is taken back. */
  onChange: (goals?: number) => void;
  label: string;
  testID: string;
}

const ALLOWED = /^\d{0,2}$/;

/** Reports the goals as they are typed: a phone may be put away before the field is left. What is no number of goals goes then. */
export function ForecastField({ goals, onChange, label, testID }: ForecastFieldProps) {
  const [typed, setTyped] = useState<string>();

  function type(value: string) {
    setTyped(value);
    const text = value.trim();
    if (!ALLOWED.test(text)) return;
    const forecast = text ? Number(text) : undefined;
    if (forecast !== goals) onChange(forecast);
  }

  return (
    <TextField
      variant="standard"
      value={typed ?? goals}
      onChange={({ value }) => type(value)}
      onEndTyping={() => setTyped(undefined)}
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
