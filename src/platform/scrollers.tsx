import {
  type ComponentProps,
  type ComponentType,
  type Ref,
  type RefObject,
  useImperativeHandle,
  useRef,
} from 'react';
import {
  type FlatListProps,
  type LayoutChangeEvent,
  Platform,
  FlatList as PlatformFlatList,
  ScrollView as PlatformScrollView,
  type ScrollViewProps,
  TextInput,
  type View,
} from 'react-native';
import { ScrollView as PlatformGestureScrollView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

/** Else the first tap after typing would only close the keyboard, also in dialogs that the scroller's content opens. */
export const tapsWhileTyping = { keyboardShouldPersistTaps: 'handled' } as const;

interface Props extends ScrollViewProps {
  ref?: Ref<PlatformScrollView>;
}

/** As a type, what a reference to one holds. */
export type ScrollView = PlatformScrollView;
export const ScrollView = scrollerOf(PlatformScrollView);

/** Knows of the gestures around it and in it, such as a sheet's or a dragged row's. */
export const GestureScrollView = scrollerOf(PlatformGestureScrollView);

/** Takes what `useAnimatedScrollHandler` gives. */
export const AnimatedScrollView = (props: ComponentProps<typeof Animated.ScrollView>) => (
  <Animated.ScrollView {...tapsWhileTyping} {...props} />
);

interface ListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<PlatformFlatList<Item>>;
}

export type FlatList<Item> = PlatformFlatList<Item>;
export const FlatList = <Item,>(props: ListProps<Item>) => (
  <PlatformFlatList {...tapsWhileTyping} {...props} />
);

function scrollerOf(Scroller: ComponentType<Props>) {
  return function AppScrollView({ ref, ...props }: Props) {
    const scroller = useRef<PlatformScrollView>(null);
    useImperativeHandle(ref, () => scroller.current as PlatformScrollView, []);
    const fieldInSight = useFieldInSight(scroller);
    return (
      <Scroller
        {...tapsWhileTyping}
        // On Android, one around it that scrolls the same way would else take every drag.
        nestedScrollEnabled
        {...(Platform.OS === 'ios' && !props.horizontal && fieldInSight)}
        {...props}
        ref={scroller}
      />
    );
  };
}

/** Between a field and the scroller's lower edge, in px. */
const FIELD_GAP = 16;

/** Android scrolls to the field in which somebody writes once the keyboard leaves a scroller less room. iOS may not. */
function useFieldInSight(scroller: RefObject<PlatformScrollView | null>) {
  const innerViewRef = useRef<View>(null) as RefObject<View>;

  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    const content = innerViewRef.current;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content, (_left, top, _width, height) => {
      const needed = top + height + FIELD_GAP - nativeEvent.layout.height;
      scroller.current?.getNativeScrollRef()?.measureInWindow((_frameLeft, frameTop) =>
        content.measureInWindow((_contentLeft, contentTop) => {
          if (needed > frameTop - contentTop) scroller.current?.scrollTo({ y: needed });
        }),
      );
    });
  }
  return { innerViewRef, onLayout };
}
