import { type FlashListProps, type FlashListRef, FlashList as List } from '@shopify/flash-list';
import type { Ref } from 'react';
import { tapsWhileTyping } from './scrollers';

interface Props<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

/** Apart from the other scrollers, since the browser's first script does without it. */
export const FlashList = <Item,>(props: Props<Item>) => <List {...tapsWhileTyping} {...props} />;
