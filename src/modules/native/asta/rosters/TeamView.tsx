import { Input, PlatformView, rgba, Typography, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { addPlayer } from '@/modules/shared/asta/rosters/editor/editRosters';
import type { TeamRoster } from '@/modules/shared/asta/rosters/editor/rostersOf';
import { columns } from './columns';
import { freePlayers } from './freePlayers';
import { PlayerRow } from './PlayerRow';
import { useRosterEditor } from './RosterEditorContext';
import { TeamCreditsLeft } from './TeamCreditsLeft';

/** A team's credits and players, for the administrator to correct. */
export function TeamView({ team }: { team: TeamRoster }) {
  const { rosters, players, rule, edit } = useRosterEditor();
  const { fantateam_id, positions } = team;
  return (
    <View spacing={1} pt={1}>
      <TeamCreditsLeft team={team} />
      <Input
        type="autocomplete"
        size="small"
        fullWidth
        placeholder={translation.t('add_player_upperC_label')}
        options={freePlayers(rosters, players)}
        optionLabel="name"
        value={null}
        onChange={(_, player) => {
          if (player) edit?.((edits) => addPlayer(edits, rosters, fantateam_id, player.player_id));
        }}
        disabled={!edit}
        testID={`add-player-${fantateam_id}`}
      />
      <PlatformView style={columns.row}>
        <Heading column="name" text="name_cardtable_header" />
        <Heading
          column="value"
          text={rule.showsMarketValue ? 'fvm_acronym' : 'market_value_cardtable_header'}
        />
        <Heading column="price" text="price_cardtable_header" />
        <Heading column="action" text="action_label" />
      </PlatformView>
      <View divider={rgba('white', 0.2)}>
        {[...positions.P, ...positions.D, ...positions.C, ...positions.A].map((row) => (
          <PlayerRow key={row.purchase_id} row={row} />
        ))}
      </View>
    </View>
  );
}

const Heading = ({ column, text }: { column: keyof typeof columns; text: TextKey }) => (
  <Typography
    uppercase
    fontSize="xs"
    color="textSecondary"
    align={column === 'name' ? 'left' : 'center'}
    style={columns[column]}
  >
    {translation.t(text)}
  </Typography>
);
