/*
 * Draws one creator as a pressable tile of fixed width, a round picture above a name on one line,
 * and hands that creator to `onClick` when it is pressed. The props set the size and whether the
 * tile is raised. Memoised with the shared `compare`, it draws again only when that function finds
 * the props changed.
 */
import { memo } from 'react';
import { type ColorName, compare, Image, Typography, theme, View } from '@/components/MD';
import type { CreatorEntry } from './creatorEntries';

interface ExpertCardProps {
  /**
   * Without one the tile keeps its width and its empty picture box, and a press does nothing.
   */
  expert?: CreatorEntry;
  onClick: (expert: CreatorEntry) => void;
  /** A raised card. */
  isBackground?: boolean;
  /**
   * Used only while `isBackground` is true.
   */
  backgroundColor?: ColorName;
  /**
   * Lowers the default width from 160 to 90 and the picture from 80 to 60; a `width` or
   * `imageSize` that is passed still wins.
   */
  isSmall?: boolean;
  /** In px, as the next two. */
  width?: number;
  imageSize?: number;
  fontSize?: number;
  /** Around the picture, as in "1px solid white". */
  border?: string;
  /** In units of 4 px. */
  borderRadius?: number;
  py?: number;
  expertsCardID?: string;
}

/** A creator's picture and name. */
export const ExpertCard = memo(function ExpertCard({
  expert,
  onClick,
  isBackground = true,
  backgroundColor = theme.palette.background.secondary,
  isSmall = false,
  width = isSmall ? 90 : 160,
  imageSize = isSmall ? 60 : 80,
  fontSize,
  border,
  borderRadius,
  py,
  expertsCardID,
}: ExpertCardProps) {
  return (
    <View
      clickable
      onClick={() => expert && onClick(expert)}
      role="button"
      aria-label={expert?.name}
      alignItems="center"
      spacing={0.5}
      py={py}
      borderRadius={borderRadius}
      backgroundColor={isBackground ? backgroundColor : undefined}
      minWidth={width}
      maxWidth={width}
      style={isBackground ? { boxShadow: theme.boxShadows.strong } : undefined}
      testID={expertsCardID}
    >
      <View
        overflowHidden
        borderRadius={imageSize}
        border={border}
        backgroundColor="#eee"
        style={{ width: imageSize, height: imageSize }}
      >
        <Image src={expert?.profile_image} width="100%" height="100%" resizeMode="contain" />
      </View>
      <Typography
        variant={isSmall ? 'h8' : 'h6'}
        fontSize={fontSize}
        noWrap
        align="center"
        style={{ maxWidth: '100%' }}
      >
        {expert?.name}
      </Typography>
    </View>
  );
}, compare);
