/*
 * Shows coins and badges, then three components that change over time: a loader, a folding text
 * and a video. Each of these has a button that flips a flag passed to it as a prop, so both
 * directions can be watched repeatedly. The flags are independent of one another, and only the
 * video reports back, through its ready callback.
 */
import { useState } from 'react';
import { Button, Typography, View } from '@/components/MD';
import { Coin } from '@/components/MD/Coin/Coin';
import { CoinBadge } from '@/components/MD/CoinBadge/CoinBadge';
import { LazyLoading } from '@/components/MD/LazyLoading/LazyLoading';
import { Transition } from '@/components/MD/Transition/Transition';
import { VideoEmbed } from '@/components/MD/VideoEmbed/VideoEmbed';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

export default function Coins() {
  // Starts true, so the content is the first thing asked for; the button takes the data away to
  // bring the spinner back. The delay of 500 is passed along with this flag, so finding the data
  // quickly still tests the minimum time.
  const [ready, setReady] = useState(true);
  // Starts folded. The line placed after the transition makes it visible whether the content below
  // moves with the height.
  const [unfolded, setUnfolded] = useState(false);
  // What is asked of the player, not what it does: it can be set before the video is ready.
  const [playing, setPlaying] = useState(false);
  // Set to true by the callback and never reset, so the title goes from "loading" to "ready" once
  // per mount, whatever the play button does.
  const [videoReady, setVideoReady] = useState(false);
  // A coin with value 0 stands next to one without a value, because a plain truth test in the
  // component would make them look alike.
  return (
    <ScrollView>
      <Example title="Coin: as it comes, with 0 credits, as a price">
        <View direction="row" spacing={3} wrap>
          <Coin />
          <Coin value={0} />
          <Coin value={250} size={14} variant="body1" textColor="textSecondary" spacing={0.5} />
        </View>
      </Example>
      <Example title="CoinBadge: as it comes, with a figure, bordered, 8 px">
        <View direction="row" spacing={3} wrap>
          <CoinBadge />
          <CoinBadge value={25} size={24} variant="h5" />
          <CoinBadge value={62} size={16} variant="h7" bordered />
          <CoinBadge size={8} />
        </View>
      </Example>
      <Example title="LazyLoading: a spinner until the data is there, for 500 ms at least">
        <Button size="small" onClick={() => setReady(!ready)}>
          {ready ? 'Lose the data' : 'Find the data'}
        </Button>
        <LazyLoading ready={ready} delay={500} loading="circular" minHeight={80}>
          <Typography>Undici rose, duecento giocatori, una sola asta.</Typography>
        </LazyLoading>
      </Example>
      <Example title="Transition that unfolds">
        <Button size="small" onClick={() => setUnfolded(!unfolded)}>
          {unfolded ? 'Chiudi' : 'Leggi tutto'}
        </Button>
        <Transition type="collapse" in={unfolded}>
          <Typography>
            Il tecnico ha provato la difesa a tre per tutta la settimana, e il terzino destro si è allenato a
            parte fino a giovedì. Domenica si decide all’ultimo.
          </Typography>
        </Transition>
        <Typography color="textSecondary">Il testo dopo</Typography>
      </Example>
      <Example title={`VideoEmbed, 288 wide, ${videoReady ? 'ready' : 'loading'}`}>
        <Button size="small" onClick={() => setPlaying(!playing)}>
          {playing ? 'Pausa' : 'Guarda'}
        </Button>
        <VideoEmbed youtubeId="brivolo-demo" width={288} play={playing} onReady={() => setVideoReady(true)} />
      </Example>
    </ScrollView>
  );
}
