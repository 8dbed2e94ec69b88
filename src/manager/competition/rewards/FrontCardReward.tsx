/*
 * Draws the open side of a reward card: picture, level mark, name and bonus, all within one
 * pressable face. Whether the item has a category decides the background, the line above the name,
 * which level is marked and where the bonus comes from. A badge gets its own component in place of
 * the plain picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';
import type { BRVReward } from '@/api/game/structures';
import { assets } from '@/assets';
import { Image, type PictureSource, PlatformView, Typography, theme, View } from '@/components/MD';
import { getRarity } from '../../core/rules/awayBonus';
import { BRVBadge } from '../../shared/BRVBadge';
import { badgePicture } from '../../shared/gamePictures';
import { getBonusDescription } from '../../shared/structureTexts';
import { across, CardFrame, gold } from './CardFrame';

interface FrontCardRewardProps {
  reward: BRVReward;
  /**
   * Called for a press anywhere on the face; `RewardCards` passes the same step here as to its
   * button.
   */
  onClick: () => void;
}

const { level_0, level_1, level_2, level_3, level_4, level_5 } = assets.icons.colored;
/**
 * The place in the list is the level, so the order matters, and only 0 to 5 have a picture.
 */
const marks: readonly PictureSource[] = [level_0, level_1, level_2, level_3, level_4, level_5];

/**
 * Without a category the bonus is the rarity of the reward's level, with a plus. With one it is
 * the category's value, and only `match_points_home` gets the plus: a value of 3 reads +3 there
 * and 3 for other types. `Number` drops trailing zeros from a textual value, so 2.50 reads 2.5,
 * and a missing value reads 0.
 */
function bonusOf({ level, item }: BRVReward): string {
  if (!item?.category) return `+${getRarity(level)}`;
  const { bonus_type, bonus_value = 0 } = item.category;
  return `${bonus_type === 'match_points_home' ? '+' : ''}${Number(bonus_value)}`;
}

/** What the manager has won. */
export function FrontCardReward({ reward, onClick }: FrontCardRewardProps) {
  const { level, item } = reward;
  // With a category, the mark shows the category's level, or 0 if it has none, and not the level
  // of the reward.
  const category = item?.category;
  const { background_card_blue, card_background } = assets.background;
  return (
    <CardFrame background={category ? card_background : background_card_blue}>
      <Pressable role="button" onPress={onClick} testID="reward-card" style={styles.face}>
        <PlatformView style={styles.picture}>
          {item?.item_type === 'badge' ? (
            <BRVBadge aura size={220} level={level} url={badgePicture(item)} />
          ) : (
            <Image src={item?.url} newLibrary width="100%" height={300} resizeMode="contain" />
          )}
        </PlatformView>
        <PlatformView style={styles.mark}>
          <Image src={marks[category ? (category.level ?? 0) : level]} width={48} height={48} />
        </PlatformView>
        <LinearGradient colors={gold} {...across} style={styles.line} />
        <PlatformView style={styles.words}>
          <PlatformView>
            {category ? (
              <Typography variant="h8" color="textSecondary" noWrap>
                {`${category.name} `}
              </Typography>
            ) : null}
            <Typography variant="h4" noWrap testID="reward-name">
              {item?.name}
            </Typography>
          </PlatformView>
          <View direction="row" alignItems="center" justify="space-between" spacing={1}>
            <View flex1>
              <Typography noWrap>{getBonusDescription(category?.bonus_type)}</Typography>
            </View>
            <PlatformView style={styles.chip}>
              <Typography weight={700}>{bonusOf(reward)}</Typography>
            </PlatformView>
          </View>
        </PlatformView>
      </Pressable>
    </CardFrame>
  );
}

/**
 * The golden line takes 4 px, and the picture and the words share the remaining height two to one.
 * The mark is positioned absolutely and so has no part in that division.
 */
const styles = StyleSheet.create({
  face: { flex: 1 },
  picture: {
    flex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: theme.palette.black.main,
  },
  mark: { position: 'absolute', top: 8, right: 8 },
  line: { height: 4 },
  words: { flex: 1, justifyContent: 'space-between', padding: 12 },
  chip: {
    minWidth: 44,
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: theme.palette.info.main,
  },
});
