import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TeamWithColor } from '@/components/MD';

interface ClubLogoProps {
  /** The club's long name; without one the place stays empty. */
  club?: string;
  /** Of the logo, in px, like the width of its place. */
  size: number;
  width: number;
  style?: StyleProp<ViewStyle>;
}

export function ClubLogo({ club, size, width, style }: ClubLogoProps) {
  return (
    <View style={{ width }}>
      <TeamWithColor
        team={club}
        logo="official"
        logoSize={size}
        width={width}
        sx={style}
        noText
        noBackground
      />
    </View>
  );
}
