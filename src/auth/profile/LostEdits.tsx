import { Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';

/** Tells whoever is about to sign out what he loses: nobody else may send it for him. */
export function LostEdits() {
  const areEditsWaiting = useAppSelector(({ appGeneral }) => appGeneral.waitingEdits.length > 0);
  return areEditsWaiting ? (
    <Typography align="center">{translation.t('sign_out_edits_text')}</Typography>
  ) : null;
}
