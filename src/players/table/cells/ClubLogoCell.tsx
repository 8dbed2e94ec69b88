import type { ViewStyle } from 'react-native';
import { type KitStyle, PlatformView, TeamWithColor } from '@/components/MD';

interface ClubLogoCellProps {
  /** The club's long name; without one the place stays empty. */
  club?: string;
  /** Of the logo, in px, like the width of its place. */
  size: number;
  width: number;
  style?: KitStyle<ViewStyle>;
}

export function ClubLogoCell({ club, size, width, style }: ClubLogoCellProps) {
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
