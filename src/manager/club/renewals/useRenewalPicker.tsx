/*
 * Opens the app's shared input modal with everything that may go into an empty slot. The hook
 * returns a function that takes the place of the slot, builds a request from the current slots and
 * club, and puts it into the store. Players are the rows of the picker, while structures are
 * buttons in its header. Both ways end in the same pick, which hands the record to the caller and
 * closes the modal.
 */
import { useEffect } from 'react';
import { assets } from '@/assets';
import { roleFilter } from '@/browser/pickerFilters';
import { SummaryViewHeader, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch } from '@/store/hooks';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { setInputModal } from '@/store/slices/appGeneral';
import { CreditsLeft } from '../../shared/CreditsLeft';
import { StructureSelectedButton } from '../../shared/StructureSelectedButton';
import { NEXT_YEAR_CREDITS } from './nextYearCredits';
import type { RenewalSlots } from './renewalEdits';
import { type Club, type RenewalRecord, renewablePlayers, renewableStructures } from './renewalRecords';

/** Goalkeepers cannot be renewed. */
const renewableRoles = ['D', 'C', 'A'];

/**
 * The place is the index of the slot that the picker was opened for. The caller decides what
 * becomes of the choice.
 */
type Choose = (place: number, record: RenewalRecord) => void;

/** Offers what a slot can take. */
export function useRenewalPicker(slots: RenewalSlots, club: Club, choose: Choose) {
  const dispatch = useAppDispatch();
  // The effect does nothing but return its cleanup, which closes the modal when the component goes
  // away. Otherwise the request would stay in the store, with callbacks into a screen that is
  // gone.
  useEffect(() => () => void dispatch(setInputModal(false)), [dispatch]);

  return (place: number) => {
    // Made anew for each opening, so it remembers the place, and rows and buttons need to pass
    // only the record.
    function pick(record: RenewalRecord) {
      choose(place, record);
      dispatch(setInputModal(false));
    }
    // Options and header are worked out once, when the picker is opened. Later changes of the
    // slots or the club do not reach a picker that is already open.
    const request: PlayerPickerRequest<RenewalRecord> = {
      options: renewablePlayers(slots, club),
      handleRowClick: pick,
      header: <PickerHeader structures={renewableStructures(slots, club)} onPick={pick} />,
      filterOptions: [{ ...roleFilter(false), selectionParams: renewableRoles }],
      showFilterModal: true,
      showColumns: ['face', 'name_with_team', 'renew'],
      defaultValue: 'renew',
      hideSearch: true,
      divider: false,
      fullWidth: true,
      testID: 'renewals',
    };
    // The cast gives up the narrower row type, because the modal's state is typed for picker
    // requests in general.
    dispatch(setInputModal(request as PlayerPickerRequest));
  };
}

interface PickerHeaderProps {
  /**
   * When it is empty, as it is once a slot holds a structure, the whole section is left out and
   * only the title of the players remains.
   */
  structures: readonly RenewalRecord[];
  onPick: (record: RenewalRecord) => void;
}

function PickerHeader({ structures, onPick }: PickerHeaderProps) {
  const { light } = assets.icons;
  return (
    <View spacing={1.5} pt={1} pl={1}>
      <CreditsLeft credits={NEXT_YEAR_CREDITS} translationKey="renew_credits_remaining" reverse />
      {structures.length > 0 ? (
        <View spacing={1}>
          <SummaryViewHeader
            icon={light.stadium}
            iconType="image"
            title={translation.t('renew_structures_title')}
          />
          <Typography variant="body2" color="textSecondary">
            {translation.t('renew_structures_description')}
          </Typography>
          <View direction="row" spacing={1}>
            {structures.map((structure) => (
              <StructureSelectedButton
                key={structure.type}
                type={structure.name ?? ''}
                url={structure.image}
                level={structure.level}
                levelType="star"
                price={structure.renew}
                size={4}
                onClick={() => onPick(structure)}
                testID={`renew-${structure.type}`}
              />
            ))}
          </View>
        </View>
      ) : null}
      <SummaryViewHeader icon={light.jersey} iconType="image" title={translation.t('renew_players_title')} />
    </View>
  );
}
