import { assets } from '@/assets';
import { FailureLine } from '@/components/MD';
import { DeletionDialog } from './DeletionDialog';
import { SettingsRow } from './SettingsRow';
import { useAccountRemoval } from './useAccountRemoval';

export function RemovalRow() {
  const removal = useAccountRemoval();
  return (
    <>
      <SettingsRow title={removal.label} icon={assets.icons.light.bin} onClick={removal.start} />
      <FailureLine>{removal.failure}</FailureLine>
      <DeletionDialog {...removal.question} />
    </>
  );
}
