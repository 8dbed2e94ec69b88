import { Typography, View } from '@/components/MD';

interface NumberIndexViewProps {
  value: string | number;
  label: string;
  /** Of the value, in px. */
  fontSize?: number;
  color?: string;
  /** Follows the value. */
  append?: string;
  /** Of the label. */
  maxLines?: number;
  /** Shares its row's width instead of having one of its own. */
  flex1?: boolean;
  /** In px. */
  width?: number;
  testID?: string;
}

/** A figure over what it means. */
export function NumberIndexView({
  value,
  label,
  fontSize = 20,
  color = 'textPrimary',
  append,
  maxLines = 1,
  flex1 = false,
  width = 69,
  testID,
}: NumberIndexViewProps) {
  return (
    <View
      testID={testID}
      alignItems="center"
      flex1={flex1}
      style={{ height: 53, width: flex1 ? undefined : width }}
    >
      <View direction="row" centerCenter style={{ minWidth: 51, height: 22 }}>
        <Typography variant="h5" weight={900} fontSize={fontSize} color={color}>
          {value}
        </Typography>
        {append ? (
          <Typography variant="h5" weight={900} fontSize={20}>
            {append}
          </Typography>
        ) : null}
      </View>
      <Typography fontSize={11} weight={600} color="textSecondary" align="center" maxLines={maxLines}>
        {label}
      </Typography>
    </View>
  );
}
