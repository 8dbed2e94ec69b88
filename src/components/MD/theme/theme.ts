/*
 * Gathers the palette, typography, domain colours and the measures kept here into one constant
 * object. The shadows are built once, as the module loads, so later code reads finished strings.
 * `as const` makes the values written here readonly literals.
 */
import { boxShadow } from './boxShadow';
import { domainColors } from './domainColors';
import { palette } from './palette';
import { typography } from './typography';

export const theme = {
  palette,
  typography,
  borders: {
    /** In the kit's unit of 4 px. */
    borderRadius: {
      xxs: 1.5,
      xs: 2,
      sm: 4,
      md: 6,
      lg: 8,
      xl: 12,
      xxl: 16,
      section: 80,
      card: 4,
      button: 1.5,
      input: 2,
    },
  },
  boxShadows: {
    lg: `${boxShadow([0, 0], [15, -3], '#000', 0.15)}, ${boxShadow([0, 4], [6, -2], '#000', 0.05)}`,
    inset: boxShadow([0, 0], [10, 0], '#000', 0.4, 'inset'),
    strong: boxShadow([0, 3], [3, 0], '#000', 0.15),
  },
  breakpoints: { values: { xs: 0, sm: 600, md: 900, lg: 1200, xl: 1536, xxl: 1900 } },
  layout: {
    flex: { display: 'flex' },
    flex1: { flex: 1 },
    flexGrow: { display: 'flex', flexGrow: 1 },
    flexShrink: { display: 'flex', flexShrink: 1 },
    wrap: { display: 'flex', flexWrap: 'wrap' },
    overflowHidden: { overflow: 'hidden' },
  },
  globals: { transition: '300ms ease-in-out' },
  specific: domainColors,
} as const;

/**
 * Follows the keys of `values`, so a breakpoint added there is accepted here without another edit.
 */
export type BreakpointName = keyof typeof theme.breakpoints.values;
