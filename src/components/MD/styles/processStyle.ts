import { StyleSheet } from 'react-native';
import { isRecord, type StyleRecord } from './mergeObjects';

/** In px. */
export const SPACING_UNIT = 8;
const RADIUS_UNIT = 4;

/** Pixels in one kit unit of the keys that count in units; every other number is pixels already. */
const unitOf: Readonly<Record<string, number>> = {
  margin: SPACING_UNIT,
  marginTop: SPACING_UNIT,
  marginRight: SPACING_UNIT,
  marginBottom: SPACING_UNIT,
  marginLeft: SPACING_UNIT,
  padding: SPACING_UNIT,
  paddingTop: SPACING_UNIT,
  paddingRight: SPACING_UNIT,
  paddingBottom: SPACING_UNIT,
  paddingLeft: SPACING_UNIT,
  gap: SPACING_UNIT,
  borderRadius: RADIUS_UNIT,
  borderTopLeftRadius: RADIUS_UNIT,
  borderTopRightRadius: RADIUS_UNIT,
  borderBottomLeftRadius: RADIUS_UNIT,
  borderBottomRightRadius: RADIUS_UNIT,
};

/** Scales in place: hand it a fresh merge, since a record given twice would be scaled twice. */
export function processStyle(style: StyleRecord) {
  return StyleSheet.create({ style: scaleStyle(style) }).style;
}

/** The same without the platform's registration, which costs more than it saves a style drawn once. */
export function scaleStyle(style: StyleRecord): StyleRecord {
  scaleUnits(style);
  return style;
}

function scaleUnits(style: StyleRecord) {
  for (const [key, value] of Object.entries(style)) {
    const unit = unitOf[key];
    if (isRecord(value)) {
      scaleUnits(value);
      if (isIndexed(value)) style[key] = Object.values(value);
    } else if (key === 'fontFamily') {
      delete style[key];
    } else if (unit && typeof value === 'number') {
      style[key] = value * unit;
    }
  }
}

/** Merging leaves lists as records keyed by index, but the platforms want lists (`fontVariant`, `filter`). */
function isIndexed(value: StyleRecord): boolean {
  return !Array.isArray(value) && Object.keys(value).every((key, index) => key === String(index));
}

/** A length in px, such as an inset, as the kit's spacing takes it. */
export const spacingOf = (px: number) => px / SPACING_UNIT;

/** A corner's radius in px, as the kit takes it. */
export const radiusOf = (px: number) => px / RADIUS_UNIT;
