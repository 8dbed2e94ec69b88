/*
 * Draws one achievement as a wide row. Its picture lies at the back, two black gradients darken
 * the left and top over it, and the medal picture, the title and the number of medals needed stand
 * in front. A single comparison of that number with the manager's medals decides how both pictures
 * look and whether the tick at the end appears. The row keeps no state and reacts to no press.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { Achievement } from '@/api/game/structures';
import { assets } from '@/assets';
import { Image, PlatformView, rgba, Typography, theme, View } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import { medalsPicture } from './gamePictures';
import { header, isStructureType } from './structureTexts';

interface AchievementViewProps {
  item: Achievement;
  /** How many the manager holds. */
  medals: number;
}

const ink = theme.palette.black.main;
/**
 * The far end is the same ink at zero opacity, so the fade changes how much of the picture shows
 * and not its hue. Both gradients share the pair: one is turned to run from left to right, the
 * other keeps the default from top to bottom.
 */
const shade = [ink, rgba(ink, 0)] as const;

/** What so many medals open up, in colour once the manager holds them. */
export function AchievementView({ item, medals }: AchievementViewProps) {
  const { type, level, name, url, condition_value } = item;
  // The boundary counts as reached: at a `condition_value` of 10, 10 medals are enough and 9 are
  // not.
  const isReached = condition_value <= medals;
  // iPhones draw no greys.
  const look = isReached ? {} : ({ grayscale: 1, style: styles.unreached } as const);
  // The no-break space keeps the level number on the same line as its acronym when the title wraps
  // to two lines. Types outside the structures show their own name and no level.
  const title = isStructureType(type)
    ? `${header[type].short} ${translation.t('level_acronym')}\u00a0${level}`
    : name;
  // It has no text of its own: it is handed to `RichText` as the element for the `strong` tag.
  const figure = <Typography variant="h6" weight={900} color={theme.palette.warning.focus} />;
  return (
    <PlatformView style={styles.row} testID={`achievement-${type}-${level}`}>
      <PlatformView style={styles.picture} pointerEvents="none">
        <Image src={url} newLibrary width="100%" height={300} {...look} />
      </PlatformView>
      <LinearGradient colors={shade} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.leftShade} />
      <LinearGradient colors={shade} style={styles.topShade} />
      <View direction="row" alignItems="center" pr={2}>
        <Image
          src={medalsPicture(condition_value)}
          newLibrary
          width={130}
          height={100}
          resizeMode="contain"
          {...look}
        />
        <View flex1>
          <Typography variant="h6" maxLines={2}>
            {title}
          </Typography>
          <Typography>
            <RichText
              text={translation.t('beat_creator_label', { count: condition_value })}
              tags={{ strong: figure }}
            />
          </Typography>
        </View>
        {isReached ? (
          <PlatformView accessible role="img" aria-label={translation.t('achieved_label')}>
            <Image src={assets.icons.colored.success} width={30} height={30} resizeMode="contain" />
          </PlatformView>
        ) : null}
      </View>
    </PlatformView>
  );
}

/**
 * `left: 48` with `right: -48` moves the picture sideways without narrowing it, and `overflow` on
 * the row cuts off what sticks out. The same clipping trims the 300 px picture when the row is
 * lower than that.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 200,
    justifyContent: 'center',
    overflow: 'hidden',
    borderBottomWidth: 1,
    borderBottomColor: rgba('white', 0.2),
  },
  unreached: { opacity: 0.4 },
  picture: { position: 'absolute', top: 0, left: 48, right: -48 },
  leftShade: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 150 },
  topShade: { position: 'absolute', top: 0, left: 0, right: 0, height: 180 },
});
