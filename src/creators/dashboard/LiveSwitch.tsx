import { ActionButton, useAction } from '@/components/MD';
import { translation } from '@/i18n';
import type { Expert } from '@/store/records/creators';
import { isExpertLive } from '../rules/isExpertLive';
import { changeLive } from './changeLive';

export interface LiveSwitchProps {
  creator: Expert;
  now: number;
}

/** Tells everybody that the creator is live, or that he no longer is. */
export function LiveSwitch({ creator, now }: LiveSwitchProps) {
  const { run, running } = useAction('snackbar');
  const isLive = isExpertLive(creator, now);

  const { t } = translation;
  return (
    <ActionButton
      {...(isLive
        ? {
            text: t('live_button_off_label'),
            title: t('live_button_off_desc'),
            icon: 'cancel',
            color: 'error',
          }
        : {
            text: t('live_button_on_label'),
            title: t('live_button_on_desc'),
            icon: 'play_circle',
            color: 'success',
          })}
      loading={running}
      // A second tap would undo the first.
      onClick={() => running || run(() => changeLive(creator, !isLive))}
      testID="live-switch"
    />
  );
}
