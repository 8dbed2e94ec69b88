/*
 * Picks what to show by comparing the store's `renewalsDate` with the clock: a spinner without a
 * date, the renewal editor before it, the way to the next season after it. `RenewalWindow` loads
 * the saved slots and the club and mounts `Renewals` only when both are there, so the hooks inside
 * never start without them. In `Renewals`, `useRenewalsManager` supplies the edited slots and the
 * ways to change them, and the picker works on those same slots through `choose`.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { UnsavedPage } from '@/components/layout/UnsavedPage';
import {
  Button,
  CircularProgress,
  Dialog,
  Icon,
  IconButton,
  MatchCountDown,
  readableWidth,
  View,
} from '@/components/MD';
import { translation } from '@/i18n';
import { useNow } from '@/platform/useNow';
import { useAppSelector } from '@/store/hooks';
import { ConfirmationsGrid } from '../club/renewals/ConfirmationsGrid';
import { NextSeason } from '../club/renewals/NextSeason';
import { RenewalExplanation } from '../club/renewals/RenewalExplanation';
import type { RenewalSlots } from '../club/renewals/renewalEdits';
import type { Club } from '../club/renewals/renewalRecords';
import { useRenewalPicker } from '../club/renewals/useRenewalPicker';
import { useRenewalRecords } from '../club/renewals/useRenewalRecords';
import { useRenewalsManager } from '../club/renewals/useRenewalsManager';
import { ProblemDialog } from './ProblemDialog';

/**
 * In ms: 7 days of 24 hours of 3,600,000 ms make 604,800,000.
 */
const WEEK = 7 * 24 * 3_600_000;

/** In place of matches once the season is over: what the manager keeps for the next one. */
export function ConfirmationsHome() {
  const renewalsDate = useAppSelector(({ appGeneral }) => appGeneral.renewalsDate);
  // Called before the early return below, because React needs the same hooks in the same order on
  // each render.
  const now = useNow(renewalsDate);
  if (!renewalsDate) return <Waiting />;
  // The deadline itself already counts as over, as the comparison is strict. A date that cannot be
  // parsed becomes NaN, which is not greater than anything, and leads to `SummerBreak` too.
  return Date.parse(renewalsDate) > now ? <RenewalWindow deadline={renewalsDate} /> : <SummerBreak />;
}

const Waiting = () => (
  <View centerCenter minHeight={175}>
    <CircularProgress />
  </View>
);

function SummerBreak() {
  const date = useAppSelector(({ appGeneral }) => appGeneral.nextYearDate);
  // With a start on 20 August at 18:00 UTC, this is 13 August at 18:00 UTC, and from then on the
  // time is shown in the error colour. If the date cannot be parsed, the comparison with NaN is
  // false and the colour stays light.
  const lastWeek = Date.parse(date ?? '') - WEEK;
  const isNear = useNow(lastWeek) >= lastWeek;
  return <NextSeason date={date} timeColor={isNear ? 'error' : 'light'} />;
}

function RenewalWindow({ deadline }: { deadline: string }) {
  const { saved, club, retry } = useRenewalRecords();
  // Loaded data wins over a `retry` that may also be present. Without data, a `retry` means
  // failure, and its absence means that loading still goes on.
  if (saved && club) return <Renewals deadline={deadline} saved={saved} club={club} />;
  return retry ? <LoadFailure onRetry={retry} /> : <Waiting />;
}

interface RenewalsProps {
  deadline: string;
  saved: RenewalSlots;
  club: Club;
}

function Renewals({ deadline, saved, club }: RenewalsProps) {
  const { width } = useWindowDimensions();
  const { confirmations, isChanged, isSaving, choose, remove, error, forgetError, handleSaveConfirmations } =
    useRenewalsManager(saved, club);
  // Gets the edited slots, not the saved ones, so the picker sees what has been chosen since the
  // last save.
  const pick = useRenewalPicker(confirmations, club, choose);
  const [isExplained, setIsExplained] = useState(false);

  // A tap on a filled slot empties it, and a tap on an empty one opens the choice for that place.
  // Removal goes by the object's id, while picking needs the index.
  function press(place: number) {
    const slot = confirmations[place];
    if (slot) remove(slot.object_id);
    else pick(place);
  }
  // While a save runs, the grid loses its handler, so the slots cannot change under the request,
  // and the page no longer counts as unsaved.
  return (
    <View spacing={1.5} px={2}>
      <UnsavedPage isChanged={isChanged && !isSaving} />
      <View direction="row" centerCenter>
        <MatchCountDown date={deadline} text={translation.t('renewals_countdown')} variant="h7" />
        <IconButton
          backgroundColor={null}
          p={1}
          aria-label={translation.t('renew_rules_label')}
          onClick={() => setIsExplained(true)}
          testID="open-renewal-rules"
        >
          <Icon name="info" fontSize={20} color="white" />
        </IconButton>
      </View>
      <ConfirmationsGrid confirmations={confirmations} onClick={isSaving ? undefined : press} />
      <Button
        fullWidth
        size="large"
        color="contrast"
        loading={isSaving}
        disabled={!isChanged}
        subtext={translation.t('renew_save_subtext')}
        onClick={handleSaveConfirmations}
        testID="save-renewals"
      >
        {translation.t('save_renewals')}
      </Button>
      <Dialog
        open={isExplained}
        title={translation.t('renew_rules_label')}
        onClose={() => setIsExplained(false)}
        noActions
        testID="renewal-rules"
      >
        <RenewalExplanation width={readableWidth(width) / 3.5} />
      </Dialog>
      <ProblemDialog problem={error} onClose={forgetError} />
    </View>
  );
}
