import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { ViewProps } from '../View/ViewProps';

export interface MenuItemProps extends Omit<ViewProps, 'children'> {
  value?: string | number;
}

/** A row of a menu on a light ground. */
export function MenuItem({ value, style, ...box }: MenuItemProps) {
  return (
    <View
      role={box.clickable ? 'menuitem' : undefined}
      minHeight={box.clickable ? 44 : undefined}
      justify="center"
      {...box}
      style={[styles.row, style]}
    >
      <Typography fontSize="sm" color={theme.palette.text.dark.primary}>
        {value}
      </Typography>
    </View>
  );
}

/** In the kit's units. */
const styles = {
  row: {
    paddingLeft: 2,
    paddingRight: 2,
    paddingTop: 0.6,
    paddingBottom: 0.6,
    minWidth: 160,
    borderRadius: 1.5,
  },
};
