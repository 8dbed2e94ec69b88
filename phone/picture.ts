import { readdirSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Place } from './layout';
import { fontFiles, LINE, lettersOf } from './letters';
import { SERVICES } from './network';
import { isField, isText, isWindow, type Node } from './tree';

type Props = Node['props'];

const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;');

function colorOf(color: unknown): string {
  if (typeof color !== 'number') return 'transparent';
  const hex = (color >>> 0).toString(16).padStart(8, '0');
  return `#${hex.slice(2)}${hex.slice(0, 2)}`;
}

/** Android names a packaged picture by its path, in small letters and without signs; iOS keeps the path. */
const resourceOf = (file: string) =>
  file
    .replace(/^.*\/(assets|drawable-\w+)\/(?=src)/, '')
    .replace(/\.\w+$/, '')
    .toLowerCase()
    .replace(/[\\/]/g, '_')
    .replace(/\W/g, '');

const packaged = new Map(
  readdirSync('src/assets', { recursive: true, encoding: 'utf8' }).map((name) => {
    const file = path.join('src/assets', name);
    return [resourceOf(file), pathToFileURL(file).href];
  }),
);

function addressOf(source: unknown, services: string): string {
  const first = Array.isArray(source) ? source[0] : source;
  const uri = String(first?.uri ?? first ?? '');
  return packaged.get(resourceOf(uri)) ?? uri.replace(SERVICES, services);
}

const sides = ['Top', 'Right', 'Bottom', 'Left'] as const;
const corners = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'] as const;

function borderOf(props: Props, side: (typeof sides)[number]) {
  return Number(props[`border${side}Width`] ?? props.borderWidth ?? 0);
}

function transformOf(transform: unknown): string | undefined {
  if (!Array.isArray(transform)) return undefined;
  const steps = transform.flatMap((step: Record<string, unknown>) => Object.entries(step));
  return steps
    .map(([name, value]) => {
      const hasUnit = typeof value !== 'number' || !/^(translate|perspective)/.test(name);
      return `${name}(${Array.isArray(value) ? value.join() : value}${hasUnit ? '' : 'px'})`;
    })
    .join(' ');
}

interface StyledGradient {
  direction: { value: unknown };
  colorStops: { color: unknown }[];
}

function gradientOf(props: Props): string | undefined {
  const { colors, locations, startPoint, endPoint, experimental_backgroundImage: styled } = props;
  const [{ direction, colorStops }] = (styled ?? [{}]) as [Partial<StyledGradient>];
  if (direction)
    return `linear-gradient(${direction.value}deg, ${colorStops?.map(({ color }) => colorOf(color))})`;
  if (!Array.isArray(colors)) return undefined;
  const [[left = 0.5, top = 0] = [], [right = 0.5, bottom = 1] = []] = [startPoint, endPoint] as number[][];
  const angle = (Math.atan2(bottom - top, right - left) * 180) / Math.PI + 90;
  const stops = colors.map((color, index) => {
    const at = Array.isArray(locations) ? ` ${Number(locations[index]) * 100}%` : '';
    return `${colorOf(color)}${at}`;
  });
  return `linear-gradient(${angle}deg, ${stops})`;
}

function css(rules: Record<string, unknown>): string {
  return Object.entries(rules)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}:${escaped(String(value))};`)
    .join('');
}

/** The look that any view can have. */
function boxRules(props: Props): string {
  return css({
    background: gradientOf(props) ?? colorOf(props.backgroundColor),
    'border-width': sides.map((side) => `${borderOf(props, side)}px`).join(' '),
    'border-style': props.borderStyle ?? 'solid',
    'border-color': sides
      .map((side) => colorOf(props[`border${side}Color`] ?? props.borderColor ?? 0xff000000))
      .join(' '),
    'border-radius': corners
      .map((corner) => props[`border${corner}Radius`] ?? props.borderRadius ?? 0)
      .map((radius) => (typeof radius === 'number' ? `${radius}px` : radius))
      .join(' '),
    opacity: props.opacity,
    'z-index': props.zIndex ?? 0,
    transform: transformOf(props.transform),
  });
}

/** The drawings of `react-native-svg`, whose views are named as the elements. */
function drawing(node: Node): string {
  const { props, type } = node;
  const name = type.replace(/^RNSVG/, '').replace(/^./, (letter) => letter.toLowerCase());
  const paint = (given: unknown) => {
    const { type: kind, payload, brushRef } = (given ?? {}) as Record<string, unknown>;
    if (brushRef) return `url(#${brushRef})`;
    return kind === 0 ? colorOf(payload) : undefined;
  };
  const attributes: Record<string, unknown> = {
    ...Object.fromEntries(
      ['d', 'x', 'y', 'cx', 'cy', 'r', 'rx', 'ry', 'x1', 'y1', 'x2', 'y2', 'width', 'height', 'opacity'].map(
        (attribute) => [attribute, props[attribute]],
      ),
    ),
    id: props.name,
    transform: Array.isArray(props.matrix) ? `matrix(${props.matrix})` : undefined,
    fill: name === 'group' ? undefined : (paint(props.fill) ?? (props.fill === null ? 'none' : undefined)),
    stroke: paint(props.stroke),
    'stroke-width': props.strokeWidth,
    'stroke-dasharray': props.strokeDasharray,
    'fill-opacity': props.fillOpacity,
  };
  const gradient = props.gradient as number[] | undefined;
  const stops = (gradient ?? []).flatMap((at, index) =>
    index % 2 === 0 ? `<stop offset="${at}" stop-color="${colorOf(gradient?.[index + 1])}"/>` : [],
  );
  const element = name === 'group' ? 'g' : name;
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([attribute, value]) => ` ${attribute}="${escaped(String(value))}"`);
  return `<${element}${written.join('')}>${stops.join('')}${node.children.map(drawing).join('')}</${element}>`;
}

