/** The platform's own box, which counts in pixels: for cells and layers drawn by the hundred. */
export { View as PlatformView } from 'react-native';
