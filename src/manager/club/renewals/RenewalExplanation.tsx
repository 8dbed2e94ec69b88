/*
 * Draws a static guide to renewing: an introduction, one player shown three times in a row at
 * different prices, and a list of rules with icons. The texts and prices are constants of the
 * module, and only the player's own data comes from the store. The translated texts carry named
 * tags, which RichText swaps for the coloured Typography elements given here.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { assets } from '@/assets';
import { Icon, PlatformView, readableWidth, Typography, theme, View } from '@/components/MD';
import appConfig from '@/config';
import { RichText, translation } from '@/i18n';
import { TRANSFER_MODE } from '@/lineup/card/cardModes';
import { SinglePlayer } from '@/lineup/card/SinglePlayer';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import { TrainingRuleEntry } from '../../shared/TrainingRuleEntry';

const { light, colored } = assets.icons;

const rules = [
  ['renew_first', light.contract],
  ['renew_second', light.budget],
  ['renew_second_bis', colored.dollar],
  ['renew_third', light.stadium],
  ['renew_fourth', light.timer],
  ['renew_fifth', light.flight],
] as const;

/**
 * Text key and the price on the card above it, from left to right. Each entry after the first gets
 * an arrow that leads to it from its neighbour.
 */
const example = [
  ['renew_quendaro_1', 100],
  ['renew_quendaro_2', 180],
  ['renew_quendaro_3', 130],
] as const;
const EXAMPLE_NAME = 'QUENDARO';
const EXAMPLE_ROLE = 'A';

const { warning, success, error } = theme.palette;
const tags = {
  highlight: <Typography variant="inherit" color={warning.focus} />,
  green: <Typography variant="inherit" color={success.focus} />,
  red: <Typography variant="inherit" color={error.focus} />,
};
/**
 * The introduction uses the same tag name as the columns but another colour, so the two maps
 * cannot be merged.
 */
const descriptionTags = { highlight: <Typography variant="inherit" color={error.focus} /> };

interface RenewalExplanationProps {
  /** Of each column of the example, in px. */
  width?: number;
}

/** What renewing somebody costs, and what else there is to know. */
export function RenewalExplanation({ width }: RenewalExplanationProps) {
  // A little more than three, so that the columns leave some room: a readable width of 310 gives
  // 100 for each and 300 together.
  const usualWidth = readableWidth(useWindowDimensions().width) / 3.1;
  // While the season's players are not there, or none has this name, this is undefined. Spreading
  // undefined adds nothing, so the cards still get their type, role and price.
  const player = useAppSelector((state) =>
    playersOfSeason(state, appConfig.currentSeason)?.find(({ name }) => name === EXAMPLE_NAME),
  );
  return (
    <View spacing={2} px={1}>
      <Typography align="center">
        <RichText text={translation.t('renew_description')} tags={descriptionTags} />
      </Typography>
      <PlatformView style={styles.example}>
        {example.map(([textKey, price], place) => (
          <PlatformView key={textKey} style={[styles.column, { width: width ?? usualWidth }]}>
            <SinglePlayer
              player={{ ...player, type: 'player', actual_fvm: price }}
              role={EXAMPLE_ROLE}
              managerMode={TRANSFER_MODE}
              cardWidth={72}
              cardHeight={50}
              playerImageSize={48}
            />
            {place > 0 ? (
              <PlatformView style={styles.arrow}>
                <Icon name="arrow_forward" fontSize={18} color="white" />
              </PlatformView>
            ) : null}
            <Typography variant="body3" align="center">
              <RichText text={translation.t(textKey)} tags={tags} />
            </Typography>
          </PlatformView>
        ))}
      </PlatformView>
      {rules.map(([textKey, icon]) => (
        <TrainingRuleEntry key={textKey} icon={icon} text={translation.t(textKey)} />
      ))}
    </View>
  );
}

/**
 * The arrow is out of the flow and takes no room in its column. Its left of -9 is half of its font
 * size of 18, which centres it on the border between two columns.
 */
const styles = StyleSheet.create({
  example: { flexDirection: 'row', justifyContent: 'center' },
  column: { flexShrink: 1, alignItems: 'center', gap: 8 },
  arrow: { position: 'absolute', left: -9, top: 38 },
});
