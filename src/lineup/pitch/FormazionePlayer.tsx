import { memo } from 'react';
import { compare } from '@/components/MD';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { ClassicRole } from '@/store/records/players';
import type { PlayerSheetRequest } from '@/store/records/requests';
import { type CardMode, CREATION_MODE } from '../card/cardModes';
import type { FigureSet } from '../card/figures';
import { SinglePlayer } from '../card/SinglePlayer';
import { cardWidth } from './chipSizes';
import type { PitchUse } from './PitchUse';
import { PlayerChip, type PlayerChipProps } from './PlayerChip';
import type { PitchPlace } from './pitchRows';

export interface FormazionePlayerProps extends Omit<PlayerChipProps, 'onPress' | 'role' | 'player'> {
  place: PitchPlace;
  mode: PitchUse['mode'];
  managerMode: CardMode;
  /** What the cards of a match day tell. */
  tabValue?: FigureSet;
  /** Pressed places of the manager game's lineup: the player or null, the place, and who may stand there. */
  onPlayerClicked?: (player: PlayerTableRow | null, position?: number, role?: ClassicRole) => void;
  /** What the player's sheet shows. */
  isStrategyMantra?: boolean;
  credits?: number;
  playerStrategy?: PlayerSheetRequest['playerStrategy'];
  testID?: string;
}

/** One place of the pitch: a card, or a chip where faces are wanted or nobody stands there. */
export const FormazionePlayer = memo(function FormazionePlayer({
  place,
  mode,
  managerMode,
  tabValue,
  onPlayerClicked,
  isStrategyMantra,
  credits,
  playerStrategy,
  testID,
  ...chip
}: FormazionePlayerProps) {
  const { role, player, position, classicRole } = place;
  const openSheet = player && (() => openPlayerSheet(player, isStrategyMantra, { credits, playerStrategy }));
  if (mode === 'faces' || !(player || mode === 'manager')) {
    return <PlayerChip {...chip} role={role} player={player} onPress={openSheet} />;
  }
  const pickPlace = onPlayerClicked && (() => onPlayerClicked(player ?? null, position, classicRole));
  return (
    <SinglePlayer
      player={player}
      role={managerMode === CREATION_MODE || !player ? classicRole : player.role}
      managerMode={managerMode}
      selectedFilter={tabValue}
      minMax={chip.minMax}
      onClick={mode === 'manager' ? pickPlace : openSheet}
      opacity={chip.purchased ? 0.5 : 1}
      fontSize={chip.nameSize}
      textVariant={chip.textVariant}
      minWidth={chip.width}
      minHeight={chip.height}
      cardWidth={cardWidth(chip.width)}
      emptySize={Math.min(75, cardWidth(chip.width))}
      testID={testID}
    />
  );
}, compare);
