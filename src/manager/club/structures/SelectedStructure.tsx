/*
 * Draws one structure as a column: a row with level, name and city, then the picture, then a box
 * with the description and its value. It holds no state and takes all it shows from its props. The
 * level, and the flag with the city, drop out when their text is missing or empty, while the name,
 * the picture and the box keep their places.
 */
import { Flag, Image, type PictureSource, Typography, theme, View } from '@/components/MD';

interface SelectedStructureProps {
  /** The level's name. */
  level?: string;
  name?: string;
  /**
   * Decides about the flag as well: a country without a city is not shown.
   */
  city?: string;
  /** In English. */
  country?: string;
  url?: PictureSource;
  /** What the value is. */
  description: string;
  /**
   * A value of 0 is drawn as 0; a missing one leaves the description alone in its box.
   */
  value?: number;
}

/** The structure that stands for the manager's club. */
export function SelectedStructure({
  level,
  name,
  city,
  country,
  url,
  description,
  value,
}: SelectedStructureProps) {
  return (
    <View spacing={1} px={2}>
      <View direction="row" justify="space-between" alignItems="center" spacing={1} minHeight={40}>
        <View flexShrink>
          {level ? (
            <Typography color="textSecondary" noWrap>
              {level}
            </Typography>
          ) : null}
          <Typography variant="h6" noWrap testID="structure-name">
            {name}
          </Typography>
        </View>
        {city ? (
          <View direction="row" alignItems="center" spacing={0.75}>
            <Flag country={country} />
            <Typography noWrap>{city}</Typography>
          </View>
        ) : null}
      </View>
      <Image src={url} newLibrary width="100%" height={340} resizeMode="contain" />
      <View backgroundColor="secondary" borderRadius={3} px={2} py={1.25}>
        <Typography align="center">
          {description.trimEnd()}{' '}
          <Typography weight={700} color={theme.palette.warning.focus} testID="structure-bonus">
            {value}
          </Typography>
        </Typography>
      </View>
    </View>
  );
}
