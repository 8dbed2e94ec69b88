/*
 * Loads the two lists that the pairing needs and shows the tables once both have entries. Until
 * then the page holds a loading sign, or a message with a way to ask for both again.
 */
import { StyleSheet } from 'react-native';
import { useGetAllMatches } from '@/api/main/seasonHooks';
import { useGetGuida } from '@/api/main/strategyHooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { LazyLoading } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { ScrollView } from '@/platform/scrollers';
import { PageTitle } from './PageTitle';
import { PairingTables } from './PairingTables';

/**
 * Kept outside the component so that both hooks get the same object at every render.
 */
const inNextSeason = { season: appConfig.nextSeason };

/** Asks for the coming season's calendar and how good its clubs are. Both appear in the course of the summer. */
export function GoalkeeperPairing() {
  const [calendar, calendarStatus, rereadCalendar] = useGetAllMatches(inNextSeason);
  const [ratings, ratingsStatus, rereadRatings] = useGetGuida(inNextSeason);

  if (calendar?.length && ratings?.length) return <PairingTables calendar={calendar} ratings={ratings} />;

  // Reached only while a list is missing or empty. A failed request comes before an empty answer
  // and leaves the text to LoadFailure.
  const hasFailed = calendarStatus === 'rejected' || ratingsStatus === 'rejected';
  // Both have answered, yet at least one is empty: a full calendar with ratings of [] counts as
  // unpublished.
  const isUnpublished = calendar && ratings;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PageTitle />
      {hasFailed || isUnpublished ? (
        <LoadFailure
          text={hasFailed ? undefined : translation.t('goalkeeper_unpublished_text')}
          onRetry={() => Promise.all([rereadCalendar(), rereadRatings()])}
        />
      ) : (
        <LazyLoading loading="circular" />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
