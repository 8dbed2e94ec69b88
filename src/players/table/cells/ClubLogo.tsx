import type { ViewStyle } from 'react-native';
import { type KitStyle, PlatformView, TeamWithColor } from '@/components/MD';

interface ClubLogoProps {
  /** The club's long name; without one the place stays empty. */
  club?: string;
  /** Of the logo, in px, like the width of its place. */
  size: number;
  width: number;
  style?: KitStyle<ViewStyle>;
}

export function ClubLogo({ club, size, width, style }: ClubLogoProps) {
  return (
    <PlatformView style={{ width }}>
      <TeamWithColor
        team={club}
        logo="official"
        logoSize={size}
        width={width}
        sx={style}
        noText
        noBackground
      />
    </PlatformView>
  );
}
