/*
 * Builds a card from three strips: picture, name, and either match day figures or role and price.
 * `managerMode` chooses the last strip and also sets heights and colours in the other two.
 * `FilledCard` passes its props on unchanged, so `PictureArea` and `NameStrip` apply their own
 * defaults.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import {
  darken,
  Icon,
  Image,
  PlatformView,
  PlayerImage,
  type PriceViewProps,
  rgba,
  Typography,
  type TypographyProps,
  theme,
} from '@/components/MD';
import { translation } from '@/i18n';
import { playerPicture } from '@/players/pictures';
import type { ClassicRole } from '@/store/records/players';
import { type CardPlayer, isStructure } from './CardPlayer';
import { type CardMode, CREATION_MODE, LINEUP_MODE } from './cardModes';
import { cardShadow } from './cardShadow';
import type { BoundsByRole, FigureSet } from './figures';
import { MatchDayStrip } from './MatchDayStrip';
import { cardName, fittingFontSize, NAME_MARGIN } from './names';
import { PriceStrip } from './PriceStrip';

/** All sizes are in px. */
export interface FilledCardProps {
  player: CardPlayer;
  /** Colours the card, and says between whose bounds the averages stand. */
  role?: ClassicRole;
  /**
   * Any value but the line-up mode, or none, gives a card with a price.
   */
  managerMode?: CardMode;
  /** What a card of the match day tells. */
  selectedFilter?: FigureSet;
  minMax?: BoundsByRole;
  /**
   * Also limits the width into which the name is fitted.
   */
  cardWidth?: number;
  /** Of the picture's area. */
  cardHeight?: number;
  /**
   * Used for a name that fits; a longer one is written smaller.
   */
  fontSize?: number;
  textVariant?: TypographyProps['variant'];
  /** Of a face. */
  playerImageSize?: number;
  /** Of a structure's picture. */
  playerImageHeight?: number;
  playerImageWidth?: number;
  /**
   * Has no effect on a card of the match day.
   */
  priceColor?: PriceViewProps['color'];
}

/**
 * Shared by `FilledCard` and `NameStrip`, because the latter receives the props without the
 * former's default. With two different values the name would be fitted to a width the card does
 * not have.
 */
const USUAL_WIDTH = 87;

export function FilledCard(card: FilledCardProps) {
  const { player, role, managerMode, cardWidth = USUAL_WIDTH } = card;
  // Outside the line-up, creation shows `fvm` and all else `actual_fvm`. The label is the player's
  // own role while the colour follows the `role` prop, so the two can differ.
  const isLineup = managerMode === LINEUP_MODE;
  return (
    <PlatformView style={[styles.card, { width: cardWidth }]}>
      <PictureArea {...card} />
      <NameStrip {...card} />
      {isLineup ? (
        <MatchDayStrip player={player} role={role} figures={card.selectedFilter} minMax={card.minMax} />
      ) : (
        <PriceStrip
          role={role}
          label={player.role}
          price={managerMode === CREATION_MODE ? player.fvm : player.actual_fvm}
          color={card.priceColor}
        />
      )}
    </PlatformView>
  );
}

