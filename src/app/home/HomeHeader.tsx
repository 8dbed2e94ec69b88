/*
 * Draws the top of the home: a passing message, the logo, the announcement and, until the launch,
 * a countdown. The block has a reckoned height instead of growing with its content, so whatever is
 * added or removed here must also change that sum.
 */
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Logo, MatchCountDown, spacingOf, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useNow } from '@/platform/useNow';
import { managerGameLaunch } from './deadlines';
import { HomeMessage } from './HomeMessage';

/** All in px. */
const SPACE_ABOVE = 60;
/**
 * Includes the space above, as padding counts towards height in React Native. The top inset is
 * split: with 40 px, 35 go to the height and 5 to the padding.
 */
const HEIGHT = 230;
/**
 * Taken off from the moment of the launch on, which leaves 180 px, so no gap stays where the
 * countdown was.
 */
const COUNTDOWN_HEIGHT = 50;

/**
 * Without an offset the shadow spreads evenly and reads as a glow.
 */
const glow = { textShadowColor: '#A65FFF', textShadowRadius: 10, textShadowOffset: { width: 0, height: 0 } };

/** Announces the new manager game; its countdown leaves with the day it counts down to. */
export function HomeHeader() {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const isLaunched = useNow(managerGameLaunch) >= managerGameLaunch;
  const height = isLaunched ? HEIGHT - COUNTDOWN_HEIGHT : HEIGHT;
  return (
    <View
      alignItems="center"
      spacing={1}
      style={{ height: height + (top * 7) / 8, paddingTop: spacingOf(SPACE_ABOVE + top / 8) }}
    >
      <HomeMessage />
      <Logo height={28} />
      <Typography variant="h4" fontSize={Math.min(24, width / 16)} uppercase noWrap style={glow}>
        {translation.t('game_coming_soon')}
      </Typography>
      {isLaunched ? null : (
        <MatchCountDown
          date={managerGameLaunch}
          hideInitials
          fontFamily="anton"
          fontSize={35}
          textColor="white"
          shadow={glow}
          minWidth={33}
        />
      )}
    </View>
  );
}
