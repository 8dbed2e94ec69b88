/*
 * Lets the manager settle the day's opponent in one of two ways. He can select a level tile and
 * draw from it with the button at the bottom, or open the special event's challenge and accept it
 * there. Both ways go through useOpponentChoice, which also supplies the busy state and the
 * problem shown in the dialog. The page itself holds only what is selected, whose creators are
 * listed and which challenge is open.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { mixpanel_events, trackEvent, useTrackPage } from '@/analytics';
import { useGetEvent } from '@/api/game/hooks';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, PlatformView, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import type { BRVEvent } from '@/store/records/game';
import { ChallengeModal } from '../../shared/ChallengeModal';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { CreatorsListDialog } from './CreatorsListDialog';
import type { CreatorLevel } from './creatorLevels';
import { SelectableCreatorLevel } from './SelectableCreatorLevel';
import { SpecialOpponent } from './SpecialOpponent';
import { useOpponentChoice } from './useOpponentChoice';

/**
 * The order of the tiles on screen, two to a row. Each row's first level is also its key, so it
 * must differ between rows.
 */
const rows: readonly (readonly CreatorLevel[])[] = [
  [4, 3],
  [2, 1],
];

/** In px: in wider windows the tiles would outgrow their medals. */
const WIDEST = 480;

/** The manager draws the match day's creator from a level of his choice, or accepts the special event's. */
export function ChooseCreatorPage({ navigation, route }: AppScreenProps<'Scegli Creator'>) {
  useTrackPage('/extract-creator');
  // All sizes below derive from this. At 360 px the special opponent is 280 wide and each tile
  // (360 - 90) / 2 = 135, so that two tiles and their gap of 10 make 280 as well.
  const width = Math.min(useWindowDimensions().width, WIDEST);
  const [event, eventStatus, rereadEvent] = useGetEvent(undefined);
  // Undefined until a tile is pressed, and again when the selected tile is pressed a second time.
  // The draw button is disabled meanwhile.
  const [level, setLevel] = useState<CreatorLevel>();
  // Separate from the selection: looking through a level's creators doesn't choose it.
  const [listed, setListed] = useState<CreatorLevel | false>(false);
  const [challenge, setChallenge] = useState<BRVEvent>();
  // Replacing the page instead of pushing a new one keeps the back gesture from returning to a
  // choice already made. The route's double flag is handed on unchanged.
  const { draw, accept, isBusy, problem, forgetProblem } = useOpponentChoice(() =>
    navigation.replace('Sbusta', { from: 'lineup', double: route.params?.double }),
  );

  return (
    <MainLayout
      navigation={navigation}
      backgroundImage={assets.background.card_background}
      backgroundColor={null}
    >
      <PageColumn gap={16}>
        <PlatformView style={styles.title}>
          <Typography variant="h5" align="center" role="heading">
            {translation.t('select_gym_leader_category')}
          </Typography>
        </PlatformView>
        <PlatformView style={styles.centred}>
          <SpecialOpponent
            event={event}
            width={width - 80}
            onRetry={eventStatus === 'rejected' ? rereadEvent : undefined}
            onClick={(clicked) => {
              trackEvent(mixpanel_events.gioco_event_clicked);
              // The clicked event is kept in state, and its presence is what mounts the modal.
              // Nothing is accepted until the modal calls accept.
              setChallenge(clicked);
            }}
          />
        </PlatformView>
        <PlatformView style={styles.levels} role="radiogroup">
          {rows.map((row) => (
            <PlatformView key={row[0]} style={styles.row}>
              {row.map((one) => (
                <SelectableCreatorLevel
                  key={one}
                  level={one}
                  size={(width - 90) / 2}
                  isSelected={level === one}
                  onClick={() => setLevel(level === one ? undefined : one)}
                  onInfoClick={setListed}
                />
              ))}
            </PlatformView>
          ))}
        </PlatformView>
      </PageColumn>
      <View p={2} borderTop={`solid 1px ${rgba('white', 0.4)}`}>
        <Button
          color="contrast"
          size="large"
          fullWidth
          disabled={level === undefined}
          loading={isBusy}
          onClick={() => level && draw(level)}
          testID="extract-creator"
        >
          {translation.t('extract_creator_title')}
        </Button>
      </View>
      <CreatorsListDialog open={listed} onClose={() => setListed(false)} />
      {challenge ? (
        <ChallengeModal event={challenge} onAccept={accept} onClose={() => setChallenge(undefined)} />
      ) : null}
      <ProblemDialog problem={problem} onClose={forgetProblem} />
    </MainLayout>
  );
}

/**
 * The gap of 10 in a row is part of the tile size worked out above, so the two have to change
 * together.
 */
const styles = StyleSheet.create({
  title: { paddingTop: 16 },
  centred: { alignItems: 'center' },
  levels: { alignItems: 'center', gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
});
