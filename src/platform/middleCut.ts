import type { TextProps } from 'react-native';

export type CutProps = Pick<TextProps, 'children' | 'ellipsizeMode' | 'aria-label' | 'onLayout'>;

/** Properties for a text in one line: where it is too long, its middle makes way. */
export const useMiddleCut = (text: string): CutProps => ({ ellipsizeMode: 'middle', children: text });
