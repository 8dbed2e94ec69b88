/*
 * Shows a row's club as a field that opens a dialog with the active clubs' logos and a button to
 * clear the row. The component keeps nothing but whether the dialog is open. A choice goes to
 * chooseClub together with the row's index, and the field shows whatever club its props then
 * bring. Clearing takes the same path, with noClub in place of a club.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import {
  Button,
  Dialog,
  Icon,
  rgba,
  TeamWithColor,
  ToggleButton,
  ToggleButtonGroup,
  Typography,
  theme,
  View,
} from '@/components/MD';
import { translation } from '@/i18n';
import { touchRoom } from '@/platform/touchRoom';
import { activeTeams, mapTeams, mapTeamsLongToShort, type TeamCode } from '@/store/records/teams';
import { CELL_HEIGHT, INPUT_CELL_WIDTH } from './cells';
import { type ChosenClub, chooseClub, noClub } from './selection';

interface ClubChooserProps {
  /**
   * Counts from 0 and is what chooseClub gets; only the testID counts from 1, so row 0 is
   * keeper-club-1.
   */
  rowIndex: number;
  /** Its long name; that of no club for an emptied row. */
  club?: string;
}

/** The club of one row, and the dialog that changes it. */
export function ClubChooser({ rowIndex, club = '' }: ClubChooserProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The code decides whether the field counts as filled. A name that the map does not know gives
  // none: the field then stays blank, its label leaves the club out and no button in the dialog is
  // marked.
  const code = mapTeamsLongToShort[club];
  const title = translation.t('choose_team_label');

  // Both ways out of the dialog that change the row end here, so that it is closed whichever is
  // taken. Closing it by onClose leaves the row as it was.
  function choose(team: ChosenClub) {
    setIsOpen(false);
    chooseClub(rowIndex, team);
  }
  return (
    <>
      <Pressable
        role="button"
        aria-label={code ? `${title}: ${club}` : title}
        onPress={() => setIsOpen(true)}
        {...touchRoom(CELL_HEIGHT)}
        style={styles.field}
        testID={`keeper-club-${rowIndex + 1}`}
      >
        {code ? (
          <>
            <TeamWithColor team={club} logo="official" logoSize={25} noText noBackground />
            <Typography
              variant="h7"
              color={theme.palette.text.dark.secondary}
              maxLines={1}
              style={styles.name}
            >
              {club}
            </Typography>
          </>
        ) : (
          <View flex1 />
        )}
        <Icon name="expand_more" fontSize={20} color="black" />
      </Pressable>
      <Dialog open={isOpen} onClose={() => setIsOpen(false)} title={title} noActions>
        <View spacing={2} alignItems="center">
          <ToggleButtonGroup<TeamCode>
            exclusive
            wrap
            value={code}
            onChange={(_, chosen) => choose({ id: chosen, name: mapTeams[chosen] ?? '' })}
          >
            {activeTeams.map((team) => (
              <ToggleButton key={team} value={team} minWidth={55} centerCenter>
                <TeamWithColor team={mapTeams[team]} logo="official" logoSize={30} noText noBackground />
              </ToggleButton>
            ))}
          </ToggleButtonGroup>
          <Button color="white" onClick={() => choose(noClub)}>
            {translation.t('clear_field_label')}
          </Button>
        </View>
      </Dialog>
    </>
  );
}

/**
 * The width is that of the heading above the field, so that the match days after it line up with
 * their labels. The name takes the room that is left and keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minWidth: INPUT_CELL_WIDTH,
    height: CELL_HEIGHT,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: rgba('white', 0.4),
    borderRadius: 8,
    backgroundColor: 'white',
  },
  name: { flex: 1 },
});
