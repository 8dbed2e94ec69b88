/*
 * Asks for a name and credits and adds a copy of a creator's strategy. The id of the source comes
 * from the store, and setting it to false closes the form. The source itself is looked up in the
 * published strategies, so it can be missing at first; until it is found the defaults are
 * provisional and the action stays disabled. After saving, the copy becomes the selected strategy,
 * provided the form is still shown.
 */
import { useState } from 'react';
import { useGetPublicStrategies } from '@/api/main/hooks';
import { Dialog, TextField, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { uuid } from '@/platform/uuid';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectStrategy } from '@/store/selectStrategy';
import { openCloneModal } from '@/store/slices/appGeneral';
import { readCredits } from '../dialogs/elementAction';
import { useIsShown } from '../dialogs/useIsShown';
import { addStrategy, DEFAULT_CREDITS } from '../strategies/strategyActions';

/** For whoever tries to change a creator's strategy: makes a copy that is his own. */
export function CloneModal() {
  const source_id = useAppSelector(({ appGeneral }) => appGeneral.cloneModal);
  return source_id ? <CloneForm key={source_id} source_id={source_id} /> : null;
}

function CloneForm({ source_id }: { source_id: string }) {
  const dispatch = useAppDispatch();
  const [published] = useGetPublicStrategies();
  const preferredCredits = useAppSelector(({ persisted }) => persisted.creditsPreference?.[source_id]);
  const source = published?.find(({ strategy_id }) => strategy_id === source_id);

  // However often it is tried, there is one copy at most.
  const [strategy_id] = useState(uuid);
  // Holds just what was typed. An undefined field follows the default, even when the source loads
  // late, while a field that was emptied stays an empty string.
  const [typed, setTyped] = useState<{ name?: string; credits?: string }>({});
  const name = typed.name ?? (source ? `Strategia ${source.app_user.username}` : '');
  // Typed text comes first, then the credits preferred for this source, then the source's own,
  // then the default. With a preference of 300 and a source of 500 the field shows 300, but not
  // before the source is found.
  const credits = typed.credits ?? String((source && preferredCredits) || source?.credits || DEFAULT_CREDITS);
  const wholeCredits = readCredits(credits);
  const isShown = useIsShown();
  const close = () => dispatch(openCloneModal(false));

  async function clone() {
    if (!source || !wholeCredits) return;
    // If this fails, the lines below do not run: the form stays open with its input and can be
    // sent again.
    const copy = await addStrategy({
      strategy_id,
      strategy_name: name.trim(),
      credits: wholeCredits,
      cloned: source_id,
      youtuber_clone: true,
      strategy_type: source.strategy_type,
    });
    // Whoever has closed the dialog meanwhile finds the copy in the list.
    if (!isShown.current) return;
    selectStrategy(copy);
    close();
  }

  return (
    <Dialog
      open
      onClose={close}
      title="Crea la tua strategia"
      minWidth="sm"
      backgroundColor={theme.palette.background.general_color}
      actionClick={clone}
      actionButtonDisabled={!source || !name.trim() || !wholeCredits}
      testID="clone"
    >
      <View spacing={2}>
        <Typography color="textSecondary">
          Stai creando una copia modificata della strategia del creator.
        </Typography>
        <Typography color="textSecondary">
          La strategia modificata si aggiornerà in automatico ogni volta che il creator apporterà delle
          modifiche fatta eccezione per i valori da te sovrascritti.
        </Typography>
        <TextField
          fullWidth
          label={translation.t('new_strategy_name_label')}
          placeholder={translation.t('new_strategy_name_label')}
          value={name}
          onChange={({ value }) => setTyped({ ...typed, name: value })}
          testID="clone-name"
        />
        <TextField
          fullWidth
          inputProps={{ type: 'number' }}
          label={translation.t('credits_cap_label')}
          value={credits}
          error={wholeCredits ? null : translation.t('whole_number_needed_text')}
          onChange={({ value }) => setTyped({ ...typed, credits: value })}
          testID="clone-credits"
        />
      </View>
    </Dialog>
  );
}
