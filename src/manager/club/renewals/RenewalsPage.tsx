/*
 * Shows the saved renewals for reading only, together with the credits of the next season and the
 * dates that matter. RenewalsPage loads the records and chooses between failure, waiting and
 * content, and Renewals draws only once both the list and the club are there. The saved slots are
 * brought to a fixed length, turned into full records for the grid, and counted for the header.
 * Whether renewing is still open decides between the countdown to its end and the wait for the
 * next season.
 */
import { useWindowDimensions } from 'react-native';
import { useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { LazyLoading, MatchCountDown, PlatformView, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useNow } from '@/platform/useNow';
import { useAppSelector } from '@/store/hooks';
import { BackPicture } from '../../shared/BackPicture';
import { CreditsHeader } from '../../shared/CreditsHeader';
import { CreditsLeft } from '../../shared/CreditsLeft';
import { ConfirmationsGrid } from './ConfirmationsGrid';
import { NextSeason } from './NextSeason';
import { NEXT_YEAR_CREDITS } from './nextYearCredits';
import { editSlots, noEdits, RENEWAL_PLACES, type RenewalSlots } from './renewalEdits';
import { type Club, renewalKind, renewalRecord } from './renewalRecords';
import { useRenewalRecords } from './useRenewalRecords';

/** In px: a narrower window has no room for them beside the title. */
const ROOM_FOR_CREDITS = 360;

/** What the manager has saved for the next season. It is chosen on the game's home when the season is over. */
export function RenewalsPage({ navigation, route }: AppScreenProps<'Riconferme'>) {
  useTrackPage('/brv-renewals');
  // A retry counts as failure only while there is no club. With neither of them the loader keeps
  // waiting, since it is ready as soon as the club is defined.
  const { saved, club, retry } = useRenewalRecords();
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundImage={assets.general.renewals_bg}
      backgroundImageHeight={200}
      backgroundColor="black"
    >
      {retry && !club ? (
        <LoadFailure onRetry={retry} />
      ) : (
        <LazyLoading flex1 delay={300} loading="circular" ready={club !== undefined}>
          {club && saved ? <Renewals saved={saved} club={club} /> : null}
        </LazyLoading>
      )}
    </MainLayout>
  );
}

/**
 * It gives the grid no onClick, so nothing can be changed from here. Both props have to be
 * complete, because the records are worked out from them without further checks.
 */
function Renewals({ saved, club }: { saved: RenewalSlots; club: Club }) {
  const { width } = useWindowDimensions();
  // At 359 px the credits leave the header and get a row of their own below it; at 360 px they
  // stay beside the title. Both places read this one flag, so they are never shown twice.
  const isNarrow = width < ROOM_FOR_CREDITS;
  const { renewalsDate, nextYearDate } = useAppSelector(({ appGeneral }) => appGeneral);
  // Without a date the parse gives NaN, and a comparison with NaN is false, so renewing then
  // counts as over. It also counts as over at the very moment of the date.
  const isOpen = Date.parse(renewalsDate ?? '') > useNow(renewalsDate);
  // Without edits this only evens out the list: one saved renewal becomes that renewal and two
  // nulls, which the header counts as 1 of 3. The kinds are not consulted, as nothing is added.
  const { slots } = editSlots(saved, noEdits, renewalKind(club));
  return (
    <View flex1 scrollable backgroundColor="black">
      <View spacing={2} py={2}>
        <CreditsHeader
          title={translation.t('renewals_title')}
          credits={NEXT_YEAR_CREDITS}
          creditsTitle={translation.t('renew_credits_remaining')}
          dailyDrops={slots.filter(Boolean).length}
          totalDrops={RENEWAL_PLACES}
          dailyDropsLabel={translation.t('renewals_daily_drops')}
          showCredits={!isNarrow}
        />
        {isNarrow ? (
          <View px={2}>
            <CreditsLeft credits={NEXT_YEAR_CREDITS} translationKey="renew_credits_remaining" reverse />
          </View>
        ) : null}
        <PlatformView style={{ width, height: 236, justifyContent: 'center', gap: 16 }}>
          <BackPicture src={assets.background.lamina} />
          <ConfirmationsGrid confirmations={slots.map((slot) => slot && renewalRecord(slot, club))} />
          {isOpen ? (
            <View alignItems="center">
              <MatchCountDown date={renewalsDate} text={translation.t('renewals_countdown')} variant="h7" />
            </View>
          ) : null}
        </PlatformView>
        {isOpen ? (
          <View px={2}>
            <Typography align="center">{translation.t('renewals_place_text')}</Typography>
          </View>
        ) : (
          <View spacing={2} px={2}>
            <Typography align="center">{translation.t('renewals_time_end')}</Typography>
            <NextSeason date={nextYearDate} timeColor="error" />
          </View>
        )}
      </View>
    </View>
  );
}
