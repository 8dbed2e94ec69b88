/*
 * Draws a gallery page of CountDown and MatchCountDown examples whose deadlines are offsets from
 * one moment held in state. Deadlines are absolute times in milliseconds, so the components
 * receive a point in time and not a remaining duration. The button in the five-second example
 * moves that shared moment to now, which shifts the deadline of each dated example on the page and
 * not just its own.
 */
import { useState } from 'react';
import { assets } from '@/assets';
import { Button, View } from '@/components/MD';
import { CountDown } from '@/components/MD/CountDown/CountDown';
import { MatchCountDown } from '@/components/MD/MatchCountDown/MatchCountDown';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * One hour in milliseconds, the unit that Date.now returns, so multiples of it can be added to
 * start directly.
 */
const HOUR = 3_600_000;

export default function Countdowns() {
  // Date.now is passed uncalled, so React runs it for the first render only. Calling it in the
  // component body instead would push the deadlines forward on each render, and they would never
  // come nearer.
  const [start, setStart] = useState(Date.now);
  // 53 hours are 2 days and 5 hours, and 189,000 ms are 3 minutes and 9 seconds, so a fresh page
  // starts at 2 days 05:03:09 with every unit above zero.
  const days = start + 53 * HOUR + 189_000;
  return (
    <ScrollView>
      <Example title="CountDown: more than two days, on a plaque">
        <CountDown deadline={days} backgroundImage={assets.general.plaque} p={0} generalSpacing={1} />
      </Example>
      <Example title="CountDown: without pictures, other colours">
        <CountDown deadline={days} timeColor="contrast" labelColor="textSecondary" p={0} generalSpacing={1} />
      </Example>
      <Example title="CountDown that ends after five seconds and stays at zero">
        <CountDown deadline={start + 5000} size={44} fontSize={28} backgroundColor="dark" p={0} />
        <Button size="small" onClick={() => setStart(Date.now())}>
          Da capo
        </Button>
      </Example>
      <Example title="MatchCountDown: days, 20 hours, hours and minutes only, colons, empty, without a date">
        <MatchCountDown date={days} text="Inizia tra" />
        <MatchCountDown date={start + 20 * HOUR} />
        <MatchCountDown date={days} toShow={['h', 'm']} />
        <MatchCountDown date={days} hideInitials variant="h6" textColor="contrast" minWidth={18} />
        <MatchCountDown date={days} empty />
        <MatchCountDown />
      </Example>
      <Example title="MatchCountDown on a light surface: red in the last three hours">
        <View backgroundColor="light" p={1} spacing={1}>
          <MatchCountDown date={start + 2 * HOUR} bgColor="light" textColor="#15095F" />
          <MatchCountDown date={start + 4 * HOUR} bgColor="light" textColor="#15095F" />
        </View>
      </Example>
      <Example title="MatchCountDown in the fonts that ship with the app">
        <MatchCountDown
          date={days}
          fontFamily="Teko"
          fontSize={32}
          textColor="#fff"
          minWidth={28}
          shadow={{ textShadowColor: 'black', textShadowRadius: 4 }}
        />
        <MatchCountDown
          date={days}
          fontFamily="Anton"
          fontSize={24}
          textColor="#fff"
          minWidth={28}
          hideInitials
        />
      </Example>
    </ScrollView>
  );
}
