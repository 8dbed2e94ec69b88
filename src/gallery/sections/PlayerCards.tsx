/*
 * Draws a scrolling page of sample cards for looking at SinglePlayer and PriceView in their
 * variants. The same few squad players are drawn once for each match-day figure, then three of
 * them again in creation mode beside two cards in transfer mode. After these come cards without a
 * player and a row of prices. All data is fixed and the page keeps no state, so its look follows
 * from the constants below and the props written in place.
 */
import { assets } from '@/assets';
import { PriceView, View } from '@/components/MD';
import type { CardPlayer } from '@/lineup/card/CardPlayer';
import { CREATION_MODE, LINEUP_MODE, TRANSFER_MODE } from '@/lineup/card/cardModes';
import { SinglePlayer } from '@/lineup/card/SinglePlayer';
import { sampleBounds, sampleSquad } from '@/lineup/sampleSquad';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * The literal types must survive for `selectedFilter`, hence `as const`. Each name also serves as
 * key and as part of the title, so a name must not appear twice.
 */
const figures = ['stats', 'stats_5', 'match', 'titolarita'] as const;
/**
 * Picks positions of the sample squad. `?? []` makes flatMap drop a position that the squad does
 * not fill: with 11 players, 19 would simply vanish instead of putting undefined among the cards.
 */
const shown = [0, 2, 4, 5, 7, 19].flatMap((index) => sampleSquad[index] ?? []);
/**
 * Has neither `player_id` nor `role`, so its card stands by itself, outside the keyed lists, and
 * gets no role.
 */
const stadium: CardPlayer = {
  type: 'stadium',
  name: 'ARENA DEL MOLO',
  actual_fvm: 60,
  image: assets.general.dark_stadium,
};
const freeAgent: CardPlayer = { player_id: 'free', name: 'ORTEVESINI', role: 'C', actual_fvm: 8 };

export default function PlayerCards() {
  return (
    <ScrollView>
      {figures.map((filter) => (
        <Example key={filter} title={`SinglePlayer of a match day: ${filter}`}>
          <View direction="row" spacing={1} wrap>
            {shown.map((player) => (
              <SinglePlayer
                key={player.player_id}
                player={player}
                role={player.role}
                managerMode={LINEUP_MODE}
                selectedFilter={filter}
                minMax={sampleBounds}
              />
            ))}
          </View>
        </Example>
      ))}
      <Example title="SinglePlayer of a team that is put together, and of transfers">
        <View direction="row" spacing={1} wrap>
          {shown.slice(0, 3).map((player) => (
            <SinglePlayer
              key={player.player_id}
              player={player}
              role={player.role}
              managerMode={CREATION_MODE}
            />
          ))}
          <SinglePlayer
            player={freeAgent}
            role={freeAgent.role}
            managerMode={TRANSFER_MODE}
            priceColor="contrast"
          />
          <SinglePlayer player={stadium} managerMode={TRANSFER_MODE} />
        </View>
      </Example>
      <Example title="SinglePlayer without a player: a shirt, a plus, a label">
        <View direction="row" spacing={1} wrap>
          <SinglePlayer onClick={() => {}} />
          <SinglePlayer emptyType="PLUS" emptySize={82} />
          <SinglePlayer
            emptySize={87}
            showLabel
            label="Svincolo"
            textColor="warning"
            backgroundColor="rgba(0, 0, 0, 0.3)"
          />
        </View>
      </Example>
      <Example title="PriceView: large, medium, small, 10 px, without a price">
        <View direction="row" spacing={2} wrap alignItems="center">
          <PriceView price={212} size="large" />
          <PriceView price={41} size="medium" color="contrast" />
          <PriceView price={9} size="small" endIcon />
          <PriceView price={9} size={10} variant="h8" />
          <PriceView />
        </View>
      </Example>
    </ScrollView>
  );
}
