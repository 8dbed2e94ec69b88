import { ShortLink } from '@/components/layout/ShortLink';
import { settings } from '@/settings';

interface InvitationLinkProps {
  invite_code: string;
  league_id: string;
}

/** The short link that leads others to a public league. */
export function InvitationLink({ invite_code, league_id }: InvitationLinkProps) {
  const url = `${settings.siteUrl}/join-league?invitation_id=${invite_code}`;
  return <ShortLink invitation={{ id: invite_code, data: { url, league_id } }} testID="league-link" />;
}
