import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Loaded } from '@/components/layout/Loaded';
import { GroupButtons, PlatformView, theme } from '@/components/MD';
import { CardTable } from '@/players/table/CardTable';
import type { TableColumn } from '@/players/table/TableColumn';
import { activeTeams, type TeamCode } from '@/store/records/teams';
import { usePlayers } from '../data/usePlayers';

interface SelectPlayersProps {
  isMantra: boolean;
  onPlayerAdded: (player_id: string) => void;
  onPlayerRemoved: (player_id: string) => void;
}

const clubs = [...activeTeams].sort();

const columnsOf = (isMantra: boolean): TableColumn[] => [
  { accessor: 'selection', cellProps: { width: 30 } },
  { accessor: 'roles', cellProps: { width: isMantra ? 70 : 50 } },
  { accessor: 'name_next_match', cellProps: { width: 200 } },
];

/** Players to pick club by club. */
export function SelectPlayers({ isMantra, onPlayerAdded, onPlayerRemoved }: SelectPlayersProps) {
  const [club, setClub] = useState<TeamCode>('ATA');
  const [picks, setPicks] = useState<Readonly<Record<TeamCode, readonly string[]>>>({});
  const picked = picks[club] ?? [];

  function toggle(player_id: string) {
    const isPicked = picked.includes(player_id);
    setPicks({
      ...picks,
      [club]: isPicked ? picked.filter((id) => id !== player_id) : [...picked, player_id],
    });
    if (isPicked) onPlayerRemoved(player_id);
    else onPlayerAdded(player_id);
  }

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
                  badge: picks[code]?.length,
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
              selectedRows={picked}
              onRowClicked={({ player_id }) => toggle(player_id)}
              query={club}
            />
          </PlatformView>
        </>
      )}
    </Loaded>
  );
}
