import { useState } from 'react';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { AskedFor, Numbered } from '@/store/records/requests';
import { getFasciaName } from '../tiers';
import { answerRequest } from './answerRequest';
import { tiersOf } from './tiersOf';

interface ChoiceDialogProps<Answer> {
  request: Numbered<{ callback?: (answer: Answer) => void }>;
  title: string;
  /** What each row answers, and its text. */
  choices: readonly { id: Answer; value?: string }[];
  onClose: () => void;
}

export function ChoiceDialog<Answer>({ request, title, choices, onClose }: ChoiceDialogProps<Answer>) {
  const [isPicked, setIsPicked] = useState(false);
  function pick(answer: Answer) {
    setIsPicked(true);
    answerRequest(request, answer);
  }
  return (
    <Dialog
      open
      noActions
      loading={isPicked}
      onClose={onClose}
      title={title}
      type="list"
      list={choices}
      onListElementClicked={pick}
    />
  );
}

interface TierDialogProps {
  request: AskedFor<'fascia' | 'indice'>;
  onClose: () => void;
}

export function TierDialog(props: TierDialogProps) {
  const custom_fasce = useAppSelector(({ strategy }) => strategy.strategy?.custom_fasce);
  const tiers = tiersOf(custom_fasce).map((id) => ({
    id,
    value: getFasciaName(id, true, undefined, custom_fasce),
  }));
  return (
    <ChoiceDialog
      {...props}
      title={translation.t('modify_slot_label')}
      choices={[...tiers, { id: 0, value: 'NESSUNA FASCIA' }]}
    />
  );
}
