/** The lines of a football field, in metres from the centre spot: across, then along. */
type Point = readonly [number, number];
export type Projection = (point: Point) => Point;

export interface Field {
  width: number;
  length: number;
  /** How far the goals reach behind their lines. */
  goal?: number;
}

export const standardField: Field = { width: 68, length: 105 };

interface Look {
  lines: string;
  /** Of the lines, in metres; a real one has 0.12. */
  thickness: number;
  /** The bands of cut grass by turns; none leaves the ground as it is. */
  grass?: readonly [string, string];
  bands?: number;
}

const path = (points: Point[], project: Projection) =>
  `M${points
    .map(project)
    .map(([x, y]) => `${x.toFixed(2)} ${y.toFixed(2)}`)
    .join('L')}z`;

function straight([x1, y1]: Point, [x2, y2]: Point, thickness: number): Point[] {
  const half = thickness / 2;
  const [left, right] = [Math.min(x1, x2) - half, Math.max(x1, x2) + half];
  const [near, far] = [Math.min(y1, y2) - half, Math.max(y1, y2) + half];
  return [
    [left, near],
    [right, near],
    [right, far],
    [left, far],
  ];
}

/** Degrees run from across to along. */
function arc([x, y]: Point, radius: number, from: number, to: number, thickness: number): Point[] {
  const steps = 48;
  const edge = (distance: number) =>
    Array.from({ length: steps + 1 }, (_, step): Point => {
      const angle = ((from + ((to - from) * step) / steps) * Math.PI) / 180;
      return [x + distance * Math.cos(angle), y + distance * Math.sin(angle)];
    });
  return [...edge(radius + thickness / 2), ...edge(radius - thickness / 2).reverse()];
}

function halfField({ width, length, goal = 2 }: Field, thickness: number): Point[][] {
  const [side, end] = [width / 2, length / 2];
  const area = (half: number, depth: number) => [
    straight([-half, end], [-half, end - depth], thickness),
    straight([half, end], [half, end - depth], thickness),
    straight([-half, end - depth], [half, end - depth], thickness),
  ];
  const spot: Point = [0, end - 11];
  const outsideArea = (Math.acos(5.5 / 9.15) * 180) / Math.PI;
  return [
    straight([-side, 0], [-side, end], thickness),
    straight([side, 0], [side, end], thickness),
    straight([-side, end], [side, end], thickness),
    ...area(20.16, 16.5),
    ...area(9.16, 5.5),
    arc(spot, thickness * 0.8, 0, 360, thickness * 1.6),
    arc(spot, 9.15, 270 - outsideArea, 270 + outsideArea, thickness),
    arc([-side, end], 1, 270, 360, thickness),
    arc([side, end], 1, 180, 270, thickness),
    straight([-3.66, end], [-3.66, end + goal], thickness),
    straight([3.66, end], [3.66, end + goal], thickness),
    straight([-3.66, end + goal], [3.66, end + goal], thickness),
  ];
}

/** `colour` has six digits, or eight with its opacity. */
export function fieldLines(project: Projection, field: Field, colour: string, thickness: number): string {
  const half = halfField(field, thickness);
  const marks = [
    ...half,
    ...half.map((mark) => mark.map(([x, y]): Point => [x, -y])),
    straight([-field.width / 2, 0], [field.width / 2, 0], thickness),
    arc([0, 0], 9.15, 0, 360, thickness),
    arc([0, 0], thickness * 0.8, 0, 360, thickness * 1.6),
  ];
  const outlines = marks.map((mark) => `<path d="${path(mark, project)}"/>`).join('');
  const opacity = Number.parseInt(colour.slice(7) || 'FF', 16) / 255;
  return `<g fill="${colour.slice(0, 7)}" opacity="${opacity.toFixed(3)}">${outlines}</g>`;
}

/** The field with its grass, which reaches `margin` metres beyond the lines. */
export function football(project: Projection, look: Look, field = standardField, margin = 4): string {
  const { grass, bands = 14, lines, thickness } = look;
  const [side, end] = [field.width / 2 + margin, field.length / 2 + margin];
  const ground = Array.from({ length: grass ? bands : 0 }, (_, band) => {
    const edge = (at: number) => -end + (2 * end * at) / bands;
    const strip: Point[] = [
      [-side, edge(band)],
      [side, edge(band)],
      [side, edge(band + 1.02)],
      [-side, edge(band + 1.02)],
    ];
    return `<path d="${path(strip, project)}" fill="${grass?.[band % 2]}"/>`;
  });
  return ground.join('') + fieldLines(project, field, lines, thickness);
}

/** Seen from straight above, the field's length running down the picture. */
export const fromAbove =
  (x: number, y: number, scale: number): Projection =>
  ([across, along]) => [x + across * scale, y + along * scale];

export const lyingAcross =
  (x: number, y: number, scale: number): Projection =>
  ([across, along]) => [x + along * scale, y + across * scale];

interface View {
  /** The middle of the field, in px. */
  x: number;
  /** Where the near and the far goal line run, and how wide they are. */
  near: { y: number; width: number };
  far: { y: number; width: number };
}

/** Seen from behind one goal, as a camera in the stand sees it. */
export function fromStand({ x, near, far }: View, field = standardField): Projection {
  const [nearScale, farScale] = [near.width / field.width, far.width / field.width];
  const distance = (field.length * farScale) / (nearScale - farScale);
  const height = (near.y - far.y) / (nearScale - farScale);
  const horizon = near.y - height * nearScale;
  return ([across, along]) => {
    const scale = (nearScale * distance) / (distance + field.length / 2 - along);
    return [x + across * scale, horizon + height * scale];
  };
}
