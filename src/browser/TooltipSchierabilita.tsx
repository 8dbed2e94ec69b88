import type { ReactNode } from 'react';
import { Icon, PlatformView, Tooltip, Typography, theme, View } from '@/components/MD';
import { absencePictures, absenceText } from '@/players/table/absence';
import { getDeployabilityColor } from '@/players/table/getDeployabilityColor';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { explanationLines } from './deployability/explanationLines';
import { ReasonLine } from './deployability/ReasonLine';

interface TooltipSchierabilitaProps {
  /** Whose score it is. */
  data: PlayerTableRow;
  /** As the row holds it. */
  value: string;
  /** A creator's score has no reasons to show. */
  isCreatorValues?: boolean;
  /** Stands in place of the chip with the score. */
  children?: ReactNode;
  options?: {
    /** Of the chip, in px. */
    size?: number;
    /** Above and below it, in units of 8 px. */
    py?: number;
  };
}

/** A player's deployability on a small chip, which tells the reasons when it is pressed. */
export function TooltipSchierabilita({
  data,
  value,
  isCreatorValues = false,
  children,
  options: { size = 28, py = 0 } = {},
}: TooltipSchierabilitaProps) {
  return (
    <Tooltip title={isCreatorValues ? null : explain(data)}>
      {children ?? (
        <View centerCenter py={py}>
          <ScoreChip {...{ data, value, size }} />
        </View>
      )}
    </Tooltip>
  );
}

function explain(row: PlayerTableRow): ReactNode {
  const absence = absenceText(row);
  const lines = absence ? [] : explanationLines(row);
  if (!absence && lines.length === 0) return null;
  return (
    <View p={1.5} spacing={1} divider={theme.palette.elements.divider.primary}>
      {absence ? <Typography fontSize={16}>{absence}</Typography> : null}
      {lines.map((line) => (
        <ReasonLine key={line.sentence} line={line} />
      ))}
    </View>
  );
}

interface ScoreChipProps extends Pick<TooltipSchierabilitaProps, 'data' | 'value'> {
  size: number;
}

function ScoreChip({ data, value, size }: ScoreChipProps) {
  const [absence] = absencePictures(data);
  const backgroundColor = value === '-' ? undefined : getDeployabilityColor(value);
  return (
    <PlatformView
      style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center', backgroundColor }}
    >
      {absence ? (
        <Icon src={absence} fontSize={15} resizeMode="contain" />
      ) : (
        <Typography color="white" weight={400} maxLines={1}>
          {value}
        </Typography>
      )}
    </PlatformView>
  );
}
