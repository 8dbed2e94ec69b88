/*
 * Draws one creator as a pressable tile, the portrait above the name, and leaves what a press does
 * to its caller.
 */
import { rgba, Typography, theme, View } from '@/components/MD';
import type { Expert } from '@/store/records/creators';
import { CreatorPortrait } from './CreatorPortrait';

interface CreatorTileProps {
  creator: Expert;
  /** In px. */
  width: number;
  onClick: () => void;
}

export function CreatorTile({ creator, width, onClick }: CreatorTileProps) {
  // The height is fixed while the width comes from the caller, so the name is held to two lines to
  // fit under the 50 px portrait.
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      aria-label={creator.name}
      centerCenter
      spacing={0.5}
      m={0.5}
      px={1}
      borderRadius={theme.borders.borderRadius.md}
      border={`1px solid ${rgba('white', 0.2)}`}
      backgroundColor={theme.palette.background.secondary}
      style={{ width, height: 100 }}
      testID={`creator-${creator.expert_id}`}
    >
      <CreatorPortrait creator={creator} size={50} />
      <Typography variant="h8" maxLines={2} align="center" style={{ maxWidth: '100%' }}>
        {creator.name}
      </Typography>
    </View>
  );
}
