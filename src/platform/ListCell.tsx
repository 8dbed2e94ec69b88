import { useFlashListContext } from '@shopify/flash-list';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

interface ListCellProps extends ViewProps {
  index: number;
}

/**
 * What a FlashList puts each row into, for lists that can get shorter. Browsers tell a row's size a moment late: by
 * then the list may have no such place any more, and throws.
 */
export function ListCell({ index, onLayout, ...cell }: ListCellProps) {
  const list = useFlashListContext();

  function tellSize(event: LayoutChangeEvent) {
    const count = list?.getRef()?.props.data?.length ?? 0;
    if (index < count) onLayout?.(event);
  }
  return <View {...cell} onLayout={tellSize} />;
}
