/*
 * Draws a card with a face above a strip for the name, or the same card in dark colours when no
 * player is given. The player's role sets the colour behind the face, and onClick turns the card
 * into a button. A trainingValue other than 0 puts a badge on the corner, good or bad by its sign.
 * The card keeps no state: what it shows follows from its props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { darken, Icon, PlatformView, PlayerImage, rgba, Typography, theme } from '@/components/MD';
import { capitalizeFirstLetter } from '@/i18n/capitalizeFirstLetter';
import { playerPicture } from '@/players/pictures';
import type { PlayerWithStats } from '@/store/records/players';

interface TrainingPlayerProps {
  /**
   * Left out for an empty place: the gradient then turns to half-transparent black, and the name
   * strip stays without text.
   */
  player?: Pick<PlayerWithStats, 'player_id' | 'name' | 'role'>;
  /** Above 0 for a bonus, below it for a malus. */
  trainingValue?: number;
  /** In px, as are the other sizes. */
  minWidth?: number;
  /** Of the part with the face. */
  minHeight?: number;
  /**
   * Unless given, 20 less than minHeight: the default of 97 makes a face of 77, and a minHeight of
   * 50 one of 30.
   */
  imageSize?: number;
  fontSize?: number;
  /** Offers to add somebody where nobody is. */
  add?: boolean;
  /**
   * Without it the card is disabled and has no button role, so a card that is only shown does not
   * answer to presses.
   */
  onClick?: () => void;
}

/** A player who trains, or his empty place. */
export function TrainingPlayer({
  player,
  trainingValue,
  minWidth = 107,
  minHeight = 97,
  imageSize = minHeight - 20,
  fontSize = 14,
  add = false,
  onClick,
}: TrainingPlayerProps) {
  // Undefined without a player, which is what selects the empty colours in the gradient.
  const color = player && theme.specific.rolesDark[player.role];
  const empty = rgba('black', 0.5);
  return (
    <Pressable
      onPress={onClick}
      disabled={!onClick}
      role={onClick && 'button'}
      style={[styles.card, { width: minWidth }]}
    >
      <LinearGradient
        colors={color ? [darken(color, 0.3), color] : [empty, empty]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.picture, { height: minHeight }]}
      >
        <PlayerImage src={playerPicture(player?.player_id)} size={imageSize} backgroundColor="" />
        {add && !player ? (
          <PlatformView style={[StyleSheet.absoluteFill, styles.centred]}>
            <Icon name="add" fontSize={24} color="white" />
          </PlatformView>
        ) : null}
      </LinearGradient>
      <PlatformView style={styles.name}>
        <Typography color="#333" weight={700} fontSize={fontSize} noWrap align="center">
          {capitalizeFirstLetter((player?.name ?? '').toLowerCase())}
        </Typography>
      </PlatformView>
      {trainingValue ? (
        <PlatformView style={styles.badge}>
          <Icon
            src={assets.icons.colored[trainingValue > 0 ? 'training_good' : 'training_bad']}
            fontSize={25}
          />
        </PlatformView>
      ) : null}
    </Pressable>
  );
}

/**
 * Shared by the card, the top of the picture and the bottom of the name, so that the two parts
 * together fill the card's rounded outline.
 */
const corner = 12;

/**
 * The badge is positioned absolutely, so the card keeps its size whether or not one is shown.
 */
const styles = StyleSheet.create({
  card: { borderRadius: corner },
  centred: { alignItems: 'center', justifyContent: 'center' },
  picture: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
  },
  name: {
    height: 19,
    justifyContent: 'center',
    paddingHorizontal: 4,
    backgroundColor: 'white',
    borderBottomLeftRadius: corner,
    borderBottomRightRadius: corner,
  },
  badge: { position: 'absolute', top: -8, left: -8 },
});
