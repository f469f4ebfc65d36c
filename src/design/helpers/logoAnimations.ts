import { channels, getColorStyle } from '../theme';
import type { Asset, Bezier, Keyframe, Layer, Lottie, Property, Shape } from './lottie';

/** A value at some frames of the whole animation: it moves evenly between them, and rests before and after. */
type Track<Value = number[]> = [frame: number, value: Value][];

/** A pace, by the handles of its curve. The last one goes a little too far, and comes back. */
const evenly = [0.167, 0.167, 0.833, 0.833] as const;
const swinging = [0.167, 0.167, 0.4, 1.3] as const;

const still = <Value>(k: Value): Property<Value> => ({ a: 0, k });

function moving<Value>(track: Track<Value>, st = 0, pace: readonly number[] = evenly): Property<Value> {
  const [outX = 0, outY = 0, inX = 0, inY = 0] = pace;
  const frames = track.map(([frame, s]): Keyframe<Value> => ({
    t: frame - st,
    s,
    o: { x: [outX], y: [outY] },
    i: { x: [inX], y: [inY] },
  }));
  return { a: 1, k: frames };
}

type Part = Pick<Layer, 'ty' | 'nm' | 'ind'> & Partial<Omit<Layer, 'ks'>> & { ks?: Partial<Layer['ks']> };

const layer = (op: number, { ks, ...part }: Part): Layer => ({
  ip: 0,
  op,
  st: 0,
  ks: { o: still([100]), r: still([0]), p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), ...ks },
  ...part,
});

const filled = (color: 'MAIN' | 'ACCENT', shape: Shape): Shape[] => [
  shape,
  {
    ty: 'fl',
    c: still([...channels(getColorStyle(color)).map((channel) => channel / 255), 1]),
    o: still([100]),
  },
];

const dot = (side: number): Shape => ({ ty: 'el', p: still([0, 0]), s: still([side, side]) });

/** One leg of the mark, as it stands left (-1) or right (1) of its middle. */
function leg(side: -1 | 1, share = 1): Bezier[] {
  const corners = [
    [-23, -45],
    [-23, -6],
    [2, 45],
    [23, 45],
  ];
  const v = corners.map(([x = 0, y = 0]) => [x * side * share, y * share]);
  const straight = v.map(() => [0, 0]);
  return [{ v, i: straight, o: straight, c: true }];
}

/** What the controller moves: both legs of the mark. */
const controller = 1;

interface Beat {
  frames: number;
  /** Where the mark's middle is. */
  middle: [x: number, y: number];
  /** How large the mark is, in percent. */
  beat: Track;
}

const controllerLayer = ({ frames, middle, beat }: Beat): Layer =>
  layer(frames, { ty: 3, nm: 'controller', ind: controller, ks: { p: still(middle), s: moving(beat) } });

/** The mark beats twice and never leaves; only its dot comes and goes. */
const steady: Beat = {
  frames: 60,
  middle: [100, 112],
  beat: [
    [0, [125, 125]],
    [6, [137, 137]],
    [12, [125, 125]],
    [18, [137, 137]],
    [27, [125, 125]],
  ],
};

const frame = { fr: 25, ip: 0, ddd: 0, markers: [] } as const;

export const steadyLogoAnimation: Lottie = {
  ...frame,
  v: '5.9.0',
  op: steady.frames,
  w: 200,
  h: 200,
  nm: 'Ardex, steady',
  assets: [],
  markers: [],
  layers: [
    controllerLayer(steady),
    ...([-1, 1] as const).map((side) =>
      layer(steady.frames, {
        ty: 4,
        nm: side < 0 ? 'left leg' : 'right leg',
        ind: 3 + side,
        parent: controller,
        ks: { p: still([side * 23, 0]) },
        shapes: filled('MAIN', { ty: 'sh', ks: still(leg(side)) }),
      }),
    ),
    layer(steady.frames, {
      ty: 4,
      nm: 'dot',
      ind: 5,
      ks: {
        // Between the feet.
        p: still([100, 154]),
        s: moving([
          [24, [0, 0]],
          [33, [140, 140]],
          [39, [110, 110]],
          [54, [110, 110]],
          [60, [0, 0]],
        ]),
      },
      shapes: filled('ACCENT', dot(18)),
    }),
  ],
};

