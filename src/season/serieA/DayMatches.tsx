/*
 * Lists the matches of the next match day in three groups, which `groupMatches` forms from the
 * server's reply and the timelines in the store. As the timelines are selected here, a change to
 * them renders the page again and can move a match to another group. A press puts that match's
 * page on the stack, with the match itself as its parameter.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useGetNextMatches } from '@/api/main/hooks';
import { Loaded } from '@/components/layout/Loaded';
import { NothingHere } from '@/components/layout/NothingHere';
import { PageColumn } from '@/components/layout/PageColumn';
import { Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { NextMatch } from '@/store/records/seasons';
import { groupMatches } from './groupMatches';
import { LiveMatchHeader } from './LiveMatchHeader';

const season = { season: appConfig.season };

/** The match day's matches: in progress, over and to come. Each leads to its own page. */
export function DayMatches() {
  const navigation = useNavigation();
  // Selected outside `Loaded`, since hooks may not run inside the function it calls with the
  // reply.
  const timelines = useAppSelector(({ matches }) => matches.matchTimeline);

  function open(match: NextMatch) {
    // A page of its own, also over one of the same name. The second of two taps finds this page covered.
    if (navigation.isFocused()) navigation.dispatch(StackActions.push('LiveMatch', { match }));
  }
  // Takes the background first and returns the function for `map`, so that all groups share one
  // kind of row: those in progress and over get a background, those to come a divider.
  const show = (background: boolean) => (match: NextMatch) => (
    <View
      key={match.calendar_match_id}
      clickable
      onClick={() => open(match)}
      role="button"
      testID={`match-${match.home_team}`}
    >
      <LiveMatchHeader match={match} background={background} />
    </View>
  );
  return (
    <Loaded of={[useGetNextMatches(season)]} flex1>
      {({ nextMatches }) => {
        // Each heading depends on its own group, so an empty group leaves no heading behind.
        // Matches in progress stand first and have none.
        const { live, finished, toPlay } = groupMatches(nextMatches, timelines);
        return (
          <PageColumn>
            <View spacing={1.5} pt={2}>
              {nextMatches.length === 0 ? (
                <NothingHere of="match" text={translation.t('no_matches_scheduled_text')} />
              ) : null}
              {live.map(show(true))}
              {finished.length > 0 ? <Heading>{translation.t('terminated_label_2')}</Heading> : null}
              {finished.map(show(true))}
              {toPlay.length > 0 ? <Heading>{translation.t('to_play_label')}</Heading> : null}
              <View divider>{toPlay.map(show(false))}</View>
            </View>
          </PageColumn>
        );
      }}
    </Loaded>
  );
}

function Heading({ children }: { children: string }) {
  return (
    <Typography variant="h5" align="center" role="heading" style={styles.heading}>
      {children}
    </Typography>
  );
}

/**
 * May stand below `Heading`, which reads it only when it renders, after the whole module has run.
 */
const styles = { heading: { marginTop: 1.5 } } as const;
