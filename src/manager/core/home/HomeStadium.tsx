/*
 * Shows the stadium's picture fading into the page's ground colour. Once the season is final, the
 * picture turns faint and a pressable plate comes over it with the manager's division and bonus,
 * read from the leaderboard and leading to the ranking page. The parent supplies the stadium and
 * the final flag; only the plate fetches data.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useGetBRVLeaderboard } from '@/api/game/hooks';
import { assets } from '@/assets';
import { Icon, Image, PlatformView, readableWidth, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { stadiumPicture } from '../../shared/gamePictures';
import { finalStanding } from './finalStanding';

/**
 * Used as the last stop of the gradient, and with alpha for the others, so the picture ends in
 * exactly this colour.
 */
const ground = theme.palette.background.general_color;

interface HomeStadiumProps {
  /** An item's id. */
  stadium?: string;
  /** The season is over: the picture gives way to where the manager has ended. */
  isFinal: boolean;
}

/** Where the week's match is played. */
export function HomeStadium({ stadium, isFinal }: HomeStadiumProps) {
  // Order matters here: the gradient lies over the picture but under the plate, so it never dims
  // the plate's texts. It is clear down to 60% of the height, reaches 0.8 at 90% and is solid at
  // the bottom.
  return (
    <PlatformView style={styles.box}>
      <PlatformView style={[styles.picture, isFinal && styles.faint]}>
        <Image src={stadiumPicture(stadium)} newLibrary width="100%" height="100%" resizeMode="contain" />
      </PlatformView>
      <LinearGradient
        colors={[rgba(ground, 0), rgba(ground, 0.8), ground]}
        locations={[0.6, 0.9, 1]}
        style={StyleSheet.absoluteFill}
      />
      {isFinal ? <FinalPlate /> : null}
    </PlatformView>
  );
}

/**
 * A component of its own so that the leaderboard hook runs only while isFinal keeps the plate
 * mounted.
 */
function FinalPlate() {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const [leaderboard] = useGetBRVLeaderboard();
  // Until the leaderboard is there the plate is missing and the faint picture stands alone. The
  // hooks are all above this return, as React needs them in the same order on every render.
  if (!leaderboard) return null;
  // Defaults are filled in from left to right, so secondary_color can fall back on main_color:
  // with only a main colour the gradient is one flat tone. They replace undefined but not null.
  const {
    name = '',
    main_color = '#555555',
    secondary_color = main_color,
    bonus = 0,
  } = finalStanding(leaderboard);
  return (
    <View
      clickable
      onClick={() => navigation.navigate('BRV Ranking')}
      role="button"
      testID="final-standing"
      centerCenter
      spacing={1}
      style={styles.plate}
    >
      <Typography color="textSecondary">{translation.t('BRV_header_ranking_label')}</Typography>
      <LinearGradient
        colors={[main_color, secondary_color]}
        style={[
          styles.division,
          { width: (readableWidth(width) - 40) / 1.5, boxShadow: `0px 0px 15px ${main_color}` },
        ]}
      >
        <Typography variant="h6" uppercase noWrap>
          {name}
        </Typography>
      </LinearGradient>
      <View direction="row" alignItems="center" spacing={0.5}>
        <Typography color="textSecondary">{translation.t('BRV_header_bonus_label')}</Typography>
        <Icon src={assets.icons.colored.money_bag} fontSize={14} />
        <Typography color="warning" uppercase>
          {bonus} {translation.t('credits_label')}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The box takes its height from its parent and its children are all positioned absolutely, so in a
 * parent without a height it would collapse to nothing.
 */
const styles = StyleSheet.create({
  box: { height: '100%' },
  /** Under the controls, and whole. */
  picture: { position: 'absolute', top: 48, left: 0, right: 0, bottom: 0 },
  faint: { opacity: 0.3 },
  plate: { position: 'absolute', top: 120, left: 0, right: 0 },
  division: { height: 40, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