interface Kind {
  v: string;
  nm: string;
  frames: number;
  side: number;
  middle: [x: number, y: number];
  /** What stands below the mark: a picture, and the layer that shows it. */
  wordmark?: { asset: Asset; place: [x: number, y: number] };
}

/** Two dots grow into the legs of the mark. It beats once, opens for its own dot, and fades. */
export function createLogoAnimation({ v, nm, frames, side: w, middle, wordmark }: Kind): Lottie {
  const [x, y] = middle;
  const beat: Track = [
    [20, [125, 125]],
    [24, [143.75, 143.75]],
    [26, [143.75, 143.75]],
    [30, [125, 125]],
  ];
  const legs = ([-1, 1] as const).map((side) => {
    const st = -7;
    const apart: Track = [
      [28, [side * 22.968, 0]],
      [35, [side * 41.312, 0]],
      [40, [side * 42.968, 0]],
    ];
    const growing: Track<Bezier[]> = [
      [-2, leg(side, 0.15)],
      [15, leg(side)],
    ];
    return layer(frames, {
      ty: 4,
      nm: side < 0 ? 'left leg' : 'right leg',
      ind: 3 + side,
      parent: controller,
      ip: side < 0 ? 5 : 6,
      st,
      ks: {
        p: moving(apart, st),
        o: moving(
          [
            [69, [100]],
            [74, [0]],
          ],
          st,
        ),
      },
      shapes: filled('MAIN', { ty: 'sh', ks: moving(growing, st) }),
    });
  });
  const dots = ([-1, 1] as const).map((side) => {
    const st = side < 0 ? 0 : 1;
    const from = side < 0 ? 0 : 2;
    return layer(side < 0 ? 5 : 6, {
      ty: 4,
      nm: side < 0 ? 'left dot' : 'right dot',
      ind: 6 + side,
      st,
      ks: {
        p: still([x + side * 29, y]),
        s: moving(
          [
            [from, [0, 0]],
            [from + 4, [100, 100]],
          ],
          st,
        ),
      },
      shapes: filled('MAIN', dot(18)),
    });
  });
  const ovalStart = -12;
  const oval = layer(69, {
    ty: 4,
    nm: 'oval',
    ind: 6,
    ip: 17,
    st: ovalStart,
    ks: {
      p: still([x, y - 70]),
      s: moving(
        [
          [23, [106.75, 0]],
          [35, [152.5, 152.5]],
        ],
        ovalStart,
        swinging,
      ),
      o: moving(
        [
          [64, [100]],
          [69, [0]],
        ],
        ovalStart,
      ),
    },
    shapes: filled('ACCENT', dot(18)),
  });
  const name = wordmark && {
    ...layer(frames, {
      ty: 2,
      nm: 'wordmark',
      ind: 8,
      refId: wordmark.asset.id,
      ks: {
        p: still(wordmark.place),
        a: still([wordmark.asset.w / 2, wordmark.asset.h / 2]),
        s: still([50, 50]),
        o: moving([
          [35, [0]],
          [41, [100]],
          [63, [100]],
          [68, [0]],
        ]),
      },
    }),
  };
  return {
    ...frame,
    v,
    nm,
    op: frames,
    w,
    h: w,
    assets: wordmark ? [wordmark.asset] : [],
    markers: [],
    layers: [...(name ? [name] : []), controllerLayer({ frames, middle, beat }), ...legs, oval, ...dots],
  };
}

export const loaderLogoAnimationNoText = createLogoAnimation({
  v: '5.9.0',
  nm: 'Ardex',
  frames: 75,
  side: 200,
  middle: [100, 112],
});
