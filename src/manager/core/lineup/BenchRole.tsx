/*
 * Draws one role's share of the bench on that role's colour. The table of formations gives the
 * places, which are indexes into the whole lineup of 25, and each one is handed to a `BenchPlace`
 * together with the player found there.
 */
import { alpha, RoleIcon, theme, View } from '@/components/MD';
import type { CardMode } from '@/lineup/card/cardModes';
import { modulesListClassic } from '@/lineup/modules/classicModules';
import type { FormationModule, LineName } from '@/lineup/modules/pitchLines';
import type { Places } from '@/lineup/pitch/PitchUse';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { ClassicRole } from '@/store/records/players';
import { BenchPlace } from './BenchPlace';

export interface BenchRoleProps {
  /**
   * `role` sets the colour and the icon and is reported on a press, while `roleExtended` only
   * finds the line in the formation.
   */
  position: { role: ClassicRole; roleExtended: LineName };
  /** Says how many substitutes the role has. */
  formation: FormationModule;
  type?: CardMode;
  /** Of the names. */
  fontSize: number;
  /** A lineup of 25. */
  selectedPlayers?: Places;
  onPlayerClicked?: (player: PlayerTableRow | null, position: number, role?: ClassicRole) => void;
  /**
   * Put before the index within the role: 'team-D' gives 'team-D-4-BR' for the fifth defender.
   */
  testID?: string;
}

/** The substitutes of one role. */
export function BenchRole({
  position: { role, roleExtended },
  formation,
  type,
  fontSize,
  selectedPlayers = [],
  onPlayerClicked,
  testID,
}: BenchRoleProps) {
  // A formation that the table does not have leaves the role with its icon and no places.
  const places = modulesListClassic[formation]?.[roleExtended].benchServing ?? [];
  return (
    <View
      fullWidth
      alignItems="flex-start"
      spacing={1}
      p={1}
      borderRadius={2}
      backgroundColor={alpha(theme.specific.roles[role], 0.5)}
    >
      <RoleIcon position={role} />
      <View direction="row" wrap spacing={0.5}>
        {places.map((place, index) => (
          <BenchPlace
            key={place}
            managerMode={type}
            player={selectedPlayers[place] ?? null}
            place={place}
            role={role}
            wanted={role}
            minHeight={87}
            fontSize={fontSize}
            emptySize={87}
            onPlayerClicked={onPlayerClicked}
            testID={`${testID ? `${testID}-` : ''}${index}-BR`}
          />
        ))}
      </View>
    </View>
  );
}
