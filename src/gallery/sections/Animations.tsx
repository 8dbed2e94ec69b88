/*
 * Shows the app's animations at several sizes, the stadium film with a button to replay it, and
 * the development page. The loops run by themselves; the film is started afresh through a counter
 * held in the page's state.
 */
import { useState } from 'react';
import { assets, teams } from '@/assets';
import { DevelopmentView } from '@/components/layout/DevelopmentView';
import { Button, Image, PlatformView, View } from '@/components/MD';
import { AnimationFilm } from '@/platform/animationFilm';
import { AnimationPlayer } from '@/platform/animationPlayer';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * Everything besides "live" is treated as an aura, so a new entry in assets.animation would appear
 * among the badges.
 */
const { live, ...auras } = assets.animation;

/** As the game shows it: the badge hides the middle, a window cuts off the rest. */
function BadgeWithAura({ animation, size }: { animation: typeof live; size: number }) {
  // With size 140 the window is 154 by 182 and the animation 280 wide, moved by -63 and -49. Its
  // middle then lies at 77 and 91, the centre of the window, right behind the badge.
  const window = { width: 1.1 * size, height: 1.3 * size, overflow: 'hidden' } as const;
  return (
    <PlatformView style={[window, { alignItems: 'center', justifyContent: 'center' }]}>
      <PlatformView style={{ position: 'absolute', left: -0.45 * size, top: -0.35 * size }}>
        <AnimationPlayer animation={animation} size={2 * size} autoPlay loop />
      </PlatformView>
      <Image src={teams.loghi.fiorentina} height={size} resizeMode="contain" />
    </PlatformView>
  );
}

export default function Animations() {
  // Serves as the film's key: a new number makes React mount a new player, which begins from the
  // start.
  const [run, setRun] = useState(0);
  return (
    <ScrollView>
      <Example title="Auras of the badge levels 1 to 4">
        <View direction="row" spacing={2} wrap>
          {Object.entries(auras).map(([name, animation]) => (
            <BadgeWithAura key={name} animation={animation} size={140} />
          ))}
        </View>
        <View direction="row" spacing={2}>
          {Object.entries(auras).map(([name, animation]) => (
            <BadgeWithAura key={name} animation={animation} size={30} />
          ))}
        </View>
      </Example>
      <Example title="Live auctions: the dot at its size, and larger">
        <View direction="row" spacing={2} alignItems="center">
          <AnimationPlayer animation={live} size={12} autoPlay loop />
          <AnimationPlayer animation={live} size={60} autoPlay loop />
        </View>
      </Example>
      <Example title="The stadium's lights come on once">
        <Button onClick={() => setRun(run + 1)}>Play again</Button>
        <PlatformView style={{ height: 326 }}>
          <AnimationFilm key={run} film={assets.video.stadium} />
        </PlatformView>
      </Example>
      <Example title="A page that only the web app has">
        <PlatformView style={{ height: 300 }}>
          <DevelopmentView />
        </PlatformView>
      </Example>
    </ScrollView>
  );
}
