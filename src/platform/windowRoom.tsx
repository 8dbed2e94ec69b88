import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  Fragment,
  type PropsWithChildren,
  type ReactNode,
  useContext,
  useEffect,
  useId,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { Platform } from 'react-native';

interface Room {
  isOpen: () => boolean;
  /** Draws what belongs to the whole app; `undefined` takes it away. */
  draw: (key: string, guest: ReactNode) => void;
}

/** Those of all windows on the screen, the latest last. */
let rooms: readonly Room[] = [];
const listeners = new Set<() => void>();

function setRooms(next: readonly Room[]) {
  rooms = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const useRooms = () => useSyncExternalStore(subscribe, () => rooms);
const topRoom = () => rooms.findLast((room) => room.isOpen());

/** Whether a window covers the page, and all that is drawn over the page without a window of its own. */
export const isWindowOpen = () => topRoom() !== undefined;

/** Changes the number of windows that stand on the one around. */
type CountWindow = (change: (count: number) => number) => void;
const CountInner = createContext<CountWindow | undefined>(undefined);

/** For whoever draws over the page, which a window would hide. */
export const useIsInWindow = () => useContext(CountInner) !== undefined;

const countNothing: CountWindow = () => {};

/** In ms, for the phone to take away a window with its view. It tells nobody, and does what comes sooner in one go. */
const EXIT = 100;

interface WindowRoomProps {
  /** False for a window that has closed, and is only still there. */
  isOpen?: boolean;
  /** For a window that closes only when nothing stands on it. */
  countInner?: CountWindow;
}

/** Goes around all that a window shows, and lets others draw there what the window would hide. */
export function WindowRoom({ isOpen = true, countInner, children }: PropsWithChildren<WindowRoomProps>) {
  const [guests, setGuests] = useState<ReadonlyMap<string, ReactNode>>(new Map());
  const isStillOpen = useRef(isOpen);
  useEffect(() => {
    isStillOpen.current = isOpen;
  }, [isOpen]);

  useEffect(() => {
    const room: Room = {
      isOpen: () => isStillOpen.current,
      draw(key, guest) {
        setGuests((drawn) => {
          const next = new Map(drawn).set(key, guest);
          if (guest === undefined) next.delete(key);
          return next;
        });
      },
    };
    setRooms([...rooms, room]);
    return () => setRooms(rooms.filter((other) => other !== room));
  }, []);

  const countThis = useContext(CountInner);
  useEffect(() => {
    if (Platform.OS !== 'ios') return;
    countThis?.((count) => count + 1);
    return () => void setTimeout(() => countThis?.((count) => count - 1), EXIT);
  }, [countThis]);

  return (
    <CountInner value={countInner ?? countThis ?? countNothing}>
      {children}
      {/* Guests belong to no page. */}
      <NavigationContext value={undefined}>
        {[...guests].map(([key, guest]) => (
          <Fragment key={key}>{guest}</Fragment>
        ))}
      </NavigationContext>
    </CountInner>
  );
}

/** Draws the children in that window, or in place without one. */
function InRoom({ room, children }: PropsWithChildren<{ room: Room | undefined }>) {
  const key = useId();
  useEffect(() => room?.draw(key, children), [room, key, children]);
  useEffect(() => () => room?.draw(key, undefined), [room, key]);
  return room ? null : children;
}

/** Always in sight: moves on as windows open and close. */
export const InTopWindow = ({ children }: PropsWithChildren) => (
  <InRoom room={useRooms().at(-1)}>{children}</InRoom>
);

/**
 * For a dialog that does not belong to what opens it. iOS opens a window only out of the topmost one, and refuses all
 * others in silence.
 */
export function OutOfTopWindow({ children }: PropsWithChildren) {
  const all = useRooms();
  const [room, setRoom] = useState(findRoom);
  if (room && !all.includes(room)) setRoom(findRoom);
  return <InRoom room={room}>{children}</InRoom>;
}

const findRoom = () => (Platform.OS === 'ios' ? topRoom() : undefined);
