/*
 * Opens one of many Dialog and ConfirmModal variants at the press of a button. A single state
 * value names the open kind, so opening one closes another and undefined means that none is open.
 * The dialogs stay in the tree and get their open flag from a comparison with that value. What
 * they collect (tier, formation, price, note) is kept here and printed under the buttons, so it
 * outlives the dialog that set it.
 */
import { useState } from 'react';
import { assets } from '@/assets';
import { Button, Typography, useCloseThen, View } from '@/components/MD';
import { ConfirmModal } from '@/components/MD/ConfirmModal/ConfirmModal';
import { Dialog } from '@/components/MD/Dialog/Dialog';
import { Input } from '@/components/MD/Input/Input';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * The id of each tier equals its index, which lets the summary line read the chosen one as
 * tiers[tier]. With another order or other ids that lookup would show the wrong text.
 */
const tiers = ['Top', 'Semi-top', 'Buono', 'Scommessa'].map((value, index) => ({ id: index, value }));
/**
 * Plain strings, in contrast to the tiers: the list dialog for these reports the text itself, as
 * there is no id to report.
 */
const formations = ['3-4-3', '3-5-2', '4-3-3', '4-4-2', '4-5-1', '5-3-2', '5-4-1'];
/**
 * Filler for the bodies that need length. The long body repeats it twelve times with a running
 * number in front, and that number also keeps the React keys distinct, because the text serves as
 * the key.
 */
const paragraph =
  'Ogni squadra parte con 500 crediti e li spende in una sola serata. Chi resta senza crediti aspetta il mercato di gennaio.';

/**
 * Each entry is both a button label and the identity of a dialog. Thanks to as const, the entries
 * form a union type, so a setOpen call with a name that is not in this list fails to compile. A
 * new entry also needs a dialog below that passes the same text to common.
 */
const kinds = [
  'only a title',
  'text and action',
  'long body',
  'list',
  'texts without ids',
  'empty list',
  'number',
  'note',
  'refused action',
  'busy without buttons',
  'leads on to a confirmation',
  'full screen',
  'on a picture',
  'confirm',
  'confirm without buttons',
] as const;

