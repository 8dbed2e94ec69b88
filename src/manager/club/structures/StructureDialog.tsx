/*
 * Asks what should happen with a structure, or says what is lacking for it. The props apart from
 * the type and the callbacks make up a Question, and the Answer to it picks the picture, the text
 * and whether there are buttons. Confirming either hands the item to onSelect and closes, or waits
 * for onBuy and closes only on success. Two flags change the course: wantsLevel takes a creator
 * from choosing to buying, and isForbidden replaces the whole dialog.
 */
import { useState } from 'react';
import { assets } from '@/assets';
import { ConfirmModal, Image, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { StructureType } from '@/store/records/game';
import { structurePicture } from '../../shared/gamePictures';
import { itemName } from '../../shared/itemNames';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { header } from '../../shared/structureTexts';
import { useGameAction } from '../../shared/useGameAction';
import { type Answer, answerTo, isOwned, type Question, type StructureItem } from './structureRules';

/**
 * wantsLevel is left out because the dialog keeps it as its own state.
 */
interface StructureDialogProps extends Omit<Question, 'wantsLevel'> {
  type: StructureType;
  onSelect: (item: StructureItem) => void;
  /** Fails with the reason when nothing was bought. */
  onBuy: () => Promise<void>;
  onClose: () => void;
}

/** What it takes to use a structure, or the question whether to. */
export function StructureDialog({ type, onSelect, onBuy, onClose, ...question }: StructureDialogProps) {
  const [wantsLevel, setWantsLevel] = useState(false);
  const [isForbidden, setIsForbidden] = useState(false);
  const { runSteps, problem, forgetProblem } = useGameAction();
  const { level, item, builder } = question;
  // Worked out on every render, so setting wantsLevel is enough to turn 'select' into 'buy',
  // 'fewCredits' or 'fewMedals'.
  const answer = answerTo({ ...question, wantsLevel });

  async function buy() {
    if (await runSteps(onBuy)) onClose();
  }

  function confirm() {
    // Stands before the other steps, so it stops buying as well as selecting. A 'freeCreator'
    // passes.
    if (builder === 'creator' && type === 'stadium') return setIsForbidden(true);
    if (answer !== 'select' || !item) return buy();
    // Only creators of either kind get in here, as a manager's 'select' already implies an owned
    // level. The dialog stays open and asks about the level instead.
    if (!isOwned(level)) return setWantsLevel(true);
    onSelect(item);
    onClose();
  }

  if (isForbidden) {
    return (
      <ConfirmModal
        open
        title={translation.t('not_allowed_label')}
        body={translation.t('cannot_change_their_stadium_text')}
        showButtons={false}
        onClose={onClose}
      />
    );
  }
  return (
    <ConfirmModal
      open
      title={`${translation.t('select_label')} ${header[type].short}`}
      image={answer === 'select' ? undefined : assets.general.transfer_confirm}
      imageSize={200}
      body={
        answer === 'select' && item ? (
          <View spacing={2}>
            <Image
              src={structurePicture(type, item.item_id)}
              newLibrary
              width="100%"
              height={200}
              resizeMode="contain"
            />
            <Typography align="center">{itemName({ ...item, category: level })}</Typography>
          </View>
        ) : (
          textOf(answer, question)
        )
      }
      showButtons={answer === 'select' || answer === 'buy'}
      onConfirm={confirm}
      onClose={onClose}
    >
      <ProblemDialog problem={problem} onClose={forgetProblem} />
    </ConfirmModal>
  );
}

/**
 * 'select' needs no text: it is given only with an item, and then the dialog shows the picture and
 * the name.
 */
function textOf(answer: Answer, { level, credits }: Question): string | undefined {
  // A bought level has no cumulatedPrice, so a surprise from it is offered for 0.
  const { condition_value, cumulatedPrice = 0 } = level;
  switch (answer) {
    case 'notFound':
      return translation.t('no_structure_found_text');
    case 'fewMedals':
      return translation.t('unlock_level_medals_message', { condition_value });
    case 'buy':
      return translation.t('purchase_level_message', { cumulatedPrice, credits });
    case 'fewCredits':
      return translation.t('unlock_level_message', { cumulatedPrice });
  }
}
