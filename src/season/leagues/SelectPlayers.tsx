/*
 * Lets players be ticked one club at a time. The row of team buttons sets the club, which filters
 * the table below it, and a tapped row goes through toggle, which hands the parent a new list of
 * ids. The chosen ids live in the parent, so badges and highlighted rows follow only once it
 * passes the new list back. The club is the one thing kept here.
 */
import { useState } from 'react';
import { Loaded } from '@/components/layout/Loaded';
import { GroupButtons, PlatformView, theme } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';
import { CardTable } from '@/players/table/CardTable';
import type { TableColumn } from '@/players/table/TableColumn';
import { activeTeams, type TeamCode } from '@/store/records/teams';
import { usePlayers } from '../data/usePlayers';

interface SelectPlayersProps {
  isMantra: boolean;
  /** Their ids. */
  chosen: readonly string[];
  onChange: (chosen: readonly string[]) => void;
}

/**
 * Sorts a copy, since sort works in place and activeTeams is shared with other modules. The place
 * in this order also ends up in each button's testID.
 */
const clubs = [...activeTeams].sort();

const columnsOf = (isMantra: boolean): TableColumn[] => [
  { accessor: 'selection', cellProps: { width: 30 } },
  { accessor: 'roles', cellProps: { width: isMantra ? 70 : 50 } },
  { accessor: 'name_next_match', cellProps: { width: 200 } },
];

/** Players to pick club by club. */
export function SelectPlayers({ isMantra, chosen, onChange }: SelectPlayersProps) {
  // A fixed code, not the first of clubs, so it has to stay among activeTeams for a button to be
  // marked at the start.
  const [club, setClub] = useState<TeamCode>('ATA');
  // Gives a new array and leaves chosen as it is: from a and b, tapping b gives a alone, and
  // tapping c gives a, b, c.
  const toggle = (player_id: string) =>
    onChange(chosen.includes(player_id) ? chosen.filter((id) => id !== player_id) : [...chosen, player_id]);

  // The badges count over all loaded players, not just the shown club. A chosen id that is not
  // among them stays in chosen but counts in no badge.
  return (
    <Loaded of={[usePlayers()]} flex1>
      {(players) => (
        <>
          <PlatformView style={{ minHeight: 70, backgroundColor: theme.palette.background.secondary }}>
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={{ padding: 6 }}
            >
              <GroupButtons
                type="teams"
                noAnim
                buttons={clubs.map((code, place) => ({
                  id: code,
                  label: code,
                  badge: players.filter(
                    ({ player_id, team_name_short }) =>
                      team_name_short === code && chosen.includes(player_id),
                  ).length,
                  testID: `team-SP-${place}`,
                }))}
                value={club}
                onChange={setClub}
              />
            </ScrollView>
          </PlatformView>
          <PlatformView style={{ flex: 1 }}>
            <CardTable
              rows={players.filter(({ team_name_short }) => team_name_short === club)}
              columns={columnsOf(isMantra)}
              isMantra={isMantra}
              skipOrder
              showHeader={false}
              highlightRows
              pxContent={1}
              selectableRows
              selectedRows={chosen}
              onRowClicked={({ player_id }) => toggle(player_id)}
              query={club}
            />
          </PlatformView>
        </>
      )}
    </Loaded>
  );
}
