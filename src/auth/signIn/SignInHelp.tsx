import { useState } from 'react';
import { TextLink } from '@/components/layout/TextLink';
import { translation } from '@/i18n';
import { HelpModal } from './HelpModal';

/** The link to the answers to common sign-in problems. */
export function SignInHelp({ fontSize }: { fontSize: number }) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <TextLink fontSize={fontSize} onClick={() => setOpen(true)}>
        {translation.t('login_help_text')}
      </TextLink>
      <HelpModal open={open} onClose={() => setOpen(false)} />
    </>
  );
}
