/*
 * A button with a title and a countdown to the transfer deadline. The deadline decides both
 * whether the countdown runs or stands empty and which units it is given. Other button properties
 * pass straight through, so closing the market does not disable the button by itself; the caller
 * does that with `disabled`.
 */
import { Button, type ButtonProps, MatchCountDown, Typography, theme, View } from '@/components/MD';
import { useNow } from '@/platform/useNow';
import type { GameDay } from '@/store/records/matches';

interface LineupButtonProps
  extends Pick<ButtonProps, 'onClick' | 'disabled' | 'loading' | 'size' | 'gradient' | 'uppercase'> {
  title: string;
  currentDay?: GameDay;
  textColor?: string;
  bgColor?: string;
  testID?: string;
}

/** Leads to the lineup, and says how long it can be changed. */
export function LineupButton({
  title,
  currentDay,
  textColor = theme.palette.text.primary,
  bgColor,
  size = 'large',
  ...button
}: LineupButtonProps) {
  const deadline = currentDay?.end_current_transfer_market;
  const now = useNow(deadline);
  // No deadline means closed, and so does a date that cannot be parsed, since NaN is not greater
  // than `now`. At the exact deadline it is closed as well.
  const isOpen = deadline !== undefined && Date.parse(deadline) > now;
  return (
    <Button {...button} size={size} color={bgColor ?? 'contrast'} height={48} borderRadius={2.5}>
      <View direction="row" centerCenter spacing={1}>
        <Typography variant="h6" fontSize={15} color={textColor} noWrap>
          {title}
        </Typography>
        <MatchCountDown
          date={deadline}
          empty={!isOpen}
          variant="h7"
          minWidth={18}
          textColor={textColor}
          bgColor={bgColor}
          toShow={isOpen ? undefined : ['h', 'm', 's']}
        />
      </View>
    </Button>
  );
}
