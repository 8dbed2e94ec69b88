/*
 * Loads the badges on offer and lays them out as tiles under a large picture of the one in use.
 * The page hands the loaded list to `BadgeChoice`, which gets the chosen badge and the way to
 * change it from `useBadgeChoice`. Tiles keep no choice of their own: a press goes up through
 * `onChoose`, and the result comes back down as `isChosen`. The bonus under the large picture and
 * those on the tiles come from the same lookup by level.
 */
import { useWindowDimensions } from 'react-native';
import { useTrackPage } from '@/analytics';
import { useGetBRVInfo, useGetUnlockedBadge } from '@/api/game/hooks';
import type { BadgeOnOffer } from '@/api/game/structures';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { Icon, Image, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { BRVBadge } from '../../shared/BRVBadge';
import { badgePicture } from '../../shared/gamePictures';
import { isPlaceholder, useBadgeChoice } from './useBadgeChoice';

/** Below this many, the page says where to find others. */
const MANY = 5;

/**
 * The index is the badge's level, so level 2 reads '+1'.
 */
const bonuses = ['0', '+0.5', '+1', '+1.5'];
/**
 * A missing level counts as 0, and zero or less gives '0' without a lookup. Levels past the end of
 * the list stop at '+2': level 3 gives '+1.5', while 4 and 9 both give '+2'.
 */
const bonusOf = (level = 0) => (level > 0 ? (bonuses[level] ?? '+2') : '0');

/** The manager chooses his team's badge. */
export function BadgeSelectorPage({ navigation, route }: AppScreenProps<'Seleziona Badge'>) {
  useTrackPage('/brv-badge');
  // Both hooks are called inside the array on every render, which keeps their order fixed. The
  // child takes just the first result, the badges.
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.general_color}
    >
      <Loaded of={[useGetUnlockedBadge(), useGetBRVInfo()]} flex1 delay={100}>
        {(badges) => <BadgeChoice badges={badges} />}
      </Loaded>
    </MainLayout>
  );
}

function BadgeChoice({ badges }: { badges: readonly BadgeOnOffer[] }) {
  const { chosen, choose } = useBadgeChoice(badges);
  // Without a chosen badge, or without an entry for the user, this stays undefined and the bonus
  // reads '0'.
  const level = chosen?.itemUsers?.[0]?.level;
  // Placeholders may share an id or have none, so they are keyed by their place in the list; real
  // badges keep their item id as key.
  return (
    <View scrollable flex1>
      <View alignItems="center" spacing={2} px={2} pt={1.5} pb={4}>
        <View direction="row" alignItems="center" spacing={1}>
          <Image src={assets.icons.light.shield} width={22} height={22} />
          <Typography variant="h4" role="heading">
            Il Tuo Badge
          </Typography>
        </View>
        <View alignItems="center">
          <BRVBadge aura size={230} url={badgePicture(chosen)} level={level} />
          <View backgroundColor={theme.specific.rolesDark.D} borderRadius={3} px={1.5} py={0.5} mt={1}>
            <Typography fontSize={10} testID="badge-bonus">
              {translation.t('bonus_from_creators_title')} {bonusOf(level)}
            </Typography>
          </View>
        </View>
        <View direction="row" wrap justify="center" spacing={1}>
          {badges.map((badge, place) => (
            <BadgeTile
              key={isPlaceholder(badge) ? place : badge.item_id}
              badge={badge}
              name={`Badge ${place + 1}`}
              isChosen={badge.item_id === chosen?.item_id}
              onChoose={() => choose(badge)}
            />
          ))}
        </View>
        {badges.length < MANY ? (
          <View px={2} spacing={1}>
            <Typography align="center" color="textSecondary">
              {translation.t('new_badges_in_rewards_text')}
            </Typography>
            <Typography align="center" color="textSecondary">
              {translation.t('badge_rarity_text')}
            </Typography>
          </View>
        ) : null}
      </View>
    </View>
  );
}

interface BadgeTileProps {
  badge: BadgeOnOffer;
  /** For who cannot see it. */
  name: string;
  isChosen: boolean;
  onChoose: () => void;
}

function BadgeTile({ badge, name, isChosen, onChoose }: BadgeTileProps) {
  const { width } = useWindowDimensions();
  // A third of the window's width less 48, and at most 140: a window of 390 gives 114, and from
  // 468 on the side stays at 140.
  const side = Math.min((width - 48) / 3, 140);
  // The empty object stands in when the user has no entry for this badge; level and unlocked are
  // then both undefined.
  const { level, unlocked } = badge.itemUsers?.[0] ?? {};
  // Either condition is enough: a badge that is not visible in general still opens for a user who
  // has unlocked it.
  const isOpen = badge.visibility === 'visible' || unlocked === true;
  // A placeholder ends here, so it gets neither a press handler nor a radio role.
  if (isPlaceholder(badge)) {
    return (
      <View
        centerCenter
        borderRadius={3}
        backgroundColor={rgba('white', 0.4)}
        style={{ width: side, height: side }}
      >
        <Icon src={assets.icons.dark.help} fontSize={side * 0.7} />
      </View>
    );
  }
  // A closed badge is still drawn, at half opacity and not clickable. Level 0 or none leaves out
  // both the bonus mark and its words in the label.
  return (
    <View
      centerCenter
      clickable={isOpen}
      onClick={onChoose}
      role="radio"
      aria-checked={isChosen}
      aria-disabled={!isOpen}
      aria-label={level ? `${name}, ${translation.t('bonus_from_creators_title')} ${bonusOf(level)}` : name}
      testID={`badge-${badge.item_id}`}
      borderRadius={3}
      border={`1px solid ${isChosen ? theme.palette.contrast.main : 'transparent'}`}
      backgroundColor={isChosen ? '#3F4F32' : rgba('white', 0.1)}
      opacity={isOpen ? 1 : 0.5}
      style={{ width: side, height: side }}
    >
      <BRVBadge aura size={side - 16} url={badgePicture(badge)} level={level} />
      {level ? (
        <View
          backgroundColor={theme.specific.rolesDark.D}
          borderRadius={3}
          px={1}
          alignItems="center"
          style={{ position: 'absolute', right: 0, bottom: 0, minWidth: 40 }}
        >
          <Typography fontSize={12}>{bonusOf(level)}</Typography>
        </View>
      ) : null}
    </View>
  );
}
