import { PlatformView } from '@/components/MD';
import { ClubTooltip } from './ClubTooltip';
import { matchupStyles } from './matchupStyles';

/** Heads a row or a column of pairs; the corner has no club. */
export function ClubCell({ club }: { club: string }) {
  return (
    <PlatformView style={[matchupStyles.cell, !club && { backgroundColor: 'transparent' }]}>
      <ClubTooltip club={club} size={24} />
    </PlatformView>
  );
}
