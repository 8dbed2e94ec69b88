import { Typography, type TypographyProps } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { openLink } from '@/links';
import { settings } from '@/settings';

interface TermsProps {
  /** On a page of somebody who has accepted them already. */
  profile?: boolean;
}

/** Without an address, browsers take a link within a text for one that no key opens. Phones pay no heed to it. */
const hrefOf = (url: string): object => ({ href: url });

export function Terms({ profile = false }: TermsProps) {
  const look: TypographyProps = { color: 'textSecondary', fontSize: profile ? 'sm' : 'xs' };
  const link = (label: TextKey, url: string) => (
    <Typography
      {...look}
      {...hrefOf(url)}
      underline
      role="link"
      onPress={(event) => {
        event.preventDefault();
        openLink(url);
      }}
    >
      {translation.t(label)}
    </Typography>
  );
  return (
    <Typography {...look} align="center">
      {!profile && `${translation.t('accept_terms_text')} `}
      {link('privacy_policy_label', settings.privacyPolicyUrl)}
      {` ${translation.t('and_label').trim()} `}
      {link('terms_of_service_label', settings.termsOfServiceUrl)}
      {profile && translation.t('app_name_suffix')}
    </Typography>
  );
}
