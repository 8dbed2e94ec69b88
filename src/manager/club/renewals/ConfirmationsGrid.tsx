import { PlatformView } from '@/components/MD';
import { TRANSFER_MODE } from '@/lineup/card/cardModes';
import { SinglePlayer } from '@/lineup/card/SinglePlayer';
import type { RenewalSlots } from './renewalEdits';
import type { RenewalRecord } from './renewalRecords';

interface ConfirmationsGridProps {
  confirmations: RenewalSlots<RenewalRecord>;
  /** Without it the slots cannot be pressed. */
  onClick?: (place: number) => void;
}

const EMPTY_SIZE = 82;

/** What the manager keeps for the next season. */
export function ConfirmationsGrid({ confirmations, onClick }: ConfirmationsGridProps) {
  return (
    <PlatformView style={{ flexDirection: 'row', justifyContent: 'space-evenly' }}>
      {confirmations.map((slot, place) => (
        <SinglePlayer
          // biome-ignore lint/suspicious/noArrayIndexKey: a slot is its place
          key={place}
          player={slot}
          role={slot?.role}
          managerMode={TRANSFER_MODE}
          emptyType="PLUS"
          emptySize={EMPTY_SIZE}
          onClick={onClick && (() => onClick(place))}
          testID={`renewal-${place}`}
        />
      ))}
    </PlatformView>
  );
}
