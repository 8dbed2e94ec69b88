import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { readableWidth, rgba, Typography, View } from '@/components/MD';

interface LeagueRuleProps {
  label?: string;
  value: string | number;
  /** Follows the value. */
  append?: ReactNode;
}

/** One rule: two of them stand side by side. */
export function LeagueRuleView({ label, value, append }: LeagueRuleProps) {
  const window = useWindowDimensions();
  const width = readableWidth(window.width) * 0.4;
  return (
    <View alignItems="center" justify="flex-end" spacing={0.5} style={{ width, alignSelf: 'stretch' }}>
      {label ? (
        <Typography variant="h7" weight="400" align="center">
          {label}
        </Typography>
      ) : null}
      <View
        fullWidth
        direction="row"
        centerCenter
        spacing={1}
        py={1.8}
        px={1}
        borderRadius={100}
        backgroundColor={rgba('white', 0.08)}
      >
        <Typography variant="h7" weight="400" align="center" capitalize style={shrinking}>
          {value}
        </Typography>
        {append}
      </View>
    </View>
  );
}

const shrinking = { flexShrink: 1 };
