import { Button, rgba, View } from '@/components/MD';
import { translation } from '@/i18n';

interface ContinueBarProps {
  label?: string;
  busy?: boolean;
  disabled?: boolean;
  onClick: () => void;
}

/** The way on, under each page of the wizard. */
export function ContinueBar({ label, busy, disabled, onClick }: ContinueBarProps) {
  return (
    <View avoidKeyboard>
      <View p={2} borderTop={`1px solid ${rgba('white', 0.2)}`}>
        <Button
          fullWidth
          size="large"
          color="light"
          loading={busy}
          disabled={disabled}
          onClick={onClick}
          testID="confirm-btn-SL"
        >
          {label ?? translation.t('continue_btn')}
        </Button>
      </View>
    </View>
  );
}
