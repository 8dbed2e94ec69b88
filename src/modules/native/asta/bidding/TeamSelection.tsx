import { StyleSheet } from 'react-native';
import { Chip, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { NO_ONE } from '@/modules/shared/asta/records/constants';
import { ScrollView } from '@/platform/scrollers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Fantateam, NoTeam } from '@/store/records/auctions';
import { setSelectedTeam } from '@/store/slices/asta';
import { useRoom } from '../RoomContext';
import { NewControl } from './NewControl';
import { useBuyers } from './useBuyers';

const noTeam: NoTeam = { fantateam_id: NO_ONE, team_name: NO_ONE };

/** In px. */
const CHIP_HEIGHT = 30;

/** Whom the administrator gives the player to. */
export function TeamSelection() {
  const room = useRoom();
  const dispatch = useAppDispatch();
  const buyers = useBuyers();
  const chosen = useAppSelector(({ asta }) => asta.selectedTeam?.fantateam_id);

  function choose(team: Fantateam | NoTeam) {
    dispatch(setSelectedTeam(team));
    room.handleAssignChange({ fantateam_id: team.fantateam_id });
  }
  return (
    <NewControl>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.chips}
      >
        {buyers.length === 0 ? (
          <Typography variant="body2">{translation.t('no_buyers_text')}</Typography>
        ) : null}
        {[...buyers, noTeam].map((team) => (
          <Chip
            key={team.fantateam_id}
            testID={`assign-to-${team.fantateam_id}`}
            label={team === noTeam ? translation.t('discard_player_upperC') : team.team_name}
            isSelected={team.fantateam_id === chosen}
            onClick={() => choose(team)}
            height={CHIP_HEIGHT}
            fontSize={12}
          />
        ))}
      </ScrollView>
    </NewControl>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, height: 38 },
  chips: { gap: 8, alignItems: 'center' },
});