export default function Dialogs() {
  const [open, setOpen] = useState<(typeof kinds)[number]>();
  // Starts on id 1, so the summary shows Semi-top and the list dialog has a selected entry before
  // anything is picked.
  const [tier, setTier] = useState(1);
  const [formation, setFormation] = useState('');
  const [price, setPrice] = useState(12);
  // Shared by the note dialog and the name field of the refused action, so text typed in one shows
  // up in the other.
  const [note, setNote] = useState('');
  const [refusal, setRefusal] = useState('');

  // Both halves come from one hook call and belong to the same dialog: its action calls closeThen
  // with the next step, and it gets onGone as a prop. A bare setOpen('confirm') would close the
  // first dialog and open the second in the same render, with no step between them.
  const { closeThen, onGone } = useCloseThen(() => setOpen(undefined));
  // Props that tie a dialog to the shared state. With open at 'list', common('list') gives open:
  // true and the others give false. It is spread first in each dialog, so a prop written after it
  // wins.
  const common = (kind: typeof open) => ({ open: open === kind, onClose: () => setOpen(undefined) });

  // Plays an action that fails after a second. It neither closes the dialog nor rejects its
  // promise: the refusal reaches the user through the error prop of the Input inside.
  async function refuse() {
    // Takes away the message of an earlier attempt before the wait, so that it is not on show
    // while the new attempt runs.
    setRefusal('');
    await new Promise((resolve) => setTimeout(resolve, 1000));
    setRefusal('Il nome è già preso');
  }

  return (
    <ScrollView>
      <Example title="Dialog and ConfirmModal">
        {kinds.map((kind) => (
          <Button key={kind} size="small" uppercase={false} onClick={() => setOpen(kind)}>
            {kind}
          </Button>
        ))}
        <Typography>
          {formation} {tiers[tier]?.value} {price} {note}
        </Typography>
      </Example>

      <Dialog {...common('only a title')} title="Nessuna asta aperta" />
      <Dialog
        {...common('text and action')}
        title="Ottimizza formazione"
        subTitle="Per la prossima giornata"
        text="I titolari che hai già scelto restano al loro posto."
        actionClick={() => setOpen(undefined)}
      />
      <Dialog {...common('long body')} title="Regolamento" actionClick={() => setOpen(undefined)}>
        {Array.from({ length: 12 }, (_, index) => `${index + 1}. ${paragraph}`).map((text) => (
          <Typography key={text} style={{ marginBottom: 1 }}>
            {text}
          </Typography>
        ))}
      </Dialog>
      <Dialog
        {...common('list')}
        type="list"
        title="Fascia"
        hideCloseButton
        list={tiers}
        selectedFromList={tier}
        onListElementClicked={(id) => {
          // Here the argument is the numeric id of the entry: a press on Buono passes 2, and the
          // summary then reads tiers[2].
          setTier(id);
          // Choosing an entry only reports it. The dialog is controlled from here and has no
          // action button, so the handler closes it as well.
          setOpen(undefined);
        }}
      />
      <Dialog
        {...common('texts without ids')}
        type="list"
        title="Modulo"
        hideCloseButton
        list={formations}
        onListElementClicked={(text) => {
          // The entries have no ids, so the argument is the text, such as 4-3-3, and can be stored
          // as it is.
          setFormation(text);
          setOpen(undefined);
        }}
      />
      <Dialog {...common('empty list')} type="list" title="Indice" hideCloseButton list={[]} />
      <Dialog
        {...common('number')}
        type="input"
        title="Prezzo"
        inputLabel="Crediti"
        inputValue={price}
        onInputChange={setPrice}
        actionClick={() => setOpen(undefined)}
      />
      <Dialog
        {...common('note')}
        type="multiline"
        title="Nota"
        inputValue={note}
        onInputChange={({ value }) => setNote(value)}
        actionClick={() => setOpen(undefined)}
      />
      <Dialog
        {...common('refused action')}
        title="Nuova squadra"
        actionClick={refuse}
        closeButtonText="Lascia"
      >
        <Input
          fullWidth
          autoFocus
          placeholder="Nome"
          error={refusal}
          setError={() => setRefusal('')}
          value={note}
          onChange={({ value }) => setNote(value)}
        />
      </Dialog>
      <Dialog {...common('busy without buttons')} title="Carico la lega" loading noActions>
        <Typography align="center">{paragraph}</Typography>
      </Dialog>
      <Dialog
        {...common('leads on to a confirmation')}
        title="Acquisti"
        onGone={onGone}
        actionClick={() => closeThen(() => setOpen('confirm'))}
      />
      <Dialog
        {...common('full screen')}
        fullScreen
        title="Chiedi un consiglio"
        backgroundColor="#211B3D"
        backgroundColor2="primary"
        actionClick={() => setOpen(undefined)}
        actionButtonText="Invia"
      >
        <Typography>{paragraph}</Typography>
      </Dialog>
      <Dialog
        {...common('on a picture')}
        title="Crediti in arrivo"
        backgroundImage={assets.background.card_background}
        text="Ogni vittoria vale cento crediti."
        hideCloseButton
        actionClick={() => setOpen(undefined)}
        actionButtonColor="contrast"
        actionButtonTextColor="black"
      />
      <ConfirmModal
        {...common('confirm')}
        title="Conferma acquisti"
        image={assets.general.transfer_confirm}
        body="I giocatori che svincoli tornano sul mercato solo a gennaio."
        onConfirm={() => setOpen(undefined)}
      />
      <ConfirmModal
        {...common('confirm without buttons')}
        title="Amico già occupato"
        image={assets.general.transfer_confirm}
        body={
          <View p={1}>
            <Typography align="center">Sta giocando un'altra partita.</Typography>
          </View>
        }
        showButtons={false}
      />
    </ScrollView>
  );
}
