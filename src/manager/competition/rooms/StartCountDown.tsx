import type { PrizeRoom } from '@/api/game/challenges';
import { MatchCountDown, theme } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import { startOf } from './roomRules';

interface StartCountDownProps {
  room: PrizeRoom;
  text?: string;
  variant?: 'body1' | 'caption';
}

/** The time left until the room's competition starts. */
export function StartCountDown({ room, text, variant }: StartCountDownProps) {
  const start = startOf(
    room,
    useAppSelector(({ matches }) => matches.currentDay),
  );
  return (
    <MatchCountDown
      date={start}
      empty={!start}
      toShow={parts}
      text={text}
      variant={variant}
      textColor={theme.palette.warning.focus}
      alignItems="center"
      containerMinWidth={0}
    />
  );
}

const parts = ['d', 'h', 'm'] as const;
