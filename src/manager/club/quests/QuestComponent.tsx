/*
 * Draws a quest as a rounded card whose look follows two flags: redeemed wins over completed, and
 * completed over running. The picture fills the left part and fades into the ground colour, while
 * title, reward and button stand on the right. QuestComponent takes out the props it alone needs
 * and hands the rest on as one object to Reward and StateButton. A replaceable quest also gets a
 * strip to press, laid over the card's left edge.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Icon, Image, type PictureSource, PlatformView, rgba, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { HighlightedTypography } from '../../shared/HighlightedTypography';

interface QuestComponentProps {
  questImage: PictureSource;
  /** A text's key. */
  title: string;
  rewardImage: PictureSource;
  rewardQuantity?: number;
  /**
   * Ready-made text such as 3/5, shown while the quest is neither completed nor redeemed.
   */
  progress: string;
  isCompleted: boolean;
  isRedeemed: boolean;
  /**
   * Decides alone whether the replace strip is drawn; the rule behind it is the caller's.
   */
  replaceable: boolean;
  /**
   * The button calls this in each state, so a running or redeemed quest can be opened too.
   */
  onClick: () => void;
  onReplace: () => void;
  /**
   * The replace strip gets the same id with a suffix: quest-12 becomes quest-12-replace.
   */
  testID?: string;
}

/** A quest as a row of the list. */
export function QuestComponent({
  questImage,
  title,
  replaceable,
  onReplace,
  testID,
  ...state
}: QuestComponentProps) {
  const { isCompleted, isRedeemed } = state;
  // The card's ground and the gradient's end must be the same colour. The gradient is opaque from
  // 39% of the width, just before the picture ends at 40%, so no edge shows.
  const ground = isRedeemed ? REDEEMED_GROUND : '#FFFFFF';
  const look = isRedeemed ? styles.redeemed : isCompleted ? styles.completed : styles.running;
  return (
    <PlatformView testID={testID}>
      <PlatformView style={[styles.card, { backgroundColor: ground }, look]}>
        <PlatformView style={[styles.picture, isRedeemed && styles.faded]}>
          <Image src={questImage} newLibrary width="100%" height="100%" />
        </PlatformView>
        <LinearGradient
          colors={[rgba(ground, 0), ground]}
          locations={[0.15, 0.39]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
        <PlatformView style={styles.body}>
          <HighlightedTypography
            text={title}
            variant="h7"
            color={isRedeemed ? rgba('white', 0.5) : 'black'}
            highlightColor={isRedeemed ? rgba(theme.palette.error.main, 0.5) : theme.palette.error.gradient}
          />
          <PlatformView style={styles.row}>
            {isRedeemed ? null : <Reward {...state} />}
            <StateButton {...state} />
          </PlatformView>
        </PlatformView>
      </PlatformView>
      {replaceable ? (
        <Pressable
          onPress={onReplace}
          role="button"
          aria-label="Sostituisci"
          style={styles.replaceStrip}
          testID={testID && `${testID}-replace`}
        >
          <PlatformView style={styles.disc}>
            <Icon name="sync" fontSize={22} color="black" />
          </PlatformView>
        </Pressable>
      ) : null}
    </PlatformView>
  );
}

/**
 * The type of what is left in state. A required prop that QuestComponent takes out must be named
 * here too, or spreading state no longer type-checks.
 */
type StateProps = Omit<QuestComponentProps, 'questImage' | 'title' | 'replaceable' | 'onReplace' | 'testID'>;

/**
 * A quantity of 1, or none, shows the picture alone; 3 puts 3x before it.
 */
function Reward({ rewardImage, rewardQuantity = 0 }: StateProps) {
  return (
    <PlatformView style={styles.reward}>
      {rewardQuantity > 1 ? (
        <Typography variant="h6" color="black">
          {rewardQuantity}x
        </Typography>
      ) : null}
      <Image src={rewardImage} width={30} height={40} resizeMode="contain" />
    </PlatformView>
  );
}

/**
 * Shows the progress text while the quest runs, and a check mark with a label once it is completed
 * or redeemed.
 */
function StateButton({ progress, isCompleted, isRedeemed, onClick }: StateProps) {
  const label = isRedeemed ? 'redeemed_label' : 'redeem_label';
  // A redeemed quest's button has no colour of its own: the dark card shows through, which is why
  // its text is white.
  const look = isRedeemed ? null : isCompleted ? styles.redeem : styles.progress;
  const color = isRedeemed ? 'white' : 'black';
  return (
    <Pressable onPress={onClick} role="button" hitSlop={8} style={[styles.pill, look]}>
      {isCompleted || isRedeemed ? (
        <>
          <Icon name="check" fontSize={18} color={color} />
          <Typography variant="h7" color={color} uppercase={!isRedeemed} noWrap>
            {translation.t(label)}
          </Typography>
        </>
      ) : (
        <Typography variant="h6" color="black">
          {progress}
        </Typography>
      )}
    </Pressable>
  );
}

/** What is to be won. */
export const rewardPicture = (reward_type?: string) =>
  assets.icons.colored[reward_type === 'player_pack' ? 'pack' : 'stadium'];

const REDEEMED_GROUND = '#200F01';
/**
 * In px. Half of it is the corner radius, so a card of just this height has fully round ends; it
 * is a minimum, and a long title makes the card grow.
 */
const HEIGHT = 118;
/**
 * Shared by the running and completed looks, which then differ in their shadow; a redeemed card
 * has no border.
 */
const frame = { borderWidth: 3, borderColor: rgba('white', 0.3) };

/**
 * The replace strip reaches from -25 to 35 px, so its 30 px disc, centred at 5, spans -10 to 20
 * and straddles the card's edge. The list's side padding of 28 in QuestPage leaves room for that.
 */
const styles = StyleSheet.create({
  card: { minHeight: HEIGHT, borderRadius: HEIGHT / 2, overflow: 'hidden', justifyContent: 'center' },
  running: { ...frame, boxShadow: '0px 1px 3px black' },
  completed: { ...frame, boxShadow: `0px 0px 10px ${theme.palette.contrast.main}` },
  redeemed: { boxShadow: 'inset 0px 2px 8px black' },
  picture: { position: 'absolute', left: 0, top: 0, bottom: 0, width: '40%' },
  faded: { opacity: 0.5 },
  body: { width: '60%', alignSelf: 'flex-end', paddingVertical: 12, paddingRight: 20, gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  reward: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 32,
    borderRadius: 16,
  },
  redeem: { paddingHorizontal: 10, backgroundColor: theme.palette.contrast.main },
  progress: { flexGrow: 1, flexBasis: 70, maxWidth: 110, backgroundColor: theme.palette.info.main },
  replaceStrip: {
    position: 'absolute',
    left: -25,
    top: 0,
    bottom: 0,
    width: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0px 1px 3px black',
  },
});
