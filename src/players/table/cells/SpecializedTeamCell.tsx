import { StyleSheet } from 'react-native';
import { Image, type PictureSource, PlatformView, Typography, theme } from '@/components/MD';

interface SpecializedTeamCellProps {
  /** The club's shirt. */
  src: PictureSource;
  /** One role, or a mantra player's, the main one first. */
  role: string | readonly string[];
  isMantra?: boolean;
  /** In px, like the measures below. */
  imageSize?: number;
  width?: number;
  /** Between the badge and the right edge. */
  right?: number;
}

/** A player's shirt with his roles. */
export function SpecializedTeamCell({
  src,
  role,
  isMantra = false,
  imageSize = 32,
  width = 50,
  right = isMantra ? 5 : 10,
}: SpecializedTeamCellProps) {
  const roles = [role].flat();
  const backgroundColor = theme.specific.roles[roles[0] ?? ''];
  return (
    <PlatformView style={[styles.box, { width }]}>
      <Image src={src} width={imageSize} height={imageSize} resizeMode="contain" />
      <PlatformView style={[styles.badge, roles.length > 1 && styles.wide, { right, backgroundColor }]}>
        <Typography variant="h8" color="white" fontSize={10}>
          {roles.join('/')}
        </Typography>
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    bottom: 0,
    minWidth: 15,
    height: 15,
    paddingHorizontal: 1,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  wide: { paddingHorizontal: 4 },
});
