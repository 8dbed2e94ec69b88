/*
 * Lets a person put together a doubt between players: who is in it and how many of them to pick.
 * It keeps no state of its own. Each control works out a new ballot from the current one and
 * passes it to setBallot, and the result comes back through the props. In a classic league the
 * ballot's role narrows both the search and the table.
 */
import { GroupButtons, Input, View } from '@/components/MD';
import { translation } from '@/i18n';
import { CardTable } from '@/players/table/CardTable';
import type { ClassicRole, PlayerWithStats } from '@/store/records/players';
import { AdviceBallotPlayerToPick } from './AdviceBallotPlayerToPick';
import { addPlayer, showRole, togglePlayer } from './ballot';
import type { BallotState } from './useBallot';

interface AdviceBallotRequestProps extends BallotState {
  isMantra: boolean;
  /** Whom the search finds. */
  players: readonly PlayerWithStats[];
}

/**
 * The literal types survive the map, so the buttons' ids are roles and not plain strings.
 */
const roles = (['P', 'D', 'C', 'A'] as const satisfies ClassicRole[]).map((role) => ({
  id: role,
  label: role,
}));

/** Between whom the person cannot decide, and how many of them are to play. */
export function AdviceBallotRequest({
  ballot,
  setBallot,
  myTeamData,
  isMantra,
  players,
}: AdviceBallotRequestProps) {
  const { rows, columns } = myTeamData;
  // With 'D' on the ballot only players of role 'D' pass; Mantra lets everybody pass and has no
  // role buttons.
  const isShown = ({ role }: Pick<PlayerWithStats, 'role'>) => isMantra || role === ballot.role;
  // The search offers `players`, the table only the team's rows. A search that reports no player
  // leaves the ballot as it is.
  return (
    <View spacing={2}>
      <AdviceBallotPlayerToPick
        position={ballot.role}
        value={ballot.toSelect}
        selected={ballot.players.length}
        isMantra={isMantra}
        onChange={(toSelect) => setBallot({ ...ballot, toSelect })}
      />
      {isMantra ? null : (
        <GroupButtons
          buttons={roles}
          value={ballot.role}
          onChange={(role) => setBallot(showRole(ballot, role, rows))}
        />
      )}
      <Input
        type="autocomplete"
        isCardTableModal
        isMantra={isMantra}
        fullWidth
        options={players.filter(isShown)}
        optionLabel="name"
        placeholder={translation.t('add_player_lowC_label')}
        icon="search"
        onChange={(_, player) => player && setBallot(addPlayer(ballot, player.player_id, rows))}
        testID="advice-add-player"
      />
      <CardTable
        skipOrder
        fullWidth
        selectableRows
        virtual={false}
        showHeader={false}
        isMantra={isMantra}
        rows={rows.filter(isShown)}
        columns={columns}
        selectedRows={ballot.players}
        onRowClicked={({ player_id }) => setBallot(togglePlayer(ballot, player_id, isMantra))}
      />
    </View>
  );
}
