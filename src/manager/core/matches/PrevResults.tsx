/*
 * Shows a card with the previous day's ranking points, the outcome of the match against a creator
 * if there was one, and a preview of the matches. The whole card is one button that opens those
 * results. The total and the medal are worked out here from the finished matches.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text } from 'react-native';
import { assets } from '@/assets';
import { Image, PlatformView, rgba, Typography, theme, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { BRVMatch } from '@/store/records/game';
import { setMatchSelected } from '@/store/slices/matches';
import { BackPicture } from '../../shared/BackPicture';
import { BRVResultView } from '../../shared/BRVResultView';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { DayPreview } from '../../shared/DayPreview';
import { medalPicture } from '../../shared/gamePictures';
import { rankingPoints, signed } from '../../shared/matchSides';
import { useIsNarrow } from '../../shared/useIsNarrow';

interface PrevResultsProps {
  /** Of the match day before. */
  prevMatches?: readonly BRVMatch[];
}

/**
 * The gradient fades to this same colour at zero opacity, so the picture shows in the middle third
 * or so and melts into the page at both ends.
 */
const ground = theme.palette.background.general_color;

/** How the last match day went. */
export function PrevResults({ prevMatches = [] }: PrevResultsProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { name: from } = useRoute();
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  const day = useAppSelector(({ matches }) => matches.currentDay?.day);
  // Must stay below the hooks, which have to run in the same order on each render, with or without
  // matches.
  if (prevMatches.length === 0) return null;

  const total = prevMatches.reduce((sum, match) => sum + rankingPoints(match, user_id), 0);
  // Only the first creator match gets a medal row, though all matches count in the total.
  const creatorMatch = prevMatches.find(({ type }) => type === 'creator');

  function open() {
    // The selection is shared through the store, so it goes back to the first match before the
    // page opens; an index left from another day might not fit.
    dispatch(setMatchSelected(0));
    // With current day 24 the page opens on 23. An unknown day is passed on as undefined and not
    // turned into NaN.
    navigation.navigate('Match Day', { from, type: 'prev', day: day && day - 1 });
  }
  return (
    <Pressable onPress={open} role="button" testID="previous-results" style={styles.card}>
      <BackPicture src={assets.general.card_results_background} />
      <LinearGradient
        colors={[ground, rgba(ground, 0), rgba(ground, 0), ground]}
        locations={[0, 0.35, 0.65, 1]}
        style={StyleSheet.absoluteFill}
      />
      <ViewHeader
        size="xSmall"
        divider={false}
        icon={assets.icons.light.cup}
        iconType="image"
        title={translation.t('last_day_upperC')}
        py={1}
        px={1.5}
      />
      <DayTotal total={total} />
      {creatorMatch ? <MedalRow match={creatorMatch} /> : null}
      <DayPreview type="prev" matches={prevMatches} py={1} />
    </Pressable>
  );
}

function DayTotal({ total }: { total: number }) {
  const { contrast, error } = theme.palette;
  // Zero falls on the error colour here, but the background below replaces it with white; so +3 is
  // drawn in the contrast colour, 0 in white and -1 in the error colour.
  const color = total > 0 ? contrast.main : error.main;
  return (
    <PlatformView style={[styles.total, { backgroundColor: rgba(total === 0 ? 'white' : color, 0.3) }]}>
      <Typography fontSize={13} weight={700}>
        Tot {signed(total)}
      </Typography>
    </PlatformView>
  );
}

function MedalRow({ match }: { match: BRVMatch }) {
  const { result_home, result_away } = match;
  // Checks the type and not the truth of the results, because 0 is a valid score and 0-0 is
  // settled.
  const isSettled = typeof result_home === 'number' && typeof result_away === 'number';
  // The creator is at home and the manager away, so 1-2 wins the medal while 1-1 does not. An
  // unsettled match looks like a lost one, grey badge included, but shows a dash for the verdict.
  const isWon = isSettled && result_home < result_away;
  const { plaque, plaque_light } = assets.general;
  const fontSize = useIsNarrow() ? 18 : 24;
  return (
    <PlatformView style={styles.medalRow}>
      <PlatformView style={styles.strip}>
        <Image src={isWon ? plaque : plaque_light} width="100%" height={59} resizeMode="stretch" />
      </PlatformView>
      <CreatorBadge
        height={88}
        absolute={false}
        shadow={false}
        src={medalPicture(match.creator_id)}
        opacity={isWon ? 1 : 0.8}
        grayscale={isWon ? 0 : 1}
      />
      <PlatformView style={styles.verdict}>
        <Text
          allowFontScaling={false}
          numberOfLines={2}
          style={[styles.words, { fontSize, lineHeight: 1.2 * fontSize }]}
        >
          {isSettled ? translation.t(isWon ? 'medal_won_label' : 'did_not_win_label') : '-'}
        </Text>
      </PlatformView>
      <BRVResultView match={match} type="prev" vertical size="xSmall" />
    </PlatformView>
  );
}

/**
 * The strip lies behind the badge and the text: 17 from the top plus its height of 59 leaves 16
 * below in a row of 92, which centres it. `overflow` on the card cuts the background picture to
 * the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: rgba('white', 0.2),
    overflow: 'hidden',
  },
  total: {
    position: 'absolute',
    top: 8,
    right: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
  },
  medalRow: { flexDirection: 'row', alignItems: 'center', minHeight: 92, paddingHorizontal: 8, gap: 4 },
  strip: { position: 'absolute', left: 0, right: 0, top: 17 },
  verdict: { flex: 1 },
  /** The font's letters stand high on their line. */
  words: { fontFamily: 'Teko-SemiBold', color: '#313131', textAlign: 'center', top: 2 },
});
