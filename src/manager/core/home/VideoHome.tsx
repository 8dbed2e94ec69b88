import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { assets } from '@/assets';
import { PlatformView } from '@/components/MD';
import { AnimationFilm } from '@/platform/animationFilm';

/** The stadium film. It begins anew whenever the person comes back to the page or to the app. */
export function VideoHome() {
  const isFocused = useIsFocused();
  const [visits, setVisits] = useState(0);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') setVisits((count) => count + 1);
    });
    return () => listener.remove();
  }, []);
  return (
    <PlatformView style={{ width: '100%', height: '100%', opacity: 0.5 }}>
      {isFocused ? <AnimationFilm key={visits} film={assets.video.stadium} /> : null}
    </PlatformView>
  );
}
