/*
 * Shows one news card on the home page under a header with a "read all" link and the number of
 * unread news. `useNewsForHome` supplies the card, the count and, after a failure, a way to ask
 * again. The link and the card share one handler that opens the inbox. The card slides into place
 * from above, with the edge of a second one under it if it is a real article.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { CircularProgress, SummaryViewHeader, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { touchRoom } from '@/platform/touchRoom';
import { DisplaySingleNews } from './DisplaySingleNews';
import { isArticle, type NewsCard } from './NewsRow';
import { useNewsForHome } from './useNewsForHome';

/** The way into the news: the one most worth reading, and how many wait. */
export function HomeNewsPreview() {
  const navigation = useNavigation();
  // An `item` goes before everything else: `retry` shows the failure when there is no item, and
  // with neither of them the spinner turns. The three conditions below exclude each other and must
  // stay so.
  const { item, unreadCount, retry } = useNewsForHome();
  const openInbox = () => navigation.navigate('newsInboxPage', { from: 'Home' });
  return (
    <View fullWidth spacing={1}>
      <SummaryViewHeader
        size="xxLarge"
        iconType="icon"
        icon="mail"
        title={translation.t('inbox_label')}
        capitalizeSummaryText
        childrenAlign="flex-end"
      >
        <View
          direction="row"
          alignItems="center"
          spacing={0.5}
          clickable
          onClick={openInbox}
          role="button"
          {...touchRoom(28)}
          style={{ height: 28 }}
          testID="home-read-all-news"
        >
          <Typography fontSize={14} color="textSecondary" underline>
            {translation.t('read_all_label')}
          </Typography>
          {unreadCount > 0 ? <UnreadBadge count={unreadCount} /> : null}
        </View>
      </SummaryViewHeader>
      <View minHeight={115} overflowHidden justify={item ? 'flex-start' : 'center'}>
        {item ? <NewsStack item={item} onClick={openInbox} /> : null}
        {!item && retry ? <LoadFailure onRetry={retry} /> : null}
        {!item && !retry ? <CircularProgress /> : null}
      </View>
    </View>
  );
}

/**
 * Drawn for counts above zero. The size is a minimum, so a longer number widens the badge; the
 * count is printed in full, without a cap.
 */
function UnreadBadge({ count }: { count: number }) {
  return (
    <View
      centerCenter
      backgroundColor={theme.palette.error.gradient}
      borderRadius={5}
      minWidth={20}
      minHeight={20}
      px={0.5}
    >
      <Typography variant="h8" color="white">
        {count}
      </Typography>
    </View>
  );
}

/** How far above its place the card comes from, in px. */
const SLIDE = 100;
/**
 * The positive velocity points down the screen, the way the card has to go from `-SLIDE` to 0.
 */
const spring = { stiffness: 93, damping: 25, velocity: 3 };

/**
 * Takes the press on its own wrapper: `DisplaySingleNews` gets no `onClick` here, so it neither
 * unfolds nor announces itself as a button inside another one.
 */
function NewsStack({ item, onClick }: { item: NewsCard; onClick: () => void }) {
  // The first frame is drawn at -100 px already, and the box around it hides what sticks out.
  // Starting at 0 would show the card in place before it jumps up.
  const offset = useSharedValue(-SLIDE);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  // `offset` keeps its identity between renders, so the slide runs when the stack mounts. Another
  // `item` later changes the card where it stands, without a new slide.
  useEffect(() => {
    offset.set(withSpring(0, spring));
  }, [offset]);

  // `NextCard` comes first so that the news card is painted over it. The "nothing new" card gets
  // none, as there is nothing more to hint at.
  return (
    <Animated.View style={sliding}>
      {isArticle(item) ? <NextCard /> : null}
      <View
        clickable
        onClick={onClick}
        role="button"
        minHeight={95}
        borderRadius={theme.borders.borderRadius.sm}
        style={{ boxShadow: theme.boxShadows.strong }}
        testID="home-news"
      >
        <DisplaySingleNews articleData={item} />
      </View>
    </Animated.View>
  );
}

/** Shows under the card that there is more to read. */
function NextCard() {
  // Being absolute, it takes its size from the stack and adds no height. Top 8 and bottom -8 move
  // it down by 8 px, and 4% on the left with 92% width leaves 4% on the right. Under a card of 99
  // px its edge shows from 99 to 107, within the 115 px of the box around.
  return (
    <View
      backgroundColor={theme.palette.background.secondary}
      borderRadius={theme.borders.borderRadius.sm}
      style={{ position: 'absolute', left: '4%', width: '92%', top: 8, bottom: -8 }}
    />
  );
}
