import { Image } from 'expo-image';
import { useState } from 'react';
import type { Picture } from '@/assets';

/** A browser resumes a moving picture that it has shown before, unless the address is new to it. */
export function AnimationFilm({ film }: { film: Picture }) {
  const [mountedAt] = useState(Date.now);
  // In the browser a packaged picture is a record whose text is its address.
  const address = String(film);
  const fresh = `${address}${address.includes('?') ? '&' : '?'}from=${mountedAt}`;
  return (
    <Image
      accessibilityLabel=""
      source={fresh}
      contentFit="cover"
      style={{ width: '100%', height: '100%' }}
    />
  );
}
