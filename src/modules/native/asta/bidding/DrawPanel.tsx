import { Input, PlatformView, Typography, useViewport } from '@/components/MD';
import { translation } from '@/i18n';
import { selectClassicRolesOpt, selectMantraRolesOpt } from '@/players/roles/roleFilters';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setLetterToStart, setRoleFilter } from '@/store/slices/asta';
import { useRoom } from '../RoomContext';
import { NewControl } from './NewControl';
import { RoomButton } from './RoomButton';

const FIRST_LETTER = 'A';
/** In px: on narrower phones the choice of a role needs the icon's room. */
const WIDTH_WITH_ICON = 350;

/** Where the league leaves the next player to chance or to the alphabet, the administrator asks for him here. */
export function DrawPanel() {
  const room = useRoom();
  const { width } = useViewport();
  const isRunning = useAppSelector(({ asta }) => asta.asta?.auction_running);
  const isRandom = useAppSelector(({ asta }) => asta.asta?.asta_mode === 'random');
  const isChosen = useAppSelector(({ asta }) => asta.activePlayerId !== null);
  if (!isRunning) {
    return <Typography align="center">{translation.t('auction_paused_text')}</Typography>;
  }

  const drawAndAssign = isRandom ? room.onAssignRandom : room.onAssignAlphabetic;
  return (
    <PlatformView style={styles.panel}>
      <Typography fontSize={11} align="center" noWrap color="textSecondary">
        {translation.t('select_role_instruction', {
          randomMode: isRandom ? translation.t('random_mode_text') : '',
          adminText: translation.t('click_assign_or'),
        })}
      </Typography>
      <PlatformView style={styles.row}>
        {isChosen ? null : <RoleFilter />}
        {isChosen || isRandom ? null : <FirstLetter />}
        <RoomButton
          control="call"
          icon={width < WIDTH_WITH_ICON ? undefined : 'gavel'}
          disabled={isChosen}
          onPress={isRandom ? room.onCallRandom : room.onCallAlphabetic}
          width="rest"
        >
          {translation.t('call_btn')}
        </RoomButton>
        <RoomButton
          control="assign"
          color="secondary"
          onPress={isChosen ? () => room.onAssignPress() : drawAndAssign}
          width="rest"
        >
          {translation.t('assign_btn')}
        </RoomButton>
      </PlatformView>
    </PlatformView>
  );
}

function RoleFilter() {
  const dispatch = useAppDispatch();
  const roleFilter = useAppSelector(({ asta }) => asta.roleFilter);
  const options = useAppSelector(({ asta }) =>
    asta.asta?.asta_type === 'mantra' ? selectMantraRolesOpt : selectClassicRolesOpt,
  );
  return (
    <NewControl style={styles.role}>
      <Input
        type="select"
        size="small"
        options={options}
        optionLabel="name"
        valueLabel="id"
        value={roleFilter ?? options[0]?.id}
        onChange={({ target }) => dispatch(setRoleFilter({ roleFilter: target.value }))}
        testID="asta-role-filter"
        fullWidth
        sx={{ paddingLeft: 0.5, paddingRight: 0.5 }}
      />
    </NewControl>
  );
}

function FirstLetter() {
  const dispatch = useAppDispatch();
  const letter = useAppSelector(({ asta }) => asta.letterToStart) ?? FIRST_LETTER;
  return (
    <NewControl style={styles.letter}>
      <Input
        value={letter}
        onChange={({ value }) => value.length <= 1 && dispatch(setLetterToStart(value.toUpperCase()))}
        onBlur={() => letter || dispatch(setLetterToStart(FIRST_LETTER))}
        height={36}
        textAlign="center"
        autoCapitalize="characters"
        selectTextOnFocus
        sx={{ paddingLeft: 0.5, paddingRight: 0.5 }}
        testID="asta-first-letter"
      />
    </NewControl>
  );
}

const styles = {
  panel: { gap: 4 },
  row: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 4 },
  /** As wide as "Tutti i ruoli", unless the buttons need the room. */
  role: { flexBasis: 130, flexShrink: 100, minWidth: 100 },
  letter: { width: 36 },
} as const;
