/*
 * Draws the box with a person's own invitation link. The id of the link comes from storage after
 * the first render, so the box appears at once and the link follows when the id is there.
 */
import { useEffect, useState } from 'react';
import { ShortLink } from '@/components/layout/ShortLink';
import { Typography, View } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import { crashReporter } from '@/platform/crashReporter';
import { uuid } from '@/platform/uuid';
import { settings } from '@/settings';
import { friendLinkId } from './friendLinkId';
import { Section } from './Section';

interface InviteFriendsProps {
  user_id: string;
  /** Somebody has been suggested above. */
  isAlternative: boolean;
}

/** The link that makes friends of whoever follows it. */
export function InviteFriends({ user_id, isAlternative }: InviteFriendsProps) {
  const id = useFriendLinkId(user_id);
  // Whoever follows the link is told by this parameter whose friend to become; the id of the link
  // itself is separate.
  const url = `${settings.siteUrl}/amicizia?invitation_id=${user_id}`;
  // After a prefix the sentence goes on in lower case; without one it starts with a capital.
  const words = isAlternative
    ? { prefix: `${translation.t('ou_label')} `, recommendedText: 'i' }
    : { prefix: '', recommendedText: 'I' };
  return (
    <Section title={translation.t('invite_friends_title')}>
      <Typography align="center">
        <RichText text={translation.t('invite_message', words)} tags={tags} />
      </Typography>
      <View minHeight={44}>
        {id ? <ShortLink invitation={{ id, data: { url, user_id } }} testID="friend-link" /> : null}
      </View>
    </Section>
  );
}

const tags = { highlight: <Typography variant="h7" color="contrast" /> };

/**
 * Gives undefined until friendLinkId has answered. If storage fails, a new id stands in for it;
 * that one is not stored, so the next mount may show another link.
 */
function useFriendLinkId(user_id: string) {
  const [id, setId] = useState<string>();
  useEffect(() => {
    friendLinkId(user_id).then(setId, (error) => {
      crashReporter.report('The id of a friend link could not be kept', error);
      setId(uuid());
    });
  }, [user_id]);
  return id;
}
