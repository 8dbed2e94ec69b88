import { StyleSheet } from 'react-native';
import { PlatformView, Typography, theme } from '@/components/MD';

interface RoleBadgeProps {
  /** One role, or several such as "W/E": the first one gives the colour. */
  role: string;
  /** The height in px, and the width of a single role. */
  size: number;
}

export function RoleBadge({ role, size }: RoleBadgeProps) {
  const [main = ''] = role.split('/');
  const backgroundColor = theme.specific.roles[main];
  return (
    <PlatformView style={[styles.badge, { minWidth: size, height: size, backgroundColor }]}>
      <Typography variant="h8" color="white" fontSize={size / 2} weight={900}>
        {role === 'Por' ? 'P' : role}
      </Typography>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4, borderRadius: 100 },
});
