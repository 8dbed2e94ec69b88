/*
 * Asks for confirmation before a quest is replaced and tells how many replacements are left. The
 * count and the action come from the page, and nothing is kept here.
 */
import type { BRVUserQuest } from '@/api/game/challenges';
import { Dialog, Typography, View } from '@/components/MD';
import { QuestPicture } from './QuestPicture';
import { REPLACEMENTS_PER_WEEK } from './questRules';

interface ReplaceQuestModalProps {
  questData: BRVUserQuest;
  /** Those of the last seven days. */
  numberOfReplacement: number;
  onReplace: () => Promise<void>;
  onClose: () => void;
}

/** Gives up a quest for another one. */
export function ReplaceQuestModal({
  questData,
  numberOfReplacement,
  onReplace,
  onClose,
}: ReplaceQuestModalProps) {
  // With a limit of 2 and one replacement made, 1 is left. The page offers the strip only below
  // the limit, so at least 1 is left when the dialog is opened.
  const left = REPLACEMENTS_PER_WEEK - numberOfReplacement;
  return (
    <Dialog
      open
      noPadding
      backgroundColor="secondary"
      onClose={onClose}
      actionClick={onReplace}
      actionButtonText="Sostituisci"
      testID="replace-quest"
    >
      <QuestPicture src={questData.brv_quest.image} />
      <View spacing={1} px={3} pb={1}>
        <Typography variant="h6" align="center">
          Sostituisci questa missione
        </Typography>
        <Typography align="center">{`Hai ancora ${left} cambi di missione per questa settimana`}</Typography>
      </View>
    </Dialog>
  );
}
