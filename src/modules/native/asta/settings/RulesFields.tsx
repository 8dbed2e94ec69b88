import { useState } from 'react';
import { assets } from '@/assets';
import { Button, SwitchEntry, View } from '@/components/MD';
import { translation } from '@/i18n';
import { selectChiamataOpt, selectRaiseOpt } from '@/modules/shared/asta/records/options';
import type { AstaSettingsProps } from './AstaSettings';
import { BuyablePlayersDialog } from './BuyablePlayersDialog';
import { EntryWithNumberSelector } from './EntryWithNumberSelector';
import { SettingHeading } from './SettingHeading';
import { SettingWithGroupButton } from './SettingWithGroupButton';

const { light } = assets.icons;
const seconds = { min: 5, max: 120 };

/** How players are called and bid for. */
export function RulesFields({
  fantaleague_id,
  asta_type,
  draft,
  onChange,
}: Omit<AstaSettingsProps, 'roles' | 'children'>) {
  const [showsPlayers, setShowsPlayers] = useState(false);
  const { astaMode, mod, isPrivate } = draft;
  // An administrator who assigns all players himself has none of these modes, until he chooses one.
  const callMode = selectChiamataOpt.find(({ id }) => id === astaMode)?.id ?? 'chiamata';
  const isOpen = fantaleague_id !== undefined;
  return (
    <View spacing={3}>
      <View spacing={2}>
        <SettingWithGroupButton
          title={translation.t('calling_mode')}
          icon={light.shield}
          buttons={selectChiamataOpt}
          shortButtons={isOpen}
          value={callMode}
          onChange={(mode) => onChange({ astaMode: mode })}
        />
        {isOpen && callMode !== 'chiamata' ? (
          <Button onClick={() => setShowsPlayers(true)} testID="buyable-players-button">
            {translation.t('modify_player_database_btn')}
          </Button>
        ) : null}
      </View>
      <SettingWithGroupButton
        title={translation.t('bidding_mode')}
        icon={light.gavel}
        buttons={selectRaiseOpt}
        value={draft.raiseMode}
        onChange={(raiseMode) => onChange({ raiseMode })}
      />
      <View spacing={1}>
        <SettingHeading icon={light.coin} title={translation.t('min_call_label')} />
        <SwitchEntry
          label={translation.t('call_at_quoted_price_text')}
          value={draft.callAtQuotaz}
          onChange={(callAtQuotaz) => onChange({ callAtQuotaz })}
          testID="call-at-quotation"
        />
      </View>
      <View spacing={1}>
        <SettingHeading icon={light.timer} title={translation.t('timer_seconds_label')} />
        <EntryWithNumberSelector
          {...seconds}
          title={translation.t('time_in_first_call_label')}
          amount={draft.counterFirst}
          setAmount={(counterFirst) => onChange({ counterFirst })}
          testID="first-timer"
        />
        <EntryWithNumberSelector
          {...seconds}
          title={translation.t('time_in_other_calls_label')}
          amount={draft.counter}
          setAmount={(counter) => onChange({ counter })}
          testID="later-timer"
        />
      </View>
      {isOpen || asta_type !== 'mantra' ? (
        <View spacing={1}>
          <SettingHeading icon={light.coin} title={translation.t('average_price_other_auctions')} />
          <SwitchEntry
            {...noAndYes}
            label={translation.t('defense_modifier')}
            value={mod === 'mod_classic'}
            onChange={(isOn) => onChange({ mod: isOn ? 'mod_classic' : 'no_mod' })}
            testID="defence-modifier"
          />
          {isOpen ? (
            <SwitchEntry
              {...noAndYes}
              label={translation.t('visible_auction_label')}
              value={!isPrivate}
              onChange={(isVisible) => onChange({ isPrivate: !isVisible })}
              testID="auction-visible"
            />
          ) : null}
        </View>
      ) : null}
      {showsPlayers && fantaleague_id ? (
        <BuyablePlayersDialog fantaleague_id={fantaleague_id} onClose={() => setShowsPlayers(false)} />
      ) : null}
    </View>
  );
}

const noAndYes = {
  preSwitchText: translation.t('no_label'),
  postSwitchText: translation.t('yes_label'),
};
