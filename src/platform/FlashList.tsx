import { type FlashListProps, type FlashListRef, FlashList as List } from '@shopify/flash-list';
import type { Ref } from 'react';
import { tapsWhileTyping } from './scrollers';

interface Props<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

export const FlashList = <Item,>(props: Props<Item>) => <List {...tapsWhileTyping} {...props} />;