interface PictureOptions {
  placeOf: (node: Node) => Place;
  /** The services' address, for pictures that come from them. */
  address: string;
  /** By the keyboard, in px. */
  covered: number;
}

/** A page that shows in a browser what the phone's views look like where they lie. */
export function pictureOf(roots: Node[], { placeOf, address, covered }: PictureOptions): string {
  function text(node: Node): string {
    const letters = lettersOf(node);
    const size = Math.max(0, ...letters.map(({ size, style }) => Number(style.lineHeight ?? size * LINE)));
    const lines = Number(node.props.numberOfLines) || undefined;
    const rules = css({
      font: `${Math.max(0, ...letters.map((stretch) => stretch.size))}px/${size}px '${letters[0]?.font}'`,
      'text-align': node.props.textAlign,
      'align-content': isField(node) && !node.props.multiline ? 'center' : undefined,
      'padding-top': `${node.props.paddingTop ?? node.props.padding ?? 0}px`,
      'padding-left': `${node.props.paddingLeft ?? node.props.padding ?? 0}px`,
      'padding-right': `${node.props.paddingRight ?? node.props.padding ?? 0}px`,
      overflow: 'hidden',
      ...(lines === 1
        ? { 'white-space': 'pre', 'text-overflow': 'ellipsis' }
        : { 'white-space': 'pre-wrap' }),
      ...(lines && lines > 1
        ? { display: '-webkit-box', '-webkit-box-orient': 'vertical', '-webkit-line-clamp': lines }
        : {}),
    });
    const stretches = letters.map(({ text: written, size: letterSize, font, style }) => {
      const look = css({
        font: `${style.fontStyle ?? 'normal'} ${letterSize}px/${size}px '${font}'`,
        color: colorOf(style.color ?? 0xff000000),
        'text-decoration': style.textDecorationLine,
        'letter-spacing': style.letterSpacing && `${style.letterSpacing}px`,
      });
      return `<span style="${look}">${escaped(written)}</span>`;
    });
    return `${rules}">${stretches.join('')}`;
  }

  function inside(node: Node, place: Place): string {
    const { type, props } = node;
    if (isText(node)) return text(node);
    if (type.endsWith('ExpoImage')) {
      const fit = css({ width: '100%', height: '100%', 'object-fit': props.contentFit });
      const file = escaped(addressOf(props.source, address));
      return `overflow:hidden">${file && `<img src="${file}" style="${fit}">`}`;
    }
    if (type.includes('Switch')) {
      const isOn = props.value === true || props.on === true;
      const [track, thumb] = [props.trackTintColor ?? props.onTintColor, props.thumbTintColor ?? -1];
      const knob = css({
        width: '27px',
        height: '27px',
        margin: '2px',
        'border-radius': '50%',
        background: colorOf(thumb),
      });
      const pill = css({
        width: '51px',
        height: '31px',
        'border-radius': '16px',
        background: track ? colorOf(track) : '#888',
      });
      return `"><div style="${pill}"><div style="${isOn ? 'right:0;' : ''}${knob}"></div></div>`;
    }
    const isCut = /ScrollView$/.test(type) || props.overflow === 'hidden';
    const rules = isCut ? 'overflow:hidden">' : '">';
    if (/^RNSVGSvgView/.test(type)) {
      const { minX = 0, minY = 0, vbWidth = place.width, vbHeight = place.height } = props;
      const box = `width="100%" height="100%" viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}"`;
      return `${rules}<svg ${box}>${node.children.map(drawing).join('')}</svg>`;
    }
    const left = place.x + borderOf(props, 'Left');
    const top = place.y + borderOf(props, 'Top');
    // The others lie beside it.
    const isShown = (_page: Node, place: number) =>
      !type.endsWith('ViewPager') || place === props.initialPage;
    return (
      rules +
      node.children
        .filter(isShown)
        .map((inner) => child(inner, left, top))
        .join('')
    );
  }

  /** A window is drawn by itself, over all that it was opened from. */
  const child = (node: Node, left: number, top: number) => (isWindow(node) ? '' : view(node, left, top));

  function view(node: Node, left: number, top: number): string {
    if (node.props.display === 'none') return '';
    const place = placeOf(node);
    const { width, height } = place;
    const where = css({
      left: `${place.x - left}px`,
      top: `${place.y - top}px`,
      // A browser would break a text that lacks a part of a pixel.
      width: `${isText(node) ? width + 1 : width}px`,
      height: `${height}px`,
    });
    return `<div style="${where}${boxRules(node.props)}${inside(node, place)}</div>`;
  }

  const layers = roots.map((root) => `<div style="isolation:isolate">${view(root, 0, 0)}</div>`);
  const keyboard = `<div style="position:fixed;bottom:0;width:100%;height:${covered}px;background:#444"></div>`;
  const faces = Object.entries(fontFiles).map(([name, file]) => {
    const { href } = pathToFileURL(require.resolve(file));
    return `@font-face{font-family:'${name}';src:url(${href})}`;
  });
  const style = `${faces.join('')}body{margin:0;text-rendering:geometricPrecision}div{position:absolute;box-sizing:border-box}`;
  return `<!doctype html><meta charset="utf-8"><style>${style}</style>${layers.join('')}${keyboard}`;
}
