/*
 * Edits a league's clip waiting time and its audio switch in a dialog. Both edits are held apart
 * from the league: an undefined one shows the league's present value, and only those that were
 * touched reach changeLeague. Saving and dismissing both end in close, which forgets the edits.
 */
import { useState } from 'react';
import { Dialog, Switch, TextField, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { changeLeague } from '@/modules/shared/asta/league/changeLeague';
import { waitingTimeOf } from '@/modules/shared/asta/voices/waitingTimeOf';
import type { AuctionLeague } from '@/store/records/auctions';

interface AdminSettingsProps {
  league: AuctionLeague;
  open: boolean;
  onClose: () => void;
}

/** How often members may send a clip, and whether they may at all. */
export function AdminSettings({ league, open, onClose }: AdminSettingsProps) {
  // What nobody has touched follows the league.
  const [typed, setTyped] = useState<string>();
  // Undefined means untouched, which differs from 'off'; either state somebody picks is a
  // non-empty string, so truthiness is enough to detect a choice.
  const [chosen, setChosen] = useState<AuctionLeague['audio_state']>();
  const isActive = (chosen ?? league.audio_state) === 'active';

  // The bar keeps this component mounted while the dialog is closed, so edits left here would
  // reappear at the next opening and hide newer league values.
  function close() {
    setTyped(undefined);
    setChosen(undefined);
    onClose();
  }
  async function save() {
    // typed is compared with undefined because an emptied field is '' and still counts as an edit.
    // If only the switch was moved to off, just { audio_state: 'off' } is sent and the waiting
    // time is left alone.
    if (typed !== undefined || chosen) {
      await changeLeague(league, {
        ...(typed !== undefined && { min_audio_wait: waitingTimeOf(typed) }),
        ...(chosen && { audio_state: chosen }),
      });
    }
    // Reached only after the change has resolved; if it rejects, the edits stay in place.
    close();
  }

  return (
    <Dialog open={open} onClose={close} title={translation.t('admin_settings_label')} actionClick={save}>
      <View alignItems="center" spacing={2}>
        <TextField
          size="large"
          label={translation.t('audio_wait_time_text')}
          inputProps={{ type: 'number' }}
          value={typed ?? league.min_audio_wait}
          onChange={({ value }) => setTyped(value)}
          onBlur={() => setTyped((text) => (text === undefined ? text : String(waitingTimeOf(text))))}
          testID="sound-wait-time"
        />
        <View direction="row" alignItems="center" justify="center" wrap spacing={1}>
          <Typography color="textSecondary">{translation.t('activate_audio_for_members_label')}</Typography>
          <View direction="row" alignItems="center" spacing={1}>
            <Typography>{translation.t('off_label')}</Typography>
            <Switch
              checked={isActive}
              onChange={(active) => setChosen(active ? 'active' : 'off')}
              aria-label={translation.t('activate_audio_for_members_label')}
              testID="sound-active"
            />
            <Typography>{translation.t('on_label')}</Typography>
          </View>
        </View>
      </View>
    </Dialog>
  );
}
