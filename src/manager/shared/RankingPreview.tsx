/*
 * Shows a card with a short ranking of the manager's division; pressing it opens the whole
 * ranking. Once the leaderboard is there, `outcomeOf` decides from it and the current day whether
 * there is a result to announce. If so, a band with the result and a division's name stands above
 * the table; if not, the division's name sits in the corner. On a new stage's first day the table
 * itself looks back one day for as long as the market is open.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useGetBRVLeaderboard } from '@/api/game/hooks';
import { assets } from '@/assets';
import { Image, PlatformView, rgba, theme, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { DivisionRanking } from './DivisionRanking';
import { type Colors, colorsOf, type Outcome, outcomeOf } from './divisionRules';

interface RankingPreviewProps {
  /** The day's market is open, so its matches are still to come. */
  isOpen: boolean;
}

/**
 * Keyed by every look of an `Outcome`, so that a new look does not compile until it has colours.
 * `same` is nearly opaque and pale, which is why its words are black and the others' white.
 */
const bands: Record<Outcome['look'], Colors> = {
  up: [rgba('#18A75C', 0.4), rgba('#9FBE47', 0.4)],
  reinstated: [rgba('#EAA828', 0.4), rgba('#FB9F15', 0.4)],
  down: [rgba('#FF7557', 0.4), rgba('#DD3C3C', 0.4)],
  same: [rgba('#B8B8B8', 0.8), rgba('#B8B8B8', 0.8)],
};

/** How the manager stands in his division, and on a stage's first day how the last one has ended for him. */
export function RankingPreview({ isOpen }: RankingPreviewProps) {
  const navigation = useNavigation();
  // The name of the screen the card stands on, handed to the ranking as `from`.
  const { name: from } = useRoute();
  const [leaderboard] = useGetBRVLeaderboard();
  const day = useAppSelector(({ matches }) => matches.currentDay?.day);
  // Has to stay below the hooks, which must run on every render. Only `undefined` hides the card;
  // a `null` leaderboard would pass and give a card with neither pill nor band.
  if (leaderboard === undefined) return null;

  const outcome = leaderboard ? outcomeOf(leaderboard, day) : undefined;
  // The test for `undefined` must come first: a missing day would equal the missing `start_day` of
  // an absent leaderboard, and reading `prev_leaderboard` would then throw. If a stage starts on
  // day 8, the table gets `prev` 7 on that day while the market is open, and `false` once it is
  // closed.
  const isNewStage = day !== undefined && day === leaderboard?.start_day && leaderboard.prev_leaderboard;
  return (
    <Pressable
      onPress={() => navigation.navigate('BRV Ranking', { from })}
      role="button"
      testID="ranking-preview"
      style={styles.card}
    >
      <PlatformView style={styles.picture}>
        <Image src={assets.background.back_classifica_home} width="100%" height={170} />
      </PlatformView>
      <ViewHeader
        size="xSmall"
        divider={false}
        icon={assets.icons.light.ranking}
        iconType="image"
        title={translation.t('ranking_upperC_title')}
        py={1}
        px={1.5}
      />
      {leaderboard && !outcome ? (
        <PlatformView style={styles.corner}>
          <Pill
            name={leaderboard.name}
            colors={colorsOf(leaderboard.main_color, leaderboard.secondary_color)}
            fontSize={14}
          />
        </PlatformView>
      ) : null}
      {outcome ? (
        <LinearGradient {...diagonal} colors={bands[outcome.look]} style={styles.band}>
          <Text
            allowFontScaling={false}
            style={[styles.words, { fontSize: 24, color: outcome.look === 'same' ? 'black' : 'white' }]}
          >
            {translation.t(outcome.label)}
          </Text>
          <Pill name={outcome.name} colors={outcome.colors} fontSize={24} />
        </LinearGradient>
      ) : null}
      <DivisionRanking short showLegenda={false} prev={isNewStage && isOpen ? day - 1 : false} />
    </Pressable>
  );
}

/**
 * Keeps to one line, so a long name is cut short instead of making the pill higher.
 */
function Pill({ name, colors, fontSize }: { name?: string; colors: Colors; fontSize: number }) {
  return (
    <LinearGradient {...diagonal} colors={colors} style={styles.pill}>
      <Text allowFontScaling={false} numberOfLines={1} style={[styles.words, styles.division, { fontSize }]}>
        {name}
      </Text>
    </LinearGradient>
  );
}

/**
 * In fractions of the box, from the top left to the bottom right, whatever its size.
 */
const diagonal = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

/**
 * `overflow` cuts the background picture to the rounded corners. The picture is placed absolutely
 * and rendered first, so it takes no room and the rest lies over it. `flexWrap` lets the pill drop
 * below words that leave it no space.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: rgba('white', 0.2),
    backgroundColor: theme.palette.background.general_color,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 0, left: 0, right: 0 },
  corner: { position: 'absolute', top: 8, right: 8 },
  band: {
    minHeight: 60,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 8,
  },
  pill: { paddingHorizontal: 10, borderRadius: 8 },
  /** The font's letters stand high on their line. */
  words: { fontFamily: 'Teko-SemiBold', top: 2 },
  division: { color: 'black', textTransform: 'uppercase' },
});
