/*
 * Lets the person put together a filter for the board. Each control writes into a draft kept here,
 * and the board sees nothing of it until the draft is handed to onApply. Resetting hands over null
 * instead. The parent keeps the dialog mounted and only switches open, which is why the draft
 * outlives closing.
 */
import { useState } from 'react';
import type { LeagueFilter } from '@/api/main/leagueBoard';
import { Checkbox, Dialog, Input, rgba, Typography, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { defaultFilter } from './defaultFilter';
import { type ChoiceName, filterOptions } from './filterOptions';

/**
 * Neither applying nor resetting calls onClose, so the parent has to close the dialog in onApply.
 */
interface FilterDialogProps {
  open: boolean;
  onClose: () => void;
  /** With null for a board without a filter. */
  onApply: (filter: LeagueFilter | null) => void;
}

/** What the person chooses stays until he leaves the board or resets it, whether he applies it or not. */
export function FindFantaLeaguesFilterDialog({ open, onClose, onApply }: FilterDialogProps) {
  // The function itself is passed, so React calls it once, on the first render, and today takes
  // its default. No control changes the dates, so they stay as computed then until a reset.
  const [draft, setDraft] = useState(defaultFilter);

  // Replaces only the members that are given: choosing a mod leaves the type and the dates as they
  // were.
  const change = (changes: Partial<LeagueFilter>) => setDraft({ ...draft, ...changes });
  const choice = <Name extends ChoiceName>(name: Name, label: string) => (
    <View flex={1} spacing={0.5}>
      <Typography variant="body2">{label}</Typography>
      <Input
        type="select"
        size="small"
        borderRadius={50}
        backgroundColor={rgba('white', 0.08)}
        minWidth={0}
        aria-label={label}
        options={filterOptions[name]}
        optionLabel="name"
        valueLabel="value"
        value={draft[name] as (typeof filterOptions)[Name][number]['value']}
        onChange={(_, value) => change({ [name]: value })}
        testID={`filter-${name}`}
      />
    </View>
  );
  // For labels that have a translation key; the Mod choice has a fixed label and calls choice
  // directly.
  const translated = (name: ChoiceName, label: TextKey) => choice(name, translation.t(label));

  return (
    <Dialog
      open={open}
      onClose={onClose}
      title={translation.t('filter_leagues_title')}
      backgroundColor="#211B3D"
      actionClick={() => onApply(draft)}
      actionButtonText={translation.t('apply_filters')}
      actionButtonColor="success"
      actionButtonBorderRadius={50}
      // Beside an icon the text is too long for narrow phones.
      iconPosition="none"
      onSecondButtonClick={() => {
        // The controls return to their defaults with dates counted from now, while the board gets
        // no filter at all, not even a range of dates.
        setDraft(defaultFilter());
        onApply(null);
      }}
      closeButtonText={translation.t('reset_filters')}
      closeButtonColor="error"
      closeButtonVariant="contained"
      closeButtonBorderRadius={50}
      testID="league-filter"
    >
      <View spacing={2} pb={1}>
        <View direction="row" spacing={1}>
          {translated('type', 'asta_type_label')}
          {translated('players_list', 'listone')}
        </View>
        <View direction="row" spacing={1}>
          {translated('callingMode', 'calling_mode')}
          {translated('raiseMode', 'bidding_mode')}
        </View>
        <View direction="row" alignItems="center" spacing={1}>
          <Checkbox
            checked={draft.callAtQuotaz}
            onChange={(callAtQuotaz) => change({ callAtQuotaz })}
            aria-label={translation.t('call_at_quotation_price_text')}
            testID="filter-callAtQuotaz"
          />
          <Typography style={shrinking}>{translation.t('call_at_quotation_price_text')}</Typography>
        </View>
        <View direction="row" spacing={1}>
          {translated('teamsNumber', 'teams_number_label')}
          {translated('auctionCredits', 'initial_credits_label')}
        </View>
        {choice('mod', 'Mod')}
      </View>
    </Dialog>
  );
}

/**
 * Lets the long text wrap beside the checkbox instead of running out of the row.
 */
const shrinking = { flexShrink: 1 };
