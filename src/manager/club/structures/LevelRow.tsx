/*
 * Draws a horizontally scrolling row of round buttons, one per level, and reports the pressed
 * level to the parent, which decides the one that is marked.
 */
import { rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { ScrollView } from '@/platform/scrollers';

interface LevelRowProps {
  levels: readonly { level: number; name: string }[];
  /**
   * When this is undefined, no button is marked.
   */
  chosen?: number;
  onChoose: (level: number) => void;
}

/** One button for each level of a structure. */
export function LevelRow({ levels, chosen, onChoose }: LevelRowProps) {
  // `flexGrow: 0` keeps the row from taking up spare height when it stands in a column.
  return (
    <ScrollView
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 12, paddingHorizontal: 16 }}
      style={{ flexGrow: 0 }}
    >
      {levels.map(({ level, name }) => {
        // Compared by level number, so the numbers must be unique within the list; they serve as
        // keys too.
        const isChosen = level === chosen;
        // Black is for the highlighted background; undefined leaves the text its usual colour.
        const color = isChosen ? 'black' : undefined;
        return (
          <View
            key={level}
            clickable
            onClick={() => onChoose(level)}
            role="tab"
            aria-selected={isChosen}
            aria-label={`${translation.t('level_acronym')} ${level}: ${name}`}
            centerCenter
            backgroundColor={isChosen ? 'contrast' : rgba('white', 0.1)}
            testID={`level-${level}`}
            style={{ width: 54, height: 54, borderRadius: 27 }}
          >
            <Typography variant="h5" color={color}>
              {level}
            </Typography>
            <Typography variant="body3" color={color}>
              {translation.t('level_acronym')}
            </Typography>
          </View>
        );
      })}
    </ScrollView>
  );
}
