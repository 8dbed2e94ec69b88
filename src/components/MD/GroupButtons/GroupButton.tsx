/*
 * Draws one pressable segment in one of two ways: a club's logo with an optional count for the
 * type "teams", else a label with an optional picture. It keeps no state: the row around it
 * decides the width and which segment is selected, and hears of a press through `onPress`. The
 * role and the spoken name follow from the type as well.
 */
import { View as PlatformView, Pressable, StyleSheet } from 'react-native';
import { mapTeams } from '@/store/records/teams';
import { rgba } from '../colors/shades';
import { Icon } from '../Icon/Icon';
import type { PictureSource } from '../Image/pictureSource';
import { TeamWithColor } from '../TeamWithColor/TeamWithColor';
import { Typography, type TypographyProps } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { getIconForPage } from './getIconForPage';
import type { GroupType } from './groupLook';

/**
 * Only segments with a written label use these; a club's logo ignores them.
 */
export interface SegmentTextProps extends Pick<TypographyProps, 'fontSize' | 'weight' | 'maxLines'> {
  textColor?: TypographyProps['color'];
  selectedTextColor?: TypographyProps['color'];
}

export interface GroupButtonProps extends SegmentTextProps {
  /** A club's code for the type "teams". */
  label?: string;
  onPress?: () => void;
  /** Its width in px. */
  size: number;
  type?: GroupType;
  isLast?: boolean;
  icon?: PictureSource;
  selected?: boolean;
  /**
   * Shown by the type "teams" only, and only above 0.
   */
  badge?: number;
  /**
   * Finds the picture when `iconButtons` is set and `icon` is not.
   */
  id?: string | number | null;
  iconButtons?: boolean;
  testID?: string;
}

/** One segment of `GroupButtons`. */
export function GroupButton(props: GroupButtonProps) {
  const { label = '', onPress, size, type = 'toggle', isLast, selected = false, iconButtons, testID } = props;
  const isTeam = type === 'teams';
  // A tab tells its state as selected, a radio button as checked, and the other attribute stays
  // undefined. For a club the spoken name comes from `mapTeams`, since the label is only a code.
  return (
    <Pressable
      role={type === 'tab' ? 'tab' : 'radio'}
      aria-selected={type === 'tab' ? selected : undefined}
      aria-checked={type === 'tab' ? undefined : selected}
      aria-label={isTeam ? mapTeams[label] : label}
      onPress={onPress}
      testID={testID}
      style={[
        styles.segment,
        { width: size },
        iconButtons ? styles.picture : styles.padded,
        isTeam && !isLast && styles.divided,
      ]}
    >
      {isTeam ? <Club code={label} badge={props.badge} /> : <Face {...props} />}
    </Pressable>
  );
}

/**
 * A missing badge counts as 0, and then no circle is drawn.
 */
function Club({ code, badge = 0 }: { code: string; badge?: number }) {
  return (
    <PlatformView>
      <TeamWithColor team={mapTeams[code]} logo="official" logoSize={30} noText noBackground />
      {badge > 0 ? (
        <PlatformView style={styles.badge}>
          <Typography variant="h8">{badge}</Typography>
        </PlatformView>
      ) : null}
    </PlatformView>
  );
}

function Face({ label, icon, id, iconButtons, selected, ...text }: GroupButtonProps) {
  const { maxLines = 1, textColor = 'textSecondary', selectedTextColor = 'textPrimary' } = text;
  // A given `icon` wins over the one found by `id`. With neither, the label stands alone, and the
  // gap below is 0 unless `iconButtons` fixes it at 2.
  const picture = icon ?? (iconButtons ? getIconForPage(id) : undefined);
  return (
    <PlatformView style={[styles.face, { gap: iconButtons ? 2 : picture ? 4 : 0 }]}>
      {picture ? <Icon src={picture} fontSize={iconButtons ? 25 : 30} resizeMode="contain" /> : null}
      <Typography
        variant={iconButtons ? 'h8' : 'h7'}
        align="center"
        fontSize={text.fontSize}
        weight={text.weight}
        maxLines={maxLines}
        color={selected ? selectedTextColor : textColor}
      >
        {label}
      </Typography>
    </PlatformView>
  );
}

/**
 * The negative `outlineOffset` draws the focus ring inside the segment, because the row cuts off
 * what overflows it.
 */
const styles = StyleSheet.create({
  segment: { height: '100%', alignItems: 'center', justifyContent: 'center', outlineOffset: -3 },
  padded: { paddingHorizontal: 8 },
  picture: { justifyContent: 'flex-start', paddingTop: 20 },
  divided: { borderRightWidth: 0.5, borderRightColor: rgba('white', 0.4) },
  face: { alignItems: 'center', maxWidth: '100%' },
  badge: {
    position: 'absolute',
    right: -5,
    bottom: -5,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.palette.error.gradient,
  },
});
