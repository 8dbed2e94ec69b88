/*
 * Shows the lineup as cards and turns presses into edits of it. The lineup holds only player ids,
 * which are looked up in `players` for drawing; changes go back through `edit` as ids, and the
 * parent passes the new lineup down again. Pitch and bench share the press handler, the bounds for
 * the colours and the chosen set of figures.
 */
import { useState } from 'react';
import { assets } from '@/assets';
import { Icon, type PictureSource, Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { LINEUP_MODE } from '@/lineup/card/cardModes';
import type { FigureSet } from '@/lineup/card/figures';
import { Formazione } from '@/lineup/pitch/Formazione';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { useAppSelector } from '@/store/hooks';
import type { ClassicRole } from '@/store/records/players';
import { Bench } from './Bench';
import type { TeamPlayers } from './enhancePlayersData';
import { lineupNotice } from './lineupNotice';
import { checkMovePlayers, type Lineup, leavePlace, takePlace } from './lineupPlaces';
import { usePlacePicker } from './usePlacePicker';

interface LineupFieldsProps {
  lineup: Lineup;
  /**
   * The change is given a lineup and returns only the fields it replaces. Build on that argument
   * and not on the `lineup` last drawn, which may be older.
   */
  edit: (change: (lineup: Lineup) => Partial<Lineup>) => void;
  players: TeamPlayers;
  /** Some players gain or lose by the day's training. */
  isTrained: boolean;
}

const figureSets: readonly FigureSet[] = ['stats', 'stats_5', 'match', 'titolarita'];

/** Pitch and bench, with a card to press in every place. */
export function LineupFields({ lineup, edit, players, isTrained }: LineupFieldsProps) {
  const { formation, places } = lineup;
  // Chosen on the pitch and passed to the bench too, so that both show the same figures.
  const [figures, setFigures] = useState<FigureSet>('titolarita');
  const minMax = useAppSelector(({ player }) => player.min_max?.[appConfig.currentSeason]);
  // The place is filled in `current.places`, since the lineup may have changed while the picker
  // was open.
  const openPicker = usePlacePicker(players, places, (place, player_id) =>
    edit((current) => ({ places: takePlace(current.places, place, player_id) })),
  );
  // Keeps the order, so an index here is still the place in the lineup. An id that `players` does
  // not have looks like an empty place.
  const shown = places.map((player_id) => (player_id && players[player_id]) || null);

  function pressPlace(player: PlayerTableRow | null, place?: number, role?: ClassicRole) {
    // Compared with undefined because 0 is a place too.
    if (place === undefined) return;
    // Replacing somebody takes two presses: the first empties the place, the second opens the
    // picker for it.
    if (player) edit((current) => ({ places: leavePlace(current.places, place) }));
    else openPicker(place, role);
  }
  // A new formation and the rearranged places go into one edit: `checkMovePlayers` needs the old
  // formation as well as the new one, and the two fields must not be out of step in between.
  return (
    <View alignItems="center" spacing={1} pb={2}>
      <Notice />
      <Formazione
        type="new"
        mode="manager"
        managerMode={LINEUP_MODE}
        players={shown}
        moduloDefault={formation}
        showModulo
        showSmallOttimizza={false}
        dropdownPosition="center"
        wrap={false}
        visualization={figureSets}
        defaultVisualization={figures}
        onVisualizationChange={setFigures}
        onFormazioneChanged={(_, chosen) =>
          edit((current) => ({
            formation: chosen,
            places: checkMovePlayers(current.places, current.formation, chosen),
          }))
        }
        minMax={minMax}
        onPlayerClicked={pressPlace}
      />
      {isTrained ? (
        <View spacing={0.5}>
          <LegendLine icon={assets.icons.colored.bonus} text={translation.t('bonus_if_voted')} />
          <LegendLine icon={assets.icons.colored.malus} text={translation.t('malus_if_voted')} />
        </View>
      ) : null}
      <Bench
        type={LINEUP_MODE}
        formation={formation}
        selectedPlayers={shown}
        onPlayerClicked={pressPlace}
        minMax={minMax}
        selectedFilter={figures}
      />
    </View>
  );
}

/**
 * Reads the store itself, so a new notice does not draw the pitch and the bench again.
 */
function Notice() {
  const notice = lineupNotice(useAppSelector(({ appGeneral }) => appGeneral.infoFormazione));
  if (!notice) return null;
  return (
    <View px={1} fullWidth>
      <View centerCenter borderRadius={2} {...notice.box}>
        <Typography {...notice.look}>{notice.text}</Typography>
      </View>
    </View>
  );
}

function LegendLine({ icon, text }: { icon: PictureSource; text: string }) {
  return (
    <View direction="row" alignItems="center" spacing={1}>
      <Icon src={icon} fontSize={18} />
      <Typography variant="body3">{text}</Typography>
    </View>
  );
}
