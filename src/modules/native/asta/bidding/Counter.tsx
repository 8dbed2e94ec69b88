import { assets } from '@/assets';
import { Image, PlatformView } from '@/components/MD';
import { CounterNumber } from './CounterNumber';

/** The seconds left to bid. */
export function Counter() {
  return (
    <PlatformView style={{ flexDirection: 'row', alignItems: 'center' }}>
      <Image src={assets.general.hourglass} resizeMode="contain" width={24} height={24} />
      <CounterNumber />
    </PlatformView>
  );
}
