import { LinearGradient, Stop } from 'react-native-svg';

const stops = [
  [0, '#F2BA05'],
  [0.155, '#7E5609'],
  [0.275, '#55300E'],
  [0.755, '#C17F10'],
  [0.9, '#AA872E'],
] as const;

interface GoldProps {
  id: string;
  /** The colour at the top. */
  shine?: string;
}

/** The gold of the cards' rims, from the bottom to the top. */
export function Gold({ id, shine = '#FEFDFF' }: GoldProps) {
  return (
    <LinearGradient id={id} x1={0} y1={1} x2={0} y2={0}>
      {[...stops, [1, shine] as const].map(([offset, color]) => (
        <Stop key={offset} offset={offset} stopColor={color} />
      ))}
    </LinearGradient>
  );
}
