interface ColorShades {
  main: string;
  /** Partner of `main` in gradients of two stops. */
  gradient: string;
  /** The shade for small coloured text: at least 4.5 to 1 on cards and everything darker. */
  focus: string;
  light?: string;
}

/** The colours that can be named, in a control's properties and in the colour functions alike. */
export const namedColors = {
  contrast: { main: '#C8F542', gradient: '#8FD32B', focus: '#DDFF6B' },
  primary: { main: '#7C66FF', gradient: '#A24BFF', focus: '#9D8CFF' },
  secondary: { main: '#1396AA', gradient: '#1A73E8', focus: '#2FC3D8' },
  success: { main: '#169C59', gradient: '#0B6E4F', focus: '#2FD17A' },
  warning: { main: '#D0740B', gradient: '#B4530A', focus: '#FFB02E', light: '#FFE1A1' },
  error: { main: '#EC555F', gradient: '#B3233A', focus: '#FF7A83' },
  info: { main: '#258CF4', gradient: '#1F5FD0', focus: '#63BCFF' },
  wisdom: { main: '#A669F7', gradient: '#5C2BE8', focus: '#C39BFF' },
  fuksia: { main: '#EB4CA1', gradient: '#A11D7A', focus: '#FF7CC4' },
  green: { main: '#469D34', gradient: '#2A7A2E', focus: '#6FCF57' },
  dark: { main: '#0F0648', gradient: '#1C1172', focus: '#33279C' },
  light: { main: '#F4F2FF', gradient: '#BDB6EE', focus: '#FFFFFF' },
  white: { main: '#FFFFFF', gradient: '#D9D4FA', focus: '#FFFFFF' },
  /** The app's ink: white veils stay violet on it, where they turn grey on black. */
  black: { main: '#0A0433', gradient: '#0F0648', focus: '#0A0433' },
  transparent: { main: 'rgba(0, 0, 0, 0)', gradient: 'rgba(0, 0, 0, 0)', focus: 'rgba(0, 0, 0, 0)' },
} satisfies Record<string, ColorShades>;

const darkText = {
  primary: '#000000',
  secondary: '#120750',
  strong: '#000000',
  alpha: 'rgba(0, 0, 0, 0.6)',
};

const lightText = {
  primary: '#F4F2FF',
  secondary: '#BDB6EE',
  strong: '#FFFFFF',
  alpha: 'rgba(244, 242, 255, 0.6)',
};

export const palette = {
  ...namedColors,
  background: {
    general_color: '#15095F',
    /** What `general_color` runs to at the foot of a page. */
    general_gradient: '#120750',
    primary: '#1C1172',
    secondary: '#251A86',
    tertiary: '#33279C',
    input: '#190E66',
    strong: '#0F0648',
    alpha: 'rgba(28, 17, 114, 0.85)',
    light: { primary: '#F4F2FF' },
    opposite: { primary: '#F4F2FF', secondary: '#D9D4FA', strong: '#FFFFFF', tertiary: '#BDB6EE' },
  },
  text: {
    ...lightText,
    main: lightText.primary,
    oppositeSecondary: '#33279C',
    opposite: { primary: '#15095F', secondary: '#33279C', strong: '#0F0648' },
    dark: darkText,
    light: lightText,
  },
  colors: {
    grey: {
      300: '#C9C9CF',
      400: '#8A8A8A',
      500: '#74747C',
      600: '#5D5D66',
      700: '#47474F',
      800: '#303038',
      900: '#1B1B21',
    },
    yellow: { 700: '#F7C325' },
    teal: { 800: '#0B665C' },
    amber: { 500: '#FFBF1F' },
    green: { 600: '#3FA048' },
    bluegrey: { 800: '#36454F', 900: '#242F36' },
  },
  elements: {
    iconButton: { primary: '#33279C', light: { primary: '#F4F2FF' } },
    divider: { primary: 'rgba(238, 238, 238, 0.2)', secondary: 'rgba(238, 238, 238, 0.1)' },
    barChart: {
      general: { grey: '#8A8A8A', yellow: '#FFB02E', red: '#EC555F', blue: '#258CF4' },
      darkMv: ['#2FD17A', '#63BCFF', '#FFB02E', '#EC555F'],
      mv: ['#9D8CFF'],
      fmv: ['#C8F542', '#2FC3D8', '#FF7CC4'],
    },
  },
  mobile: { card: '#251A86' },
  inputBorderColor: '#7468DC',
  themeDark: true,
};

export type Palette = typeof palette;
export type NamedColor = keyof typeof namedColors;
/** A palette entry's name or any colour text; the names are offered by the editor. */
export type ColorName = NamedColor | (string & Record<never, never>);
/** The surfaces that a paper box can be filled with. */
export type BackgroundName = {
  [Name in keyof Palette['background']]: Palette['background'][Name] extends string ? Name : never;
}[keyof Palette['background']];

const palettes = { dark: palette };
export type ColorMode = keyof typeof palettes;

export function getPalette(mode: ColorMode): Palette {
  return palettes[mode];
}

/** One shade of the palette entry of that name, if there is such an entry and it has the shade. */
export function shadeOf(from: Palette, name: unknown, shade: keyof ColorShades): string | undefined {
  if (typeof name !== 'string' || !Object.hasOwn(from, name)) return undefined;
  const entry: unknown = from[name as keyof Palette];
  if (typeof entry !== 'object' || entry === null) return undefined;
  return (entry as Partial<ColorShades>)[shade];
}

/** The `main` of a palette entry's name; any other colour text as it is. */
export function mainColor(from: Palette, color: ColorName): string {
  return shadeOf(from, color, 'main') ?? color;
}
