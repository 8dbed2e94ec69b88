/*
 * Shows the scouting page in the state that the current scout is in: ready to start, away, ready
 * to be called back, or returned with a result. The phase is derived from the scout and the
 * present time, and picks the speech, the settings and the control at the foot. Directions chosen
 * in the dialog are kept here and sent when a search starts. Starting, calling back and accepting
 * go through `useScouting`, which also supplies the busy flag and the problem shown in either
 * layout.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { BRVScout } from '@/api/game/development';
import { assets } from '@/assets';
import { PageColumn } from '@/components/layout/PageColumn';
import {
  Button,
  Icon,
  MatchCountDown,
  PlatformView,
  Rating,
  rgba,
  Typography,
  theme,
  ViewHeader,
} from '@/components/MD';
import { translation } from '@/i18n';
import { useNow } from '@/platform/useNow';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { DirectionDialog } from './DirectionDialog';
import { FoundPlayer } from './FoundPlayer';
import { ScoutingSettings } from './ScoutingSettings';
import { ScoutSpeech } from './ScoutSpeech';
import {
  currentScout,
  type DirectionKind,
  lengthKey,
  noDirections,
  priceEnds,
  scoutPhase,
} from './scoutRules';
import { useScouting } from './useScouting';

/**
 * 'result' needs no entry, because `scoutPhase` gives it just for an existing scout and the
 * component has returned the player's card by then.
 */
const speeches = {
  none: 'scouting_explanation',
  running: 'scouting_in_progress',
  ended: 'scouting_explanation_completed',
} as const;

interface ScoutingProps {
  scouts: readonly BRVScout[];
  /** The scout's. */
  level: number;
  /**
   * Passed on to `useScouting`, which hands it to the shared action runner with each request.
   */
  reread: () => PromiseLike<unknown>;
}

/** What there is to do depends on how far the scout is. */
export function Scouting({ scouts, level, reread }: ScoutingProps) {
  const scout = currentScout(scouts);
  // Nothing stores the phase, so it cannot disagree with the scout. At the very moment of
  // `end_date` it is already 'ended'.
  const phase = scoutPhase(scout, useNow(scout?.end_date));
  const { start, callBack, accept, isBusy, problem, forgetProblem } = useScouting(reread);
  // Undefined while no direction is being chosen, which also keeps the dialog closed.
  const [selecting, setSelecting] = useState<DirectionKind>();

  // The next search begins with the directions of the last one.
  const [directions, setDirections] = useState({ ...noDirections, ...scout?.directions });
  // Remembers which scout the directions were last taken from.
  const [lastScout, setLastScout] = useState(scout);
  // Setting state while rendering makes React render again at once with the new values, and
  // storing the scout first stops that from looping. The settings are shown just when there is no
  // scout, so a reread that again finds none compares undefined with undefined and leaves the
  // manager's choices alone.
  if (scout !== lastScout) {
    setLastScout(scout);
    // After a result is accepted the scout becomes undefined; skipping that case is what keeps the
    // old directions for the next search.
    if (scout) setDirections({ ...noDirections, ...scout.directions });
  }

  // Built once for both returns, so a failed accept is reported over the card as well.
  const problemDialog = <ProblemDialog problem={problem} onClose={forgetProblem} />;
  if (scout && phase === 'result') {
    // The key ties the card to one scout. Another scout's result mounts a new card, face down,
    // instead of inheriting the opened state of the one before.
    return (
      <>
        <FoundPlayer key={scout.id} scout={scout} isBusy={isBusy} onAccept={() => accept(scout)} />
        {problemDialog}
      </>
    );
  }
  const isFree = phase === 'none';
  // The foot holds a countdown while the scout is away and otherwise one button, which calls back
  // an existing scout or starts a search when there is none. Its start label grows with the
  // directions: a role and a price make two, so `lengthKey` picks 'scouting_start_72'.
  return (
    <>
      <PageColumn gap={16}>
        <ViewHeader
          icon={assets.icons.light.binoculars}
          iconType="image"
          title={translation.t('scouting_title')}
          size="medium"
          align="center"
          divider={false}
        />
        <PlatformView style={styles.centred}>
          <Rating value={level} maxStars={3} size="xLarge" />
        </PlatformView>
        {isFree ? <Typography align="center">{translation.t('scouting_explanation')}</Typography> : null}
        <ScoutSpeech text={translation.t(speeches[phase === 'result' ? 'ended' : phase])} />
        {isFree ? (
          <ScoutingSettings
            level={level}
            roleSelected={directions.role}
            priceSelected={directions.price}
            teamSelected={directions.team}
            {...priceEnds(directions.price)}
            onOpenSelection={setSelecting}
          />
        ) : null}
      </PageColumn>
      <PlatformView style={styles.foot}>
        <PlatformView style={styles.glowing}>
          {scout && phase === 'running' ? (
            <PlatformView style={styles.countdown}>
              <Icon name="timer" fontSize={24} color="warning" />
              <MatchCountDown date={scout.end_date} variant="h5" textColor="warning" minWidth={24} />
            </PlatformView>
          ) : (
            <Button
              color="warning"
              size="large"
              gradient={false}
              textColor="black"
              height={48}
              fullWidth
              sx={{ text: { textTransform: 'none' } }}
              loading={isBusy}
              onClick={() => (scout ? callBack(scout) : start(directions))}
              testID={scout ? 'end-scouting' : 'start-scouting'}
            >
              {scout
                ? translation.t('scouting_complete')
                : `${translation.t('scouting_start')} ${translation.t(lengthKey(directions))}`}
            </Button>
          )}
        </PlatformView>
      </PlatformView>
      <DirectionDialog
        kind={selecting}
        directions={directions}
        onChange={setDirections}
        onClose={() => setSelecting(undefined)}
      />
      {problemDialog}
    </>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  foot: { alignItems: 'center', padding: 16 },
  glowing: {
    width: '100%',
    maxWidth: 420,
    borderRadius: 8,
    boxShadow: `0px 0px 20px ${rgba(theme.palette.warning.main, 0.5)}`,
  },
  countdown: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 48,
    borderRadius: 8,
    backgroundColor: theme.palette.black.main,
  },
});
