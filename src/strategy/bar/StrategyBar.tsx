/*
 * Shows the settings button and feeds OverrideSettings with the open strategy and the entries that
 * fit its ownership. A chosen action goes through carryOut, and its result decides what happens
 * next: a deletion closes the settings, a returned copy may become the open strategy. The settings
 * show only while the local flag is set and a strategy is open.
 */
import { useState } from 'react';
import { useGetPublicStrategies } from '@/api/main/hooks';
import { Icon, IconButton } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { Strategy } from '@/store/records/strategies';
import { carryOut } from '../dialogs/carryOut';
import type { ActionRequest } from '../dialogs/elementAction';
import { isOwnStrategyOpen } from '../editOwnStrategy';
import { OverrideSettings } from '../OverrideSettings';
import type { SettingsEntry } from '../settings/settingsElement';
import { copyEntry, ownEntries } from '../settings/strategyEntries';
import { followCopy } from './followCopy';

const importEntry: SettingsEntry = { value: translation.t('import_strategy_title'), id: 'creator' };
const entries: readonly SettingsEntry[] = [
  importEntry,
  { value: translation.t('modify_slot_names_label'), id: 'update_fasce' },
  { value: translation.t('average_price_settings'), id: 'update_pmal' },
  { value: translation.t('modify_player_role_text'), id: 'update_roles' },
  ...ownEntries,
];

/** In an auction room: the button that opens the settings of the open strategy, and these. */
export function StrategyBar() {
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const [published] = useGetPublicStrategies();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const isOwn = useAppSelector(isOwnStrategyOpen);

  // `edited` is the strategy the action was started from, which need not be the open one any more
  // when carryOut returns. A rejection skips both follow-ups and reaches the caller.
  async function handleActionClick(request: ActionRequest, edited: Strategy) {
    const copy = await carryOut(request, edited, published);
    if (request.type === 'delete') close();
    // Passing `edited` lets followCopy see whether the person has moved on: started from "a" with
    // "b" open now, the copy isn't opened.
    if (copy) followCopy(copy, edited);
  }

  return (
    <>
      <IconButton
        disabled={!strategy}
        onClick={() => setIsOpen(true)}
        aria-label={translation.t('settings_label')}
        testID="strategy-settings"
        style={{ width: 45, height: 45 }}
      >
        <Icon name="settings" fontSize={24} />
      </IconButton>
      <OverrideSettings
        isAsta
        open={
          isOpen && strategy
            ? {
                elementType: 'strategy',
                element: strategy,
                ownerId: strategy.strategy_id,
                // Binds the strategy of this render, so a change in the store during the request
                // can't alter which one was edited.
                handleActionClick: (request) => handleActionClick(request, strategy),
              }
            : null
        }
        onCloseModal={close}
        settingsList={isOwn ? entries : [importEntry, copyEntry]}
      />
    </>
  );
}
