import { TeamWithColor, Tooltip } from '@/components/MD';

interface ClubTooltipProps {
  /** Its long name. */
  club?: string;
  /** In px. */
  size: number;
}

/** Says the club's name when it is pressed. */
export function ClubTooltip({ club, size }: ClubTooltipProps) {
  if (!club) return null;
  return (
    <Tooltip title={club}>
      <TeamWithColor team={club} logo="official" logoSize={size} noText noBackground />
    </Tooltip>
  );
}
