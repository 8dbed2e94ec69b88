/*
 * Lays out the search field, the mute switch and, for administrators, the button that opens the
 * audio settings. The search text belongs to the board, which filters its list by it, whereas
 * muting is kept in the persisted store. Only the dialog's open state lives here.
 */
import { useState } from 'react';
import { Icon, TextField, View } from '@/components/MD';
import { translation } from '@/i18n';
import { selectIsAdministrator } from '@/modules/shared/asta/selectors';
import { touchRoom } from '@/platform/touchRoom';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AuctionLeague } from '@/store/records/auctions';
import { setSoundBoardMuteAudio } from '@/store/slices/persisted';
import { AdminSettings } from './AdminSettings';

interface SoundBoardBarProps {
  league: AuctionLeague;
  /**
   * A controlled value: what is typed shows only after onSearch has changed it in the parent.
   */
  search: string;
  onSearch: (text: string) => void;
}

export function SoundBoardBar({ league, search, onSearch }: SoundBoardBarProps) {
  const isAdministrator = useAppSelector(selectIsAdministrator);
  // The dialog stays mounted for administrators and is merely told whether it is open, so its own
  // state outlives a closing.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View direction="row" alignItems="center" spacing={2}>
      <TextField
        flex1
        size="medium"
        margin="none"
        borderRadius={10}
        icon="search"
        placeholder={translation.t('search_audio_label')}
        value={search}
        onChange={({ value }) => onSearch(value)}
        testID="sound-search"
      />
      <Mute />
      {isAdministrator ? (
        <>
          <View
            clickable
            onClick={() => setIsOpen(true)}
            role="button"
            aria-label={translation.t('admin_settings_label')}
            {...touchRoom(25, 25)}
            testID="sound-settings"
          >
            <Icon name="settings" fontSize={25} />
          </View>
          <AdminSettings league={league} open={isOpen} onClose={() => setIsOpen(false)} />
        </>
      ) : null}
    </View>
  );
}

/**
 * Muting concerns what this device plays, not what is sent. sendClip reads the same flag and skips
 * only the local playback, so the others still get a muted person's clip; useSoundBoard passes it
 * on when it decides about incoming ones.
 */
function Mute() {
  // A flag that was never set counts as not muted, and aria-checked gets a real boolean.
  const isMuted = useAppSelector(({ persisted }) => Boolean(persisted.soundBoardMuteAudio));
  const dispatch = useAppDispatch();
  return (
    <View
      clickable
      onClick={() => dispatch(setSoundBoardMuteAudio(!isMuted))}
      role="switch"
      aria-checked={isMuted}
      aria-label={translation.t('mute_sounds_label')}
      {...touchRoom(25, 25)}
      testID="sound-mute"
    >
      <Icon name={isMuted ? 'volume_off' : 'volume_up'} fontSize={25} />
    </View>
  );
}
