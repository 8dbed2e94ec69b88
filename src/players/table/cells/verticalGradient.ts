import { Platform, type ViewStyle } from 'react-native';

/** From top to bottom. A style, since a table draws hundreds and a gradient's own component would lay each out twice. */
export function verticalGradient(from: string, to: string): ViewStyle {
  const gradient = `linear-gradient(${from}, ${to})`;
  return Platform.OS === 'web'
    ? ({ backgroundImage: gradient } as ViewStyle)
    : { experimental_backgroundImage: gradient };
}
