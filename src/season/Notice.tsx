import { Typography, theme, View } from '@/components/MD';

/** Why there is nothing in this place. */
export function Notice({ children }: { children: string }) {
  return (
    <View px={1}>
      <View backgroundColor="secondary" borderRadius={theme.borders.borderRadius.card} p={2}>
        <Typography color="textSecondary">{children}</Typography>
      </View>
    </View>
  );
}
