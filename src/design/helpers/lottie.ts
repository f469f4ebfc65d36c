import { Easing } from 'react-native';

/** The part of the Lottie format that our animations use, under the format's own names. */
type Numbers = number[];

export interface Bezier {
  /** Points, and the handles of the curves that lead into them and out of them, as seen from the point. */
  v: Numbers[];
  i: Numbers[];
  o: Numbers[];
  c: boolean;
}

interface Handle {
  x: Numbers;
  y: Numbers;
}

export interface Keyframe<Value> {
  t: number;
  s: Value;
  /** How the value leaves this frame, and arrives at the next one. */
  o: Handle;
  i: Handle;
}

export type Property<Value = Numbers> = { a: 0; k: Value } | { a: 1; k: Keyframe<Value>[] };

/** Opacity, rotation, position, anchor and scale. */
interface Transform {
  o: Property;
  r: Property;
  p: Property;
  a: Property;
  s: Property;
}

export type Shape =
  | { ty: 'sh'; ks: Property<Bezier[]> }
  | { ty: 'el'; p: Property; s: Property }
  | { ty: 'fl'; c: Property; o: Property };

export interface Layer {
  /** 2 is a picture, 3 moves those that name it as their parent, and 4 has shapes. */
  ty: 2 | 3 | 4;
  nm: string;
  ind: number;
  parent?: number;
  refId?: string;
  ip: number;
  op: number;
  /** Where the layer's own time begins. */
  st: number;
  ks: Transform;
  shapes?: Shape[];
}

export interface Asset {
  id: string;
  w: number;
  h: number;
  /** Its address. */
  p: string;
  e: 1;
}

export interface Lottie {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm: string;
  ddd: 0;
  assets: Asset[];
  layers: Layer[];
  markers: never[];
}

type Deep = number | Deep[] | { [name: string]: Deep | boolean };

/** Between two values of one form, such as two outlines with as many points. */
function mix<Value>(from: Value, to: Value, share: number): Value {
  const between = (a: Deep, b: Deep): Deep => {
    if (typeof a === 'number') return a + ((b as number) - a) * share;
    if (Array.isArray(a)) return a.map((item, index) => between(item, (b as Deep[])[index]!));
    return Object.fromEntries(
      Object.entries(a).map(([name, part]) => [
        name,
        typeof part === 'boolean' ? part : between(part, (b as Record<string, Deep>)[name]!),
      ]),
    );
  };
  return between(from as Deep, to as Deep) as Value;
}

function valueAt<Value>(property: Property<Value>, time: number): Value {
  if (property.a === 0) return property.k;
  const frames = property.k;
  const next = frames.findIndex(({ t }) => t > time);
  if (next <= 0) return frames.at(next)!.s;
  const [from, to] = [frames[next - 1]!, frames[next]!];
  const { o, i } = from;
  const ease = Easing.bezier(o.x[0]!, o.y[0]!, i.x[0]!, i.y[0]!);
  return mix(from.s, to.s, ease((time - from.t) / (to.t - from.t)));
}

/** The numbers a to f of an SVG's `matrix()`. */
type Matrix = [number, number, number, number, number, number];

const multiply = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

function matrixOf(transform: Transform, time: number): Matrix {
  const [x = 0, y = 0] = valueAt(transform.p, time);
  const [anchorX = 0, anchorY = 0] = valueAt(transform.a, time);
  const [width = 100, height = 100] = valueAt(transform.s, time);
  const angle = (valueAt(transform.r, time)[0]! * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const turned = [cos * width, sin * width, -sin * height, cos * height].map((part) => part / 100);
  return multiply([...turned, x, y] as Matrix, [1, 0, 0, 1, -anchorX, -anchorY]);
}

function pathOf({ v, i, o, c }: Bezier): string {
  const curve = (from: number, to: number) => {
    const [fromX = 0, fromY = 0] = v[from]!;
    const [toX = 0, toY = 0] = v[to]!;
    const [outX = 0, outY = 0] = o[from]!;
    const [inX = 0, inY = 0] = i[to]!;
    return `C${fromX + outX} ${fromY + outY} ${toX + inX} ${toY + inY} ${toX} ${toY}`;
  };
  const curves = v.slice(1).map((_, index) => curve(index, index + 1));
  return `M${v[0]!.join(' ')}${curves.join('')}${c ? `${curve(v.length - 1, 0)}Z` : ''}`;
}

function ellipseOf([x = 0, y = 0]: Numbers, [width = 0, height = 0]: Numbers): string {
  const arc = (end: number) => `A${width / 2} ${height / 2} 0 0 1 ${end} ${y}`;
  return `M${x - width / 2} ${y}${arc(x + width / 2)}${arc(x - width / 2)}Z`;
}

const colorOf = (channels: Numbers) =>
  `rgb(${channels
    .slice(0, 3)
    .map((channel) => Math.round(channel * 255))
    .join(',')})`;

interface Placed {
  transform: string;
  opacity: number;
}

/** What a layer draws: an outline filled with a colour, or a picture. */
type Drawn = Placed & ({ d: string; fill: string } | { href: string; width: number; height: number });

/** All that an animation shows at one frame, from back to front. */
export function frameOf({ layers, assets }: Lottie, frame: number): Drawn[] {
  const placeOf = ({ ks, st, parent }: Layer): Matrix => {
    const own = matrixOf(ks, frame - st);
    const holder = parent === undefined ? undefined : layers.find(({ ind }) => ind === parent);
    return holder ? multiply(placeOf(holder), own) : own;
  };
  const draw = (layer: Layer): Drawn[] => {
    const { ks, st, ip, op, refId, shapes = [] } = layer;
    const time = frame - st;
    const opacity = valueAt(ks.o, time)[0]! / 100;
    if (frame < ip || frame >= op || opacity === 0) return [];
    const placed = { transform: `matrix(${placeOf(layer).join(' ')})`, opacity };
    const picture = assets.find(({ id }) => id === refId);
    if (picture) return [{ ...placed, href: picture.p, width: picture.w, height: picture.h }];
    const paint = shapes.find((shape) => shape.ty === 'fl');
    const fill = paint ? colorOf(valueAt(paint.c, time)) : 'none';
    return shapes.flatMap((shape) => {
      if (shape.ty === 'fl') return [];
      const d =
        shape.ty === 'sh'
          ? valueAt(shape.ks, time).map(pathOf).join('')
          : ellipseOf(valueAt(shape.p, time), valueAt(shape.s, time));
      return { ...placed, d, fill };
    });
  };
  return [...layers].reverse().flatMap(draw);
}
