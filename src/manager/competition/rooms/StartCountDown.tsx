import type { PrizeRoom } from '@/api/game/challenges';
import { useGetAllMatches } from '@/api/main/hooks';
import { MatchCountDown, theme } from '@/components/MD';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import { startOf } from './roomRules';

interface StartCountDownProps {
  room: PrizeRoom;
  text?: string;
  variant?: 'body1' | 'caption';
}

/** The time left until the room's competition starts. */
export function StartCountDown({ room, text, variant }: StartCountDownProps) {
  const today = useAppSelector(({ matches }) => matches.currentDay);
  const [calendar] = useGetAllMatches({ season: appConfig.season });
  const start = startOf(room, today, calendar);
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
