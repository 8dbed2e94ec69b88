import { TextLink } from '@/components/layout/TextLink';
import { Accordion, Dialog, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { openLink } from '@/links';
import { settings } from '@/settings';
import { useAppDispatch } from '@/store/hooks';
import { setLoginInBrowser } from '@/store/slices/persisted';

interface HelpModalProps {
  open: boolean;
  onClose: () => void;
}

const items = [
  {
    title: 'help_google_wrong_account_title',
    description: 'help_google_wrong_account_description',
    nomeLink: 'help_google_wrong_account_link_name',
    link: settings.googleAddAccountUrl,
  },
  { title: 'help_cannot_login_title', description: 'help_cannot_login_description' },
  { title: 'help_google_no_action_title', description: 'help_google_no_action_description' },
] as const;

export function HelpModal({ open, onClose }: HelpModalProps) {
  const dispatch = useAppDispatch();

  function follow(link: string) {
    dispatch(setLoginInBrowser(true));
    openLink(link);
    onClose();
  }

  return (
    <Dialog
      open={open}
      onClose={onClose}
      title={translation.t('login_help_label')}
      fullScreen
      hideCloseButton
      testID="login-help"
    >
      <View flex1 scrollable spacing={2}>
        <Typography>{translation.t('access_problems_solutions')}</Typography>
        <Typography>
          {`${translation.t('email_support_contact_text')} `}
          <Typography underline>{settings.supportEmail}</Typography>
        </Typography>
        {items.map((item) => (
          <Accordion key={item.title} summaryText={translation.t(item.title)} backgroundColor="secondary">
            <View spacing={1} px={1} py={1}>
              <Typography>{translation.t(item.description)}</Typography>
              {'link' in item && (
                <TextLink onClick={() => follow(item.link)}>{translation.t(item.nomeLink)}</TextLink>
              )}
            </View>
          </Accordion>
        ))}
      </View>
    </Dialog>
  );
}
