/*
 * Asks for the values an action needs, checks them, waits half a second and hands a request to the
 * parent. The fields start from proposedValues, and a refused field is marked until it is edited.
 * Deletions run through this component's own useAction, while the promise of the other actions is
 * returned to Dialog. Unmounting during the wait drops the request, and onClose is called only
 * after the work succeeds.
 */
import { useEffect, useRef, useState } from 'react';
import { Dialog, FailureLine, TextField, useAction, View } from '@/components/MD';
import { translation } from '@/i18n';
import { uuid } from '@/platform/uuid';
import { actionTexts } from './actionTexts';
import {
  type ActionElement,
  type ActionRequest,
  describeElement,
  type ElementAction,
  proposedValues,
  readCredits,
} from './elementAction';
import { useIsShown } from './useIsShown';

type ActionBarModalProps = ActionElement & {
  type: ElementAction;
  /** Does the work. When that fails the dialog stays open, with what was typed. */
  handleActionClick: (request: ActionRequest) => Promise<unknown>;
  onClose: () => void;
};

/** Between the press and the action, in ms: time to close the dialog and so take it back. */
const TIME_TO_CANCEL = 500;

/** Names, re-credits, copies or deletes a strategy or an auction, and closes when that is done. */
export function ActionBarModal({ type, handleActionClick, onClose, ...target }: ActionBarModalProps) {
  // Computed once at mount, so a later change of the element doesn't overwrite what is being
  // typed.
  const [values, setValues] = useState(() => proposedValues(type, target));
  // However often it is tried, there is one copy at most.
  const [copyId] = useState(uuid);
  // One field at a time: the name is checked first, and a missing name hides a wrong credit value
  // until the next press.
  const [wrongField, setWrongField] = useState<'name' | 'credits'>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const deletion = useAction();
  const isShown = useIsShown();
  // Clearing the timer leaves the promise in act pending for good, and that is what keeps
  // handleActionClick from being called.
  useEffect(() => () => clearTimeout(timer.current), []);

  const { elementType } = target;
  const { id: elementId, credits: oldCredits } = describeElement(target);
  const isDeletion = type === 'delete';

  // A rejection from the handler skips onClose and goes to whoever runs this, so the dialog stays
  // open. The closing check matters when the dialog has gone while the work was under way.
  async function act(request: ActionRequest) {
    await new Promise((resolve) => {
      timer.current = setTimeout(resolve, TIME_TO_CANCEL);
    });
    await handleActionClick(request);
    if (isShown.current) onClose();
  }

  // Returns the promise of the action so that Dialog can follow it; a refused value returns
  // undefined and starts no timer.
  function confirm() {
    if (isDeletion) {
      // Unawaited, so that "Annulla" stays in reach.
      if (!deletion.running) deletion.run(() => act({ type, elementId, elementType }));
      return;
    }
    const name = values.name.trim();
    const credits = readCredits(values.credits);
    // Both checks apply to fields that aren't shown too. Those still hold their proposed values,
    // such as the present name when only credits are changed.
    if (!name) return setWrongField('name');
    if (!credits) return setWrongField('credits');
    return act({ type, name, elementId, elementType, credits, oldCredits, copyId });
  }

  const texts = actionTexts(type, target);
  return (
    <Dialog
      open
      onClose={onClose}
      title={texts.title}
      subTitle={texts.subTitle}
      text={texts.question}
      actionButtonText={texts.button}
      actionClick={confirm}
      testID="action-bar"
    >
      {isDeletion ? (
        <FailureLine>{deletion.failure}</FailureLine>
      ) : (
        <View spacing={2} px={1} pb={1}>
          {type === 'update_credits' ? null : (
            <TextField
              fullWidth
              label={texts.nameLabel}
              placeholder={texts.nameLabel}
              value={values.name}
              error={wrongField === 'name' ? translation.t('name_needed_text') : null}
              onChange={({ value }) => {
                setValues({ ...values, name: value });
                // Typing clears the mark of this field alone, without checking the new value; that
                // waits for the next press.
                if (wrongField === 'name') setWrongField(undefined);
              }}
              testID="action-bar-name"
            />
          )}
          {type === 'create' || type === 'update_credits' ? (
            <TextField
              fullWidth
              inputProps={{ type: 'number' }}
              label={translation.t('credits_cap_label')}
              value={values.credits}
              error={wrongField === 'credits' ? translation.t('whole_number_needed_text') : null}
              onChange={({ value }) => {
                setValues({ ...values, credits: value });
                if (wrongField === 'credits') setWrongField(undefined);
              }}
              testID="action-bar-credits"
            />
          ) : null}
        </View>
      )}
    </Dialog>
  );
}
