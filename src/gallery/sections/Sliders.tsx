/*
 * Shows sliders and star ratings in their sizes, steps and colours. The first slider is driven by
 * this page: each change goes into state and comes back as its value, and the value at release is
 * kept apart. The others have fixed values and no handlers.
 */
import { useState } from 'react';
import { assets } from '@/assets';
import { Button, Typography } from '@/components/MD';
import { Rating } from '@/components/MD/Rating/Rating';
import { Slider } from '@/components/MD/Slider/Slider';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

export default function Sliders() {
  // The slider and the button both write this, so 'Azzera' moves the slider to 0 from outside
  // without touching the value last let go.
  const [matches, setMatches] = useState(12);
  // Undefined until the first release, which reads as '-'. The `??` lets a release at 0 show as 0.
  const [committed, setCommitted] = useState<number>();
  return (
    <ScrollView>
      <Example title="Slider, 0 to 37, with title, icon and a caller that keeps the value">
        <Slider
          title="Partite a voto"
          icon={assets.icons.light.field}
          min={0}
          max={37}
          step={1}
          value={matches}
          onChange={(_, value) => setMatches(value)}
          onChangeCommitted={(_, value) => setCommitted(value)}
          testID="matches"
        />
        <Typography color="textSecondary">{`Let go at ${committed ?? '-'}`}</Typography>
        <Button size="small" onClick={() => setMatches(0)}>
          Azzera
        </Button>
      </Example>
      <Example title="Slider without a title, half steps, own colour, at most 200 px">
        <Slider value={6.5} min={4} max={8} step={0.5} color="success" maxWidth={200} />
      </Example>
      <Example title="Rating: 3.5, 0, 5 and 3.5 in whole stars">
        <Rating value={3.5} />
        <Rating value={0} />
        <Rating value={5} />
        <Rating value={3.5} precision={1} />
      </Example>
      <Example title="Rating: small, large, xLarge with three stars, 40 px in other colours">
        <Rating value={2.5} size="small" />
        <Rating value={4.5} size="large" />
        <Rating value={2} size="xLarge" maxStars={3} />
        <Rating value={1.5} size={40} maxStars={4} icon="favorite" iconColor="error" emptyIconColor="dark" />
      </Example>
    </ScrollView>
  );
}
