import { useId } from 'react';
import { Circle, Defs, Marker, Path, RadialGradient, Stop } from 'react-native-svg';
import type { HeatGroup } from './heatSpots';
import { softEdge } from './softEdge';
import type { Disc } from './spotLook';

interface SoftDiscsProps {
  centres: HeatGroup['centres'];
  disc: Disc;
}

/**
 * The same disc at many places: a path that is not drawn itself carries it as the marker of its corners, so
 * that thousands of discs are a handful of elements.
 */
export function SoftDiscs({ centres, disc }: SoftDiscsProps) {
  const id = useId();
  const { reach, stops } = softEdge(disc);
  // The path's ends, which are no corners, lie anywhere.
  const corners = ['M0 0', ...centres.map(([x, y]) => `${x} ${y}`), '0 0'].join('L');
  return (
    <>
      <Defs>
        <RadialGradient id={`${id}fill`}>
          {stops.map(({ offset, opacity }) => (
            <Stop key={offset} offset={offset} stopColor={disc.color} stopOpacity={opacity} />
          ))}
        </RadialGradient>
        <Marker
          id={`${id}disc`}
          markerUnits="userSpaceOnUse"
          markerWidth={2 * reach}
          markerHeight={2 * reach}
          refX={reach}
          refY={reach}
        >
          <Circle cx={reach} cy={reach} r={reach} fill={`url(#${id}fill)`} />
        </Marker>
      </Defs>
      <Path d={corners} fill="none" markerMid={`url(#${id}disc)`} />
    </>
  );
}
