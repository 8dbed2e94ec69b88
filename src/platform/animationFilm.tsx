import { Image } from 'expo-image';
import type { Picture } from '@/assets';

/** A moving picture that covers its surroundings and plays from its beginning whenever it is mounted. */
export function AnimationFilm({ film }: { film: Picture }) {
  return <Image source={film} contentFit="cover" style={{ width: '100%', height: '100%' }} />;
}
