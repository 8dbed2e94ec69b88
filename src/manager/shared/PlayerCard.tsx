/*
 * Draws a card in layers: rim, body, then either the logo of the back or a picture with a foot
 * over it. `PlayerCard` settles the outer box and the height in a stack and hands the other props
 * to `CardFace`, which looks up the player and picks the layers. `Foot` adds the name band, with
 * role, price and club on its upper edge. The picture and the foot take their measures from
 * `cardMeasures` and so follow the card's width. Shared values are read in small wrappers, mounted
 * only when there is something to animate.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { assets } from '@/assets';
import {
  Coin,
  compare,
  Image,
  PlatformView,
  PlayerImage,
  RoleIcon,
  TeamWithColor,
  theme,
} from '@/components/MD';
import { playerPicture } from '@/players/pictures';
import type { PlayerWithStats } from '@/store/records/players';
import { mapTeams } from '@/store/records/teams';
import { CardFillShape } from './card/CardFillShape';
import { CardNameBand } from './card/CardNameBand';
import { CardOutlineFrame } from './card/CardOutlineFrame';
import { CardPriceBanner } from './card/CardPriceBanner';
import { cardMeasures } from './card/cardMeasures';

/**
 * The card reads no more than these three fields, so a map of smaller records will do as well.
 */
type CardRecord = Pick<PlayerWithStats, 'name' | 'role' | 'team_name_short'>;

interface PlayerCardProps {
  /**
   * Without it there is neither name nor picture; a price or a title still shows.
   */
  item?: { player_id: string };
  /** By `player_id`. */
  playerMap?: Readonly<Record<string, CardRecord | undefined>>;
  /**
   * 0 is shown like any other price; only `undefined` leaves the ribbon out.
   */
  price?: number;
  /** The back of a card. */
  empty?: boolean;
  /** Shows the player's picture. */
  onTop?: boolean;
  /** Shows it as far as `opacity` lets it. */
  onSecond?: boolean;
  /**
   * Has no effect without `onSecond`: a card with `onTop` alone shows its picture at full
   * strength.
   */
  opacity?: SharedValue<number>;
  /** Of the whole card. */
  completeOpacity?: number;
  /** Fills its parent. */
  absolute?: boolean;
  /**
   * One of the two is enough to make the card move; the other axis then rests at 0.
   */
  translateX?: SharedValue<number>;
  translateY?: SharedValue<number>;
  /** In a stack, from the bottom. */
  index?: number;
  /** In place of the player's name. */
  title?: string;
  /** In px. */
  width?: number;
}

/** How far the cards of a stack stand above each other, in px. */
const stackStep = 10;

/** A player as a card to collect. */
export const PlayerCard = memo(function PlayerCard({
  translateX,
  translateY,
  index = 0,
  completeOpacity,
  absolute = false,
  ...card
}: PlayerCardProps) {
  // The default is applied here because the box below needs the width as well as the face. With
  // `absolute` the parent sizes the box, yet the face inside is still drawn at `width`.
  const { width = 230 } = card;
  const box = [
    absolute ? StyleSheet.absoluteFill : { width, height: cardMeasures(width).height },
    { opacity: completeOpacity },
  ];
  const face = <CardFace {...card} width={width} />;
  // This asks whether a shared value was given, not what it holds, so one that stands at 0 still
  // counts. A card that changes between the two branches mounts its face anew, as the wrapper is
  // another component.
  if (translateX || translateY) {
    return (
      <Moving x={translateX} y={translateY} rise={stackStep * index} style={box}>
        {face}
      </Moving>
    );
  }
  // A still card rises by the same step as a moving one: index 2 gives a `translateY` of -20,
  // index 0 no transform at all.
  return (
    <PlatformView
      style={[styles.centred, box, index > 0 && { transform: [{ translateY: -stackStep * index }] }]}
    >
      {face}
    </PlatformView>
  );
}, compare);

interface MovingProps {
  x?: SharedValue<number>;
  y?: SharedValue<number>;
  /**
   * Px upwards, taken off `y`: with `y` at 30 and a rise of 20 the card stands at 10.
   */
  rise: number;
  style: object;
  children: ReactNode;
}

function Moving({ x, y, rise, style, children }: MovingProps) {
  // Reanimated runs this on the UI thread and again whenever a value it reads changes, so the card
  // moves without a React render. The hook lives in this component because `PlayerCard` could not
  // call it in one branch only.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: x?.value ?? 0 }, { translateY: (y?.value ?? 0) - rise }],
  }));
  return <Animated.View style={[styles.centred, style, moved]}>{children}</Animated.View>;
}

/**
 * Leaves out what the outer box has used up, and requires `width`, whose default has been filled
 * in by then.
 */
type CardFaceProps = Omit<
  PlayerCardProps,
  'translateX' | 'translateY' | 'index' | 'completeOpacity' | 'absolute'
> & {
  width: number;
};

