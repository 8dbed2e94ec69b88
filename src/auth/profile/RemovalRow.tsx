import { assets } from '@/assets';
import { DeletionDialog } from './DeletionDialog';
import { FailureText } from './FailureText';
import { SettingsRow } from './SettingsRow';
import { useAccountRemoval } from './useAccountRemoval';

export function RemovalRow() {
  const removal = useAccountRemoval();
  return (
    <>
      <SettingsRow title={removal.label} icon={assets.icons.light.bin} onClick={removal.start} />
      <FailureText>{removal.failure}</FailureText>
      <DeletionDialog {...removal.question} />
    </>
  );
}
