import { useState } from 'react';
import { assets } from '@/assets';
import { ConfirmModal, Image, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { StructureType } from '@/store/records/game';
import { structurePicture } from '../../shared/gamePictures';
import { itemName } from '../../shared/itemNames';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { header } from '../../shared/structureTexts';
import { type Answer, answerTo, isOwned, type Question, type StructureItem } from './structureRules';

interface StructureDialogProps extends Omit<Question, 'wantsLevel'> {
  type: StructureType;
  onSelect: (item: StructureItem) => void;
  /** Gives the reason if it has failed. */
  onBuy: () => Promise<string | undefined>;
  onClose: () => void;
}

/** What it takes to use a structure, or the question whether to. */
export function StructureDialog({ type, onSelect, onBuy, onClose, ...question }: StructureDialogProps) {
  const [wantsLevel, setWantsLevel] = useState(false);
  const [isForbidden, setIsForbidden] = useState(false);
  const [isBuying, setIsBuying] = useState(false);
  const [problem, setProblem] = useState<string>();
  const { level, item, builder } = question;
  const answer = answerTo({ ...question, wantsLevel });

  async function buy() {
    setIsBuying(true);
    const reason = await onBuy();
    setIsBuying(false);
    if (reason) setProblem(reason);
    else onClose();
  }

  function confirm() {
    if (builder === 'creator' && type === 'stadium') return setIsForbidden(true);
    if (answer !== 'select' || !item) return buy();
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
      onClose={isBuying ? undefined : onClose}
    >
      <ProblemDialog problem={problem} onClose={() => setProblem(undefined)} />
    </ConfirmModal>
  );
}

function textOf(answer: Answer, { level, credits }: Question): string | undefined {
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
