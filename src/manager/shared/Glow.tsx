import { PlatformView, rgba } from '@/components/MD';

interface GlowProps {
  /** Of what it lies behind, in px. */
  size: number;
  color: string;
  opacity?: number;
}

/** A halo behind a picture whose outline nobody knows. */
export function Glow({ size, color, opacity = 0.5 }: GlowProps) {
  const disc = size * 0.5;
  return (
    <PlatformView
      pointerEvents="none"
      style={{
        position: 'absolute',
        alignSelf: 'center',
        top: (size - disc) / 2,
        width: disc,
        height: disc,
        borderRadius: disc,
        boxShadow: `0px 0px ${size * 0.22}px ${size * 0.12}px ${rgba(color, opacity)}`,
      }}
    />
  );
}
