import { assets } from '@/assets';
import { Image, Typography, theme, View, type ViewProps } from '@/components/MD';

interface ChipProps extends Pick<ViewProps, 'clickable' | 'testID'> {
  /** Before the figures. */
  label?: string;
  /** Dimmed without it. */
  active?: boolean;
  onClick?: () => void;
  /** How many players are to be picked: the answer's aim, or what this chip offers to ask for. */
  toPick: number;
}

interface AnswerProps extends ChipProps {
  isAnswer: true;
  /** How many are picked. */
  selectedPlayers: number;
}

interface RequestProps extends ChipProps {
  isAnswer?: false;
  /** How many players the ballot holds. */
  max: number;
  /** How many the request asks for: the chip that offers as many is the chosen one. */
  value?: number;
}

/** How many players an answer has picked, or one of the numbers that a request can ask for. */
export function PlayerToPick(props: AnswerProps | RequestProps) {
  const { label, active = false, clickable, onClick, toPick, testID } = props;
  const box = {
    borderRadius: theme.borders.borderRadius.xl,
    opacity: active ? 1 : 0.3,
    clickable,
    onClick,
    testID,
  };
  const text = label ? <Typography>{label}</Typography> : null;

  if (props.isAnswer) {
    const isDone = props.selectedPlayers === toPick;
    return (
      <View {...box} centerCenter>
        <View direction="row" alignItems="center" spacing={1}>
          {text}
          <Typography variant="h5" color={isDone ? theme.palette.success.focus : theme.palette.error.focus}>
            {props.selectedPlayers}/{toPick}
          </Typography>
        </View>
      </View>
    );
  }

  const isChosen = props.value === toPick;
  return (
    <View
      {...box}
      paper
      px={1.5}
      minHeight={44}
      centerCenter
      backgroundColor={isChosen ? theme.palette.primary.main : undefined}
      role="radio"
      aria-checked={isChosen}
    >
      <View direction="row" alignItems="center" spacing={0.5}>
        {text}
        <Typography variant="h6">
          {toPick}/{props.max}
        </Typography>
        <Image src={assets.icons.colored.player} height={25} resizeMode="contain" />
      </View>
    </View>
  );
}