function CardFace({
  item,
  playerMap,
  price,
  empty = false,
  onTop = false,
  onSecond = false,
  opacity,
  title,
  width,
}: CardFaceProps) {
  const { height } = cardMeasures(width);
  // An unknown id gives no player, but the picture needs only the id and can still appear.
  const player = item && playerMap?.[item.player_id];
  const picture = item && (onTop || onSecond) ? <Picture player_id={item.player_id} width={width} /> : null;
  // Rim and body each keep the proportions of their own drawing. At a width of 230 the box is 315
  // high, the rim about 319.7 and the body 225 by 314, so both are centred rather than stretched
  // to the box.
  return (
    <PlatformView style={[styles.centred, { width, height }]}>
      <PlatformView style={[StyleSheet.absoluteFill, styles.centred]}>
        <CardOutlineFrame width={width} height={(width * 328) / 236} />
      </PlatformView>
      <PlatformView style={[StyleSheet.absoluteFill, styles.centred]}>
        <CardFillShape width={width - 5} height={((width - 5) * 314) / 225} />
      </PlatformView>
      {empty ? (
        <Image src={assets.logo.light.logo_icon} width={100} height={100} resizeMode="contain" />
      ) : (
        <>
          {picture && onSecond && opacity ? <Fading opacity={opacity}>{picture}</Fading> : picture}
          <Foot player={player} price={price} title={title} width={width} />
        </>
      )}
    </PlatformView>
  );
}

/**
 * Fills the face, so that the picture, itself placed from the bottom, lands where it would without
 * this wrapper.
 */
function Fading({ opacity, children }: { opacity: SharedValue<number>; children: ReactNode }) {
  const faded = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={[StyleSheet.absoluteFill, faded]}>{children}</Animated.View>;
}

/**
 * At full scale it starts 70 px above the bottom while the foot is 82 px high, so its lowest 12 px
 * lie behind the foot, which is drawn later.
 */
function Picture({ player_id, width }: { player_id: string; width: number }) {
  const { scale } = cardMeasures(width);
  return (
    <PlatformView style={[styles.picture, { bottom: 70 * scale }]}>
      <PlayerImage src={playerPicture(player_id)} size={225 * scale} backgroundColor="" />
    </PlatformView>
  );
}

interface FootProps {
  player?: CardRecord;
  price?: number;
  title?: string;
  width: number;
}

/** The band with the name, and what stands on its edge. */
function Foot({ player, price, title, width }: FootProps) {
  // `scale` follows the width and `legible` shrinks less: a card of 115 has 0.5 and 0.6. The name,
  // the price and the icons use the second. For a price of 100 the slot is 80 wide and the ribbon
  // 110, so the ribbon starts at -15 and sticks out 15 px on either side without pushing the
  // badges apart.
  const { scale, legible, priceWidth, ribbonWidth } = cardMeasures(width, price);
  const { roles, rolesDark } = theme.specific;
  // A title moves the text and the badges to the left, 14 px in at full scale; a player's name
  // stays in the middle.
  const align = title ? 'flex-start' : 'center';
  const text = {
    fontFamily: 'Teko-SemiBold',
    color: '#FFFFFF',
    textShadowColor: 'rgba(0, 0, 0, 0.8)',
    textShadowOffset: { width: 0, height: scale },
    textShadowRadius: 4 * scale,
  };
  const shadow = { boxShadow: `0px ${2 * scale}px ${5 * scale}px rgba(0, 0, 0, 0.5)` };
  const bandHeight = 82 * scale;
  const inset = title ? 14 * scale : 0;
  // Without a short name, or with one that `mapTeams` does not list, the crest is left out.
  const club = player?.team_name_short && mapTeams[player.team_name_short];
  return (
    <PlatformView style={[styles.foot, { height: bandHeight, alignItems: align }]}>
      <PlatformView
        style={[
          styles.edge,
          { height: 36 * scale, marginHorizontal: 7 * scale },
          { boxShadow: `0px 0px ${5 * scale}px rgba(0, 0, 0, 0.8)` },
        ]}
      />
      <PlatformView style={styles.layer}>
        <CardNameBand color={player && roles[player.role]} width={width} height={bandHeight} />
      </PlatformView>
      <PlatformView
        style={[
          styles.name,
          { width: 190 * scale, height: bandHeight, top: 2 * scale, left: inset, alignItems: align },
        ]}
      >
        <Text
          numberOfLines={1}
          allowFontScaling={false}
          style={[text, { fontSize: title ? 22 : 25 * legible }]}
        >
          {title ?? player?.name}
        </Text>
      </PlatformView>
      <PlatformView
        style={[styles.badges, { top: -23 * legible, left: inset, gap: 3 * scale, justifyContent: align }]}
      >
        {player ? (
          <PlatformView style={[styles.round, shadow]}>
            <RoleIcon position={player.role} size={35 * legible} fontSize={18 * legible} />
          </PlatformView>
        ) : null}
        {price === undefined ? null : (
          <PlatformView style={[styles.centred, { width: priceWidth, height: 42 * scale }]}>
            <PlatformView style={[styles.layer, { left: (priceWidth - ribbonWidth) / 2 }]}>
              <CardPriceBanner
                color={player && rolesDark[player.role]}
                width={ribbonWidth}
                height={42 * scale}
              />
            </PlatformView>
            <PlatformView style={[styles.price, { gap: 0.5 * scale }]}>
              <Coin size={25 * legible} />
              <Text allowFontScaling={false} style={[text, { fontSize: 30 * legible }]}>
                {price}
              </Text>
            </PlatformView>
          </PlatformView>
        )}
        {club ? (
          <TeamWithColor team={club} logo="official" noText noBackground logoSize={35 * legible} />
        ) : null}
      </PlatformView>
    </PlatformView>
  );
}

/**
 * `round` needs its `zIndex`: the ribbon comes after the role icon and reaches out of its slot, so
 * it would otherwise cover the icon's edge.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute' },
  picture: { position: 'absolute', alignSelf: 'center' },
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  edge: { position: 'absolute', left: 0, right: 0 },
  name: { justifyContent: 'center' },
  badges: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', alignItems: 'center' },
  round: { borderRadius: 100, zIndex: 1 },
  price: { flexDirection: 'row', alignItems: 'center' },
});
