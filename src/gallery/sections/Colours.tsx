/*
 * Paints the results of the colour helpers as tiles, so that a change in their scales can be seen
 * at once. A grid crosses every type with the same eight values; below it come gradients, a darker
 * variant, the backgrounds for initials and the percentage bars. Nothing here has state, and each
 * tile is computed during render.
 */
import { Typography, View } from '@/components/MD';
import { buildColor, type StatisticColorType } from '@/components/MD/statisticColors/buildColor';
import { getRandomGradient } from '@/components/MD/statisticColors/getRandomGradient';
import { TitolaritPerc } from '@/components/MD/TitolaritPerc/TitolaritPerc';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * Fractions from 0 to 1 with both ends included. They are also React keys, so a value must not be
 * repeated.
 */
const values = [0, 0.2, 0.35, 0.5, 0.6, 0.7, 0.9, 1];
/**
 * "other" is added to the union to see what buildColor does with a type outside its named ones.
 */
const types: (StatisticColorType | 'other')[] = ['allStats', 'stats', 'textStats', 'isText', 'other'];

export default function Colours() {
  // In the two gradient tiles, the second colour comes from the same value with buildColor's
  // second argument set to true. Initials fall back to the "dark" gradient when getRandomGradient
  // gives null or undefined. The percentage bars are keyed by their serialized props, so two
  // identical sets of props would clash; the empty object is the case with nothing known.
  return (
    <ScrollView>
      <Example title="buildColor by type; isText reads tenths; a dash where there is no colour">
        {types.map((type) => (
          <View key={type} direction="row" spacing={0.5} alignItems="center">
            <Typography variant="body3" style={{ width: 50 }}>
              {type}
            </Typography>
            {values.map((value) => {
              // For isText the fraction is scaled up, so 0.6 is passed as 6 and 0.35 as 3.5. The
              // tile prints this scaled number, not the original.
              const raw = type === 'isText' ? value * 10 : value;
              // The arguments are positional, so their order matters. A falsy result means no
              // colour: the tile then gets no background and shows a dash.
              const color = buildColor(raw, false, type, false, 0, 1, false, 'both');
              return (
                <View
                  key={value}
                  flex1
                  centerCenter
                  py={0.5}
                  borderRadius={1}
                  backgroundColor={color || undefined}
                >
                  <Typography variant="body3">{color ? raw : '-'}</Typography>
                </View>
              );
            })}
          </View>
        ))}
      </Example>
      <Example title="buildColor for a tile between two colours, and darker">
        <View direction="row" spacing={1}>
          {[0.1, 0.95].map((value) => (
            <View
              key={value}
              flex1
              p={2}
              borderRadius={2}
              gradient
              backgroundColor={buildColor(value) || undefined}
              backgroundColor2={buildColor(value, true) || undefined}
            >
              <Typography align="center">{value}</Typography>
            </View>
          ))}
          <View
            flex1
            p={2}
            borderRadius={2}
            backgroundColor={buildColor(1, false, '', false, 0, 1, true) || undefined}
          >
            <Typography align="center">darker</Typography>
          </View>
        </View>
      </Example>
      <Example title="getRandomGradient, as in the initials of people without a picture">
        <View direction="row" spacing={1}>
          {['Ada', 'Bruno', 'Carla', 'Dario', 'Elsa', 'Fabio', '9'].map((name) => (
            <View
              key={name}
              centerCenter
              borderRadius={100}
              gradient={getRandomGradient(name) ?? 'dark'}
              style={{ width: 40, height: 40 }}
            >
              <Typography weight={600}>{name[0]}</Typography>
            </View>
          ))}
        </View>
      </Example>
      <Example title="TitolaritPerc: 100, 69, 49, injured, 0, four sources of six, nothing known">
        <View direction="row" spacing={0.5}>
          {[
            { titolaritaPercentage: 100 },
            { titolaritaPercentage: 69 },
            { titolaritaPercentage: 49 },
            { titolarita: ['injured', 'titolare'] },
            { titolaritaPercentage: 0 },
            { titolarita: ['titolare', 'titolare', 'riserva', '', 'indisponibile', 'titolare'] },
            {},
          ].map((props) => (
            <View key={JSON.stringify(props)} flex1>
              <TitolaritPerc {...props} barBackgroundColor="rgba(255, 255, 255, 0.1)" />
            </View>
          ))}
        </View>
      </Example>
    </ScrollView>
  );
}