function PictureArea({ player, role, managerMode, ...card }: FilledCardProps) {
  const isLineup = managerMode === LINEUP_MODE;
  // The match day has taller strips below, so the picture gives way: 55 + 25 + 25 makes 105 px,
  // against 62 + 19 + 18, which makes 99.
  const { cardHeight = isLineup ? 55 : 62, playerImageSize = isLineup ? 50 : 57 } = card;
  const { playerImageHeight = 75, playerImageWidth = 95 } = card;
  // Undefined without a role, and the background picture then replaces the gradient.
  const color = role && theme.specific.rolesDark[role];
  // Later children lie on top, hence background, then picture, then marks. A training of 0 or none
  // gets no badge, 0.5 a bonus, -0.5 a malus. The conditions end in `null` because a bare 0 would
  // be rendered as text outside a text element, which React Native rejects.
  return (
    <PlatformView style={[styles.picture, { height: cardHeight }]}>
      {color ? (
        <LinearGradient
          colors={[darken(color, 0.3), color]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[StyleSheet.absoluteFill, topCorners]}
        />
      ) : (
        <PlatformView style={[StyleSheet.absoluteFill, styles.background]}>
          <Image src={assets.background.card_background} width="100%" height="100%" />
        </PlatformView>
      )}
      {isStructure(player) ? (
        <PlatformView style={[StyleSheet.absoluteFill, styles.structure]}>
          <Image src={player.image} width={playerImageWidth} height={playerImageHeight} />
        </PlatformView>
      ) : (
        <PlayerImage
          src={player.player_id && playerPicture(player.player_id)}
          size={playerImageSize}
          backgroundColor=""
          bottom={-5}
        />
      )}
      {isLineup && player.next_match_postponed ? <PostponedMark /> : null}
      {isLineup && player.trainedValue ? <TrainingBadge isBonus={player.trainedValue > 0} /> : null}
    </PlatformView>
  );
}

/** Over the player's chest: his face stays free. */
function PostponedMark() {
  return (
    <PlatformView style={styles.postponed}>
      <Typography align="center" fontSize={10} weight={700} color={theme.palette.text.dark.primary}>
        {translation.t('postponed_mark')}
      </Typography>
    </PlatformView>
  );
}

/**
 * The icon has no text, so the label tells a screen reader what it means.
 */
function TrainingBadge({ isBonus }: { isBonus: boolean }) {
  return (
    <PlatformView
      accessible
      role="img"
      aria-label={translation.t(isBonus ? 'bonus_if_voted' : 'malus_if_voted')}
      style={styles.training}
    >
      <Icon src={assets.icons.colored[isBonus ? 'bonus' : 'malus']} fontSize={25} />
    </PlatformView>
  );
}

function NameStrip({
  player,
  role,
  managerMode,
  cardWidth = USUAL_WIDTH,
  fontSize = 12,
  textVariant,
}: FilledCardProps) {
  // The same string is measured and written; measuring `player.name` instead would miss what
  // `cardName` changes.
  const name = cardName(player);
  // Sets the ground that the text colour below relies on: white text on the role's dark colour in
  // the line-up, dark text on white elsewhere.
  const look =
    managerMode === LINEUP_MODE
      ? {
          height: 25,
          backgroundColor: role ? theme.specific.rolesDark[role] : theme.palette.background.secondary,
        }
      : { height: 19, backgroundColor: 'white' };
  return (
    <PlatformView style={[styles.name, look]}>
      <Typography
        noWrap
        align="center"
        variant={textVariant}
        weight={700}
        fontSize={fittingFontSize(name, cardWidth - 2 * NAME_MARGIN, fontSize)}
        color={managerMode === LINEUP_MODE ? 'white' : '#333'}
      >
        {name}
      </Typography>
    </PlatformView>
  );
}

const lightLine = rgba('white', 0.4);
/**
 * Repeated on each layer that fills the picture area. The area itself does not clip, since the
 * training badge reaches beyond its edge, so a layer with square corners would stick out.
 */
const topCorners = { borderTopLeftRadius: 12, borderTopRightRadius: 12 };

/**
 * In `name`, the padding of `NAME_MARGIN - 1` and the border of 1 add up to `NAME_MARGIN` on each
 * side, which is what `NameStrip` subtracts twice from the card's width. Changing one means
 * changing the other.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, boxShadow: cardShadow },
  background: { ...topCorners, overflow: 'hidden' },
  picture: {
    ...topCorners,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: lightLine,
  },
  structure: { ...topCorners, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  postponed: {
    position: 'absolute',
    bottom: 2,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: theme.palette.warning.focus,
  },
  training: { position: 'absolute', top: -2, right: -4 },
  name: {
    justifyContent: 'center',
    paddingHorizontal: NAME_MARGIN - 1,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: lightLine,
  },
});
