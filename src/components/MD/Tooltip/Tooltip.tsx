import { type ReactNode, useRef, useState } from 'react';
import { View as PlatformView, Pressable } from 'react-native';
import { touchRoom, touchRoomInRow } from '@/platform/touchRoom';
import { Typography } from '../Typography/Typography';
import { View } from '../View/View';
import { Popover } from './Popover';

export interface TooltipProps {
  /** Without one the children cannot be pressed. */
  title?: ReactNode;
  children?: ReactNode;
  /** Other small ones stand right beside it. */
  inRow?: boolean;
  /** What a press does; the explanation then takes a long one. */
  onPress?: () => void;
  accessibilityHint?: string;
  'aria-label'?: string;
  'aria-disabled'?: boolean;
}

const OPENING_DELAY_MS = 200;

/** Explains its children when they are pressed. */
export function Tooltip({ title, children, inRow = false, onPress, ...semantics }: TooltipProps) {
  const anchor = useRef<PlatformView>(null);
  const [open, setOpen] = useState(false);
  if (!title) return <PlatformView>{children}</PlatformView>;
  const explain = () => setTimeout(() => setOpen(true), OPENING_DELAY_MS);

  return (
    <>
      <Pressable
        ref={anchor}
        role="button"
        {...(inRow ? touchRoomInRow(12) : touchRoom(28, 28))}
        {...semantics}
        onPress={onPress ?? explain}
        onLongPress={onPress && explain}
        style={({ pressed }) => pressed && { opacity: 0.8 }}
      >
        {children}
      </Pressable>
      {open ? (
        <Popover anchor={anchor} onClose={() => setOpen(false)}>
          {typeof title === 'string' ? (
            <View p={1.5}>
              <Typography>{title}</Typography>
            </View>
          ) : (
            title
          )}
        </Popover>
      ) : null}
    </>
  );
}
