import type { ReactNode } from 'react';
import { Typography, View } from '@/components/MD';

/** One control in one state, with what it shows as its caption. */
export function Example({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View p={2} spacing={1} fullWidth>
      <Typography variant="caption" color="textSecondary">
        {title}
      </Typography>
      {children}
    </View>
  );
}
