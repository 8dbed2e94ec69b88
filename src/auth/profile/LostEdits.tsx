import { useEffect } from 'react';
import { Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setWarnedOfLoss } from '@/store/slices/appGeneral';
import { isLossTold } from '../signOut';

/** Tells whoever is about to sign out what he loses: nobody else may send it for him. */
export function LostEdits() {
  const dispatch = useAppDispatch();
  // The next time that he asks, all may be saved.
  useEffect(() => () => void dispatch(setWarnedOfLoss(false)), [dispatch]);
  return useAppSelector(isLossTold) ? (
    <Typography align="center">{translation.t('sign_out_edits_text')}</Typography>
  ) : null;
}
