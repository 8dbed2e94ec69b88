import { NumberSelector, type NumberSelectorProps, Typography, View } from '@/components/MD';

interface NumberEntryProps
  extends Pick<NumberSelectorProps, 'min' | 'max' | 'step' | 'manuallySelectNumber'> {
  title?: string;
  amount: number;
  setAmount: (amount: number) => void;
  /** Starts the test identifiers of the entry and its buttons. */
  testID?: string;
}

/** A whole number with the buttons that step it, beside what it is about. */
export function EntryWithNumberSelector({ title, amount, setAmount, testID, ...range }: NumberEntryProps) {
  return (
    <View direction="row" alignItems="center" justify="space-between" spacing={2} fullWidth>
      {title ? (
        <Typography color="textSecondary" weight={300} style={{ maxWidth: '40%' }}>
          {title}
        </Typography>
      ) : null}
      <NumberSelector
        {...range}
        aria-label={title}
        value={amount}
        onChange={(typed) => setAmount(Math.trunc(typed))}
        fullwidth={!title}
        maxWidth={150}
        addIconTestID={testID && `${testID}-add`}
        removeIconTestID={testID && `${testID}-remove`}
        editTestID={testID && `${testID}-edit`}
      />
    </View>
  );
}
