import type { TextStyle } from 'react-native';
import type { ClassicRole, MantraRole } from '@/store/records/players';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { ViewProps } from '../View/ViewProps';

export interface RoleIconProps {
  position: ClassicRole | MantraRole;
  /** In px. */
  size?: number;
  fontSize?: number;
  weight?: TextStyle['fontWeight'];
  /** Around the disc, in units of 8 px. */
  padding?: number;
  /** Inside the disc, in units of 8 px. */
  iconPadding?: number;
  /** A grey disc in place of the role's colour. */
  unselected?: boolean;
  sx?: ViewProps['sx'];
}

export function RoleIcon({
  position,
  size = 20,
  fontSize = 12,
  weight = 900,
  padding = 0,
  iconPadding = 0,
  unselected = false,
  sx,
}: RoleIconProps) {
  const { palette, specific } = theme;
  const backgroundColor = unselected ? palette.colors.grey[800] : specific.roles[position];
  return (
    <View centerCenter p={padding}>
      <View
        centerCenter
        style={{ padding: iconPadding, width: size, height: size, borderRadius: 100, backgroundColor }}
        sx={sx}
      >
        <Typography variant="h8" color="#fff" fontSize={fontSize} weight={weight}>
          {position === 'Por' ? 'P' : position}
        </Typography>
      </View>
    </View>
  );
}
