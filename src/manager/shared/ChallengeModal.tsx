/*
 * Presents a special event as a full-screen dialog: its title, the creator to play against, the
 * rewards and a picture of the stadium at stake. The event supplies all of the content, and the
 * extra prize appears only if it has a picture. The dialog keeps no state of its own. Accepting
 * hands the event to the owner and closes the dialog once that has succeeded.
 */
import type { ReactNode } from 'react';
import { assets } from '@/assets';
import {
  Dialog,
  Image,
  type PictureSource,
  PlatformView,
  SummaryViewHeader,
  Typography,
  theme,
  View,
} from '@/components/MD';
import { RichText, translation } from '@/i18n';
import type { BRVEvent } from '@/store/records/game';
import { CreatorBadge } from './CreatorBadge';
import { medalPicture } from './gamePictures';
import { useIsNarrow } from './useIsNarrow';

interface ChallengeModalProps {
  event: BRVEvent;
  /** The dialog is busy until it has ended, says why if it fails, and closes otherwise. */
  onAccept: (event: BRVEvent) => Promise<void>;
  onClose: () => void;
}

/** What there is to win against the special event's creator, and the way to challenge him. */
export function ChallengeModal({ event, onAccept, onClose }: ChallengeModalProps) {
  const { expert, brvInfo, prize_url, prize_text, prize_text_secondary } = event;
  // The stadium's name is used twice, under the creator's name and in the first reward; `url` is
  // the large picture at the end.
  const { name: stadiumName = '', url } = brvInfo.userItem;
  const expertName = expert.name;
  // One element without text serves as the `bold` tag of both reward texts.
  const bold = <Typography weight={700} />;
  const { dark } = assets.icons;
  // On narrow screens the medal shrinks from 130 to 96 and the versus sign from 60 to 48 px wide,
  // which leaves 46 px more for the creator's name.
  const isNarrow = useIsNarrow();
  // `open` is fixed, so the dialog stays for as long as it is rendered. The owner has to stop
  // rendering it when `onClose` is called.
  return (
    <Dialog
      open
      fullScreen
      backgroundImage={assets.background.card_background}
      onClose={onClose}
      actionButtonText={translation.t('challenge_now_label')}
      actionButtonColor="contrast"
      actionClick={async () => {
        // The wait matters: without it the dialog would close at once, and a failure would come
        // too late to be shown. A rejection leaves this function before `onClose` and passes to
        // `Dialog`.
        await onAccept(event);
        onClose();
      }}
      hideCloseButton
      testID="challenge"
    >
      <View spacing={3} fullWidth>
        <View>
          <SummaryViewHeader
            size="large"
            icon={assets.icons.light.calendar}
            iconType="image"
            title={`${translation.t('special_event_title')}:`}
          />
          <Typography variant="h5">{event.title}</Typography>
        </View>
        <View direction="row" alignItems="center" justify="space-between" spacing={1}>
          <CreatorBadge
            height={isNarrow ? 96 : 130}
            shadow={false}
            absolute={false}
            src={medalPicture(event.creator_id)}
          />
          <Image
            src={assets.icons.colored.versus}
            width={isNarrow ? 48 : 60}
            height={60}
            resizeMode="contain"
          />
          <View flex1 alignItems="flex-end">
            <Typography variant="h4" align="right" maxLines={2}>
              {expertName}
            </Typography>
            <Typography fontSize={14} color="textSecondary" align="right">
              @ {stadiumName}
            </Typography>
          </View>
        </View>
        <View spacing={2}>
          <Reward icon={dark.stadium} ground="white" note={translation.t('stadium_requirement')}>
            <RichText text={translation.t('challenge_reward', { stadiumName })} tags={{ bold }} />
          </Reward>
          <Reward icon={dark.shield} ground={theme.palette.warning.main}>
            <RichText text={translation.t('winner_medal', { expertName })} tags={{ bold }} />
          </Reward>
          {prize_url ? (
            <View direction="row" alignItems="center" spacing={1.5}>
              <Image src={prize_url} newLibrary width={60} height={60} resizeMode="contain" />
              <View flex1>
                <Typography color="textSecondary">{prize_text}</Typography>
                <Typography weight={600} color={theme.palette.warning.focus}>
                  {prize_text_secondary}
                </Typography>
              </View>
            </View>
          ) : null}
        </View>
        <Image src={url} newLibrary width="100%" height={250} resizeMode="contain" />
      </View>
    </Dialog>
  );
}

/**
 * `icon` and `ground` belong together, as the icon is drawn straight onto that colour: the callers
 * pair dark icons with a white and a warning-coloured ground.
 */
interface RewardProps {
  icon: PictureSource;
  ground: string;
  children: ReactNode;
  note?: string;
}

/**
 * Lays out one reward as an icon in a circle with its text beside it. The children are placed
 * inside a `Typography`, so they should be text or elements that may stand within text.
 */
function Reward({ icon, ground, children, note }: RewardProps) {
  // The radius of 17 is half of the 34 px side, which makes the box a circle; change them
  // together.
  return (
    <View direction="row" alignItems="center" spacing={1.5}>
      <PlatformView
        style={{
          width: 34,
          height: 34,
          borderRadius: 17,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: ground,
        }}
      >
        <Image src={icon} width={20} height={20} resizeMode="contain" />
      </PlatformView>
      <View flex1>
        <Typography color="textSecondary">{children}</Typography>
        {note ? (
          <Typography fontSize={12} color="textSecondary">
            {note}
          </Typography>
        ) : null}
      </View>
    </View>
  );
}
