/*
 * Draws one friend as a row: a pressable part that opens his club, then whatever the caller puts
 * beside it. EntryButton gives the buttons of such rows a common size and shape.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type GlyphName, Icon, IconButton, type IconButtonProps, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { BRVBadge } from '../../shared/BRVBadge';
import { badgePicture } from '../../shared/gamePictures';
import type { Friend } from './friendships';
import { LetterDisc } from './LetterDisc';

const BADGE = 32;

interface FriendEntryProps {
  friend: Friend;
  /** What can be done with him. */
  children?: ReactNode;
}

/** Leads to the friend's club. */
export function FriendEntry({ friend, children }: FriendEntryProps) {
  const navigation = useNavigation();
  // The handle travels as the email param, and BRVUserPage prints it under the name; without a
  // handle that line is left out in both places.
  const { user_id, handle, badge } = friend;
  // An empty name falls back too, since || treats it as missing. The disc gets friend.name as it
  // is and not the replacement.
  const name = friend.name || translation.t('no_friend_name');
  // The children stand beside the pressable part and not inside it, so that pressing one of them
  // does not open the club as well.
  return (
    <View direction="row" alignItems="center" spacing={1.5} minHeight={48}>
      <View
        clickable
        onClick={() => navigation.navigate('BRVUser', { user_id, email: handle })}
        role="button"
        aria-label={name}
        testID={`friend-${name}`}
        direction="row"
        alignItems="center"
        spacing={1.5}
        flex={1}
        minHeight={44}
      >
        {badge ? (
          <BRVBadge size={BADGE} url={badgePicture(badge)} level={badge.level} />
        ) : (
          <LetterDisc name={friend.name} size={BADGE} />
        )}
        <View flex={1}>
          <Typography noWrap>{name}</Typography>
          {handle ? (
            <Typography fontSize={12} color="textSecondary" noWrap>
              {handle}
            </Typography>
          ) : null}
        </View>
      </View>
      {children}
    </View>
  );
}

interface EntryButtonProps extends Pick<IconButtonProps, 'backgroundColor' | 'disabled' | 'testID'> {
  icon: GlyphName;
  label: string;
  onClick: () => void;
}

/**
 * The icon has no text, so the label is what a screen reader reads out. The spread comes first,
 * which leaves the size of 35 and the label fixed here.
 */
export function EntryButton({ icon, label, ...button }: EntryButtonProps) {
  return (
    <IconButton {...button} aria-label={label} borderRadius={2} style={{ width: 35, height: 35 }}>
      <Icon name={icon} fontSize={20} />
    </IconButton>
  );
}
