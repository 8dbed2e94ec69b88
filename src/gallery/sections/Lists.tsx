/*
 * Fills a FlashList with 600 generated rows, each a card with a name and a number of credits.
 */
import { Typography, View } from '@/components/MD';
import { FlashList } from '@/platform/FlashList';

/**
 * Built once at load, so the array stays the same across renders. Credits fall by 5 per row from
 * 500 to 20 at index 96, and index 97 starts again at 500.
 */
const rows = Array.from({ length: 600 }, (_, index) => ({ id: `${index}`, credits: 500 - (index % 97) * 5 }));

/** As many rows as a season has players: scrolling has to stay smooth. */
export default function Lists() {
  return (
    <FlashList
      data={rows}
      renderItem={({ item }) => (
        <View direction="row" justify="space-between" alignItems="center" paper="secondary" p={2} m={1}>
          <View spacing={1}>
            <Typography variant="h6">{`Giocatore ${item.id}`}</Typography>
            <Typography variant="caption" color="textSecondary">
              Centrocampista
            </Typography>
          </View>
          <Typography variant="h6" color="contrast">
            {item.credits}
          </Typography>
        </View>
      )}
    />
  );
}
