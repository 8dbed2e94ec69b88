/*
 * Passes the palette of a colour mode down the React tree through a context.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type ColorMode, getPalette, type Palette } from './palette';

/**
 * The empty default lets callers destructure the result outside a provider, where palette is
 * undefined.
 */
const PaletteContext = createContext<{ palette?: Palette }>({});

interface ResProviderProps {
  value: ColorMode;
  children?: ReactNode;
}

export function ResProvider({ value, children }: ResProviderProps) {
  return <PaletteContext value={{ palette: getPalette(value) }}>{children}</PaletteContext>;
}

/** The palette of the nearest provider; none outside of any. */
export function useRes() {
  return useContext(PaletteContext);
}
