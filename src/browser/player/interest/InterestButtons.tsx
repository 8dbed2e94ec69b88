/*
 * Shows two switches side by side, one to follow a player and one to mark him as a target. Their
 * state and what a press does come from usePlayerInterest; the buttons keep none of their own.
 */
import { assets } from '@/assets';
import { Button, type PictureSource, theme, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import type { PlayerStrategy } from '@/store/records/strategies';
import { usePlayerInterest } from './usePlayerInterest';

interface InterestButtonsProps {
  player_id: string;
  /**
   * Without it, the target switch goes by the person's saved interest alone.
   */
  entry?: PlayerStrategy;
}

const { light } = assets.icons;

export function InterestButtons({ player_id, entry }: InterestButtonsProps) {
  const { isFollowed, isTarget, toggleFollow, toggleTarget } = usePlayerInterest(player_id, entry);
  return (
    <View direction="row" spacing={1} px={2} py={1.5}>
      <InterestButton
        isOn={isFollowed}
        on="stop_following_btn"
        off="follow_player_btn"
        picture={light.binoculars}
        onClick={toggleFollow}
        testID="player-follow"
      />
      <InterestButton
        isOn={isTarget}
        on="remove_goal_label"
        off="objective_label"
        picture={light.star}
        onClick={toggleTarget}
        testID="player-target"
      />
    </View>
  );
}

interface InterestButtonProps {
  isOn: boolean;
  /**
   * Shown while the switch is on, so it names the undoing; the text for off names what a press
   * would set.
   */
  on: TextKey;
  off: TextKey;
  picture: PictureSource;
  onClick: () => void;
  testID: string;
}

function InterestButton({ isOn, on, off, picture, onClick, testID }: InterestButtonProps) {
  // Colour, icon type and icon change together: the cross is an icon by name, the picture an
  // image, and each needs its own type.
  const look = isOn
    ? ({ color: 'error', iconType: 'icon', startIcon: 'close' } as const)
    : ({ color: theme.specific.roles.P, iconType: 'image', startIcon: picture } as const);
  return (
    <Button {...look} flex1 height={44} uppercase={false} onClick={onClick} testID={testID}>
      {translation.t(isOn ? on : off)}
    </Button>
  );
}
