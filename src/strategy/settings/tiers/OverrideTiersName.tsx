import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { TierNames } from './TierNames';
import { useTierNames } from './useTierNames';

interface OverrideTiersNameProps {
  strategy: Strategy;
  onClose: () => void;
}

export function OverrideTiersName({ strategy, onClose }: OverrideTiersNameProps) {
  const { saveAll, ...tiers } = useTierNames(strategy);

  function close() {
    saveAll();
    onClose();
  }

  return (
    <Dialog
      open
      onClose={close}
      title={translation.t('modify_slot_names_label')}
      noActions
      flexChildren
      paddingContainer={0}
      paperStyle={{ maxHeight: 500 }}
      testID="tier-names"
    >
      <TierNames {...tiers} />
    </Dialog>
  );
}
