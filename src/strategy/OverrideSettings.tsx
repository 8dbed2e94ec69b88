/*
 * Shows a list of settings and, inside the same dialog, the dialog of the entry that was picked.
 * The wrapper mounts the list only while there is a target, so the picked entry is forgotten on
 * closing and a reopened list starts with nothing on top. The import page is the exception among
 * the entries: it replaces the list instead of standing over it.
 */
import { useState } from 'react';
import { Dialog, useCloseThen } from '@/components/MD';
import { translation } from '@/i18n';
import { ChosenSettingDialog } from './settings/ChosenSettingDialog';
import type { SettingsDialogId, SettingsElement, SettingsEntry } from './settings/settingsElement';
import { useImportPage } from './settings/useImportPage';

export type { SettingsElement, SettingsEntry };

interface OverrideSettingsProps {
  /** Nothing while the list is closed. */
  open?: SettingsElement | null;
  onCloseModal: () => void;
  settingsList: readonly SettingsEntry[];
  /** The list stands in the auction room. */
  isAsta?: boolean;
}

/** The settings of a strategy, an auction or a league: a list, and the dialogs behind its entries. */
export function OverrideSettings({ open, ...list }: OverrideSettingsProps) {
  return open ? <SettingsList {...list} target={open} /> : null;
}

interface SettingsListProps extends Omit<OverrideSettingsProps, 'open'> {
  target: SettingsElement;
}

function SettingsList({ target, onCloseModal, settingsList, isAsta = false }: SettingsListProps) {
  const [shown, setShown] = useState<SettingsDialogId>();
  const openImportPage = useImportPage(isAsta);
  const { closeThen, onGone } = useCloseThen(onCloseModal);

  function choose(id: SettingsEntry['id']) {
    // Leaves for another page, so the list is closed through `closeThen` and never becomes the
    // `shown` dialog.
    if (id === 'creator') closeThen(openImportPage);
    else setShown(id);
  }

  // `closeDialog` clears `shown` and goes back to the list, while `closeAll` ends the list as
  // well.
  return (
    <Dialog
      open
      onClose={onCloseModal}
      onGone={onGone}
      title={translation.t('settings_label')}
      hideCloseButton
      type="list"
      list={settingsList}
      onListElementClicked={choose}
      elementStyle={{ textTransform: 'capitalize' }}
      testID="settings-list"
    >
      {shown ? (
        <ChosenSettingDialog
          id={shown}
          target={target}
          closeDialog={() => setShown(undefined)}
          closeAll={onCloseModal}
        />
      ) : null}
    </Dialog>
  );
}
