import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Image, type PictureSource, PlatformView, rgba } from '@/components/MD';
import { type CardMode, LINEUP_MODE } from '../card/cardModes';
import type { FormationModule } from '../modules/pitchLines';
import { type PitchType, placeSize } from './chipSizes';
import { FormazionePlayer, type FormazionePlayerProps } from './FormazionePlayer';
import { nameSize } from './nameSize';
import type { PitchUse } from './PitchUse';
import type { PitchPlace, PitchRow } from './pitchRows';
import { placeRows } from './placement';

type PlaceProps = Omit<
  FormazionePlayerProps,
  'place' | 'width' | 'height' | 'nameSize' | 'purchased' | 'playerStrategy' | 'mode' | 'managerMode'
>;

interface PitchProps extends PlaceProps {
  use: PitchUse;
  module: FormationModule;
  rows: readonly PitchRow[];
  /** The mode that the caller asks for; cards without one are those of a match day. */
  managerMode: CardMode | undefined;
  /** In px. */
  minPitchHeight: number;
  /** What differs from player to player. */
  ownOf: (place: PitchPlace) => Pick<FormazionePlayerProps, 'purchased' | 'playerStrategy'>;
}

/** The picture of a pitch with a card or a chip in every place. */
export function Pitch({
  use,
  module,
  rows,
  managerMode,
  minPitchHeight,
  ownOf,
  testID,
  ...place
}: PitchProps) {
  const { pitchWidth, type } = place;
  const cardMode = managerMode ?? LINEUP_MODE;
  const size = placeSize(use, cardMode, pitchWidth);
  const players = rows.flatMap(({ places }) => places.map(({ player }) => player));
  const names = nameSize(players, use.mode, size.width);
  const { picture, minHeight } = background(type, managerMode, minPitchHeight);
  const { places, height } = placeRows(use, module, rows, { width: pitchWidth, height: minHeight }, size);
  return (
    <PlatformView style={{ width: pitchWidth, height }}>
      <PlatformView style={[StyleSheet.absoluteFill, type === 'flat' && styles.flat]}>
        <Image src={picture} width="100%" height="100%" resizeMode="stretch" />
      </PlatformView>
      {places.map(({ id, top, left, ...own }) => (
        <PlatformView key={id} style={[styles.place, { top, left }]}>
          <FormazionePlayer
            {...place}
            {...size}
            nameSize={names}
            {...ownOf(own)}
            place={own}
            mode={use.mode}
            managerMode={cardMode}
            testID={own.position === undefined ? undefined : placeId(own.position, testID)}
          />
        </PlatformView>
      ))}
    </PlatformView>
  );
}

const placeId = (position: number, testID: string | undefined) =>
  ['player-index', position, testID].filter((part) => part !== undefined).join('-');

/** What the rows may rise above the pitch. */
const ABOVE = 55;

function background(
  type: PitchType,
  managerMode: CardMode | undefined,
  minPitchHeight: number,
): { picture: PictureSource; minHeight: number } {
  const { black_field, purple_field, black_field_prosp, pitch_field_flat_formazione, new_field } =
    assets.general;
  switch (type) {
    case 'new':
      return { picture: managerMode ? black_field : purple_field, minHeight: minPitchHeight + ABOVE };
    case 'guida':
      return { picture: black_field_prosp, minHeight: 486 };
    case 'flat':
      return { picture: pitch_field_flat_formazione, minHeight: minPitchHeight + ABOVE };
    default:
      return { picture: new_field, minHeight: minPitchHeight + ABOVE };
  }
}

const styles = StyleSheet.create({
  flat: { borderWidth: 1, borderColor: rgba('white', 0.4) },
  place: { position: 'absolute' },
});
