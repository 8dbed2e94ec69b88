/*
 * Shows a quest's picture, texts and reward, and offers the redeem action while the quest is
 * completed but not yet redeemed. It keeps no state: the record comes in as a prop, and redeeming
 * and closing are left to the callbacks.
 */
import type { BRVUserQuest } from '@/api/game/challenges';
import { Dialog, Image, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { HighlightedTypography } from '../../shared/HighlightedTypography';
import { rewardPicture } from './QuestComponent';
import { QuestPicture } from './QuestPicture';
import { levelOf } from './questRules';

const RED = theme.palette.error.focus;

interface QuestDialogProps {
  questData: BRVUserQuest;
  /**
   * QuestPage passes a function that also closes the dialog once redeeming has succeeded.
   */
  onRedeem: () => Promise<void>;
  onClose: () => void;
}

/** What a quest asks and gives; its reward is redeemed here. */
export function QuestDialog({ questData, onRedeem, onClose }: QuestDialogProps) {
  const { brv_quest, completed_at, redeemed_at } = questData;
  // A quest without levels gives undefined, hence the empty object. The quantity is then 0, so no
  // number is written, and the picture is the stadium.
  const { reward_type, reward_quantity = 0 } = levelOf(questData) ?? {};
  // When this is false the dialog gets no action and merely informs.
  const canRedeem = Boolean(completed_at) && !redeemed_at;
  return (
    <Dialog
      open
      noPadding
      backgroundColor="secondary"
      onClose={onClose}
      hideCloseButton
      actionClick={canRedeem ? onRedeem : undefined}
      actionButtonText={translation.t('redeem_label').toUpperCase()}
      testID="quest"
    >
      <QuestPicture src={brv_quest.image} />
      <View alignItems="center" spacing={2} px={3} pb={1}>
        <HighlightedTypography text={brv_quest.title} variant="h6" align="center" highlightColor={RED} />
        <HighlightedTypography
          text={brv_quest.description}
          color="textSecondary"
          align="center"
          highlightColor={RED}
        />
        <View direction="row" alignItems="center" spacing={1}>
          <Typography variant="body2">{translation.t('reward_quest')}</Typography>
          {reward_quantity > 1 ? <Typography variant="h4">{reward_quantity}x</Typography> : null}
          <Image src={rewardPicture(reward_type)} width={150} height={150} resizeMode="contain" />
        </View>
      </View>
    </Dialog>
  );
}
