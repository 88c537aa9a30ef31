/**
 * The fisherman of the fishing screen. The client knows where the tip of his rod is on a stage of 720 × 1280, since it draws
 * the line from there; so his rod is laid from his hand to those very points, tick by tick.
 */
import type { FigureAction, FigureFile, FigureKey, FigurePart } from '@/engine/clip/FigureFile';
import { type Atlas, atlas } from '../../../art/atlas';
import { at, type Drawing, type Point, pts, ribbon, shape, stroked } from '../../../art/draw';
import { heroLimbs, type Limb } from '../../../art/hero';
import type { Look } from '../../../art/look';
import { type Pose, standing } from '../../../art/pose';
import { gold, ink, seal } from '../../../art/tokens';

/** Points of the stage: the figure's own, his feet, and the hand that holds the rod. */
const ORIGIN: Point = [332, 738];
const FEET: Point = [304, 852];
const HAND: Point = [352, 700];
const SIZE = 1.6;

const LOWER = 94;
const UPPER = 74;

const look: Look = {
  robe: 0,
  hair: 'hat',
  face: 'calm',
  weapon: 'none',
  dress: 'short',
  scarf: false,
  fringe: false,
  hairColor: '#20232D',
  skin: '#E9C7A0',
};

const pose: Pose = {
  ...standing,
  near: pts('-15 -130, -16 -102, 16 -80'),
  far: pts('14 -130, 32 -114, 31 -96'),
  feet: pts('-17 -2, 14 -4'),
};

const degrees = (radians: number) => (radians * 180) / Math.PI;
const toStage = ([x, y]: Point): Point => [FEET[0] + x * SIZE, FEET[1] + y * SIZE];
const fromOrigin = ([x, y]: Point): Point => [x - ORIGIN[0], y - ORIGIN[1]];

/** How the two halves of the rod lie when its tip is there: the weight of the line bends it. */
function bend([x, y]: Point): { lower: number; upper: number } {
  const [dx, dy] = [x - HAND[0], y - HAND[1]];
  const reach = Math.min(Math.hypot(dx, dy), LOWER + UPPER - 0.1);
  const cosine = (LOWER ** 2 + reach ** 2 - UPPER ** 2) / (2 * LOWER * reach);
  const lower = Math.atan2(dy, dx) - Math.acos(Math.min(1, cosine));
  const knee: Point = [HAND[0] + Math.cos(lower) * LOWER, HAND[1] + Math.sin(lower) * LOWER];
  return { lower: degrees(lower), upper: degrees(Math.atan2(y - knee[1], x - knee[0]) - lower) };
}

/** The same for a rod that nobody draws a line from: its angle from level, and how it swishes. */
const swing = (angle: number, whip = 0): Point => {
  const lower = (angle * Math.PI) / 180;
  const upper = lower + (whip * Math.PI) / 180;
  return [
    HAND[0] + Math.cos(lower) * LOWER + Math.cos(upper) * UPPER,
    HAND[1] + Math.sin(lower) * LOWER + Math.sin(upper) * UPPER,
  ];
};

const REST = bend([414, 551]);
const turned = ({ lower, upper }: { lower: number; upper: number }) => {
  const nearest = (angle: number) => ((angle + 540) % 360) - 180;
  return [nearest(lower - REST.lower), nearest(upper - REST.upper)];
};

type Step = [tick: number, tip: Point, ease?: FigureKey['ease']];

/** The rod's way, and that of limbs by their angles. */
function action(
  ticks: number,
  steps: Step[],
  limbs: Partial<Record<Limb, [tick: number, angle: number][]>>,
): FigureAction {
  const keys = steps.map(([tick, tip, ease]) => ({ tick, ease, turns: turned(bend(tip)) }));
  const body = Object.entries(limbs).flatMap(([name, angles]) => {
    const track = angles.map(([tick, rotation]) => ({ tick, rotation }));
    return [
      [name, track],
      [`${name}Edge`, track],
    ];
  });
  return {
    ticks,
    tracks: {
      ...Object.fromEntries(body),
      rod: keys.map(({ tick, ease, turns }) => ({ tick, ease, rotation: turns[0] })),
      rodTip: keys.map(({ tick, ease, turns }) => ({ tick, ease, rotation: turns[1] })),
    },
  };
}

const shaking = (f: number): Point => {
  const x = f < 7 ? 517.25 - 5.89 * f : 440.64 + 5.89 * f;
  return [x, 1.43 * x - 11];
};

const actions: FigureFile['actions'] = {
  daijidonghua: action(
    60,
    [
      [0, [414, 551], 'linear'],
      [30, [390, 534], 'linear'],
      [60, [414, 551]],
    ],
    {
      body: [
        [0, 0],
        [30, -1.2],
        [60, 0],
      ],
      head: [
        [0, 0],
        [30, 1.6],
        [60, 0],
      ],
      nearArm: [
        [0, 0],
        [30, -2.4],
        [60, 0],
      ],
    },
  ),
  paogandonghua: action(
    24,
    [
      [0, swing(-72)],
      [8, swing(-152, -14), 'in'],
      [12, swing(-34, -26), 'out'],
      [16, swing(-12, 14)],
      [24, [414, 551]],
    ],
    {
      body: [
        [0, 0],
        [8, -9],
        [12, 8],
        [16, 6],
        [24, 0],
      ],
      head: [
        [0, 0],
        [8, 5],
        [13, -4],
        [24, 0],
      ],
      nearArm: [
        [0, 0],
        [8, -22],
        [12, 16],
        [24, 0],
      ],
      farArm: [
        [0, 0],
        [8, -14],
        [12, 12],
        [24, 0],
      ],
    },
  ),
  doudongdonghua: action(
    8,
    [
      [0, [414, 550], 'hold'],
      [1, [470, 595], 'hold'],
      [2, [513, 675], 'hold'],
      [3, [514, 729], 'hold'],
      [8, [514, 729]],
    ],
    {
      body: [
        [0, 0],
        [3, 7],
        [8, -6],
      ],
      head: [
        [0, 0],
        [3, -5],
        [8, 4],
      ],
      nearArm: [
        [0, 0],
        [3, 12],
        [8, 8],
      ],
    },
  ),
  doudongdonghua1: action(
    14,
    [...Array.from({ length: 14 }, (_, f): Step => [f, shaking(f), 'hold']), [14, shaking(0)]],
    {
      body: [
        [0, -6],
        [7, -9],
        [14, -6],
      ],
      head: [
        [0, 4],
        [7, 7],
        [14, 4],
      ],
      nearArm: [
        [0, 8],
        [7, 4],
        [14, 8],
      ],
      legs: [
        [0, 0],
        [7, -0.8],
        [14, 0],
      ],
    },
  ),
  tigandonghua: action(
    22,
    [
      [0, [514, 729], 'in'],
      [5, swing(-96, 30), 'out'],
      [10, swing(-112, -8)],
      [22, [414, 551]],
    ],
    {
      body: [
        [0, -6],
        [5, -12],
        [12, -4],
        [22, 0],
      ],
      head: [
        [0, 4],
        [5, -6],
        [12, 6],
        [22, 0],
      ],
      nearArm: [
        [0, 8],
        [5, -26],
        [14, -10],
        [22, 0],
      ],
      farArm: [
        [0, 0],
        [5, -18],
        [22, 0],
      ],
    },
  ),
  miss: action(
    26,
    [
      [0, [414, 551], 'in'],
      [4, swing(-104, 18), 'out'],
      [9, swing(-118, -12)],
      [18, swing(-52, 26)],
      [26, [414, 551]],
    ],
    {
      body: [
        [0, 0],
        [5, -10],
        [12, 5],
        [26, 0],
      ],
      head: [
        [0, 0],
        [5, -5],
        [11, 13],
        [15, 8],
        [19, 13],
        [26, 0],
      ],
      nearArm: [
        [0, 0],
        [5, -20],
        [14, 8],
        [26, 0],
      ],
    },
  ),
};

/** Around everything, seen from the figure's own point. As far above as below, for the client centres it by its height. */
const FRAME = { left: -170, top: -270, width: 340, height: 540 };

const pins: Record<Limb, { pin: Point; parent?: Limb }> = {
  legs: { pin: [0, 0] },
  body: { pin: pose.hip },
  hair: { pin: [pose.head[0] - 8, pose.head[1] - 6], parent: 'head' },
  farArm: { pin: pose.far[0], parent: 'body' },
  head: { pin: pose.neck, parent: 'body' },
  nearArm: { pin: pose.near[0], parent: 'body' },
  weapon: { pin: pose.near[2], parent: 'nearArm' },
};

const pinOf = (limb: Limb) => fromOrigin(toStage(pins[limb].pin));

function limbPart(name: string, limb: Limb): FigurePart {
  const [x, y] = pinOf(limb);
  const { parent } = pins[limb];
  const [fromX, fromY] = parent ? pinOf(parent) : [0, 0];
  return {
    name,
    picture: name,
    ...(parent && { parent }),
    x: x - fromX,
    y: y - fromY,
    pinX: x - FRAME.left,
    pinY: y - FRAME.top,
  };
}

const rodPicture = (length: number, thick: number, thin: number, more = ''): Drawing => {
  const along = (extra: number) =>
    ribbon(
      pts(`-24 0, 0 0, ${length / 2} 0, ${length} 0`),
      [thick, thick, (thick + thin) / 2, thin].map((w) => w + extra),
    );
  const body = shape(along(3.4), ink[900]) + shape(along(0), '#C9A25B') + more;
  return { width: length + 44, height: 28, body: at(30, 14, body) };
};
const rings = (...places: number[]) => places.map((x) => stroked(`M${x} -4V4`, seal[500], 2.4)).join('');

/** A cape of straw over his shoulders. */
const CAPE = (() => {
  const straws = pts('-34 -74, -26 -70, -18 -68, -10 -68, -2 -70, 6 -72').map(
    ([x, y]) => `M${x * 0.5 - 2} -128L${x} ${y}`,
  );
  return (
    shape(
      'M-16 -140Q-34 -118 -40 -72L-31 -77L-25 -68L-18 -75L-12 -66L-5 -74L2 -68L7 -78Q10 -112 12 -138Z',
      '#C7A560',
      `stroke="${ink[900]}" stroke-width="1.6" stroke-linejoin="round"`,
    ) +
    stroked(straws.join(''), '#8A6A34', 1.4) +
    stroked('M-16 -139Q-2 -130 12 -138', gold[700], 3)
  );
})();

export function fisherman(): { file: FigureFile; parts: (path: string) => Atlas } {
  const frames: Record<string, Drawing> = {};
  const draw = (markup: string): Drawing => {
    const [x, y] = fromOrigin(FEET);
    return { width: FRAME.width, height: FRAME.height, body: at(x - FRAME.left, y - FRAME.top, markup, SIZE) };
  };
  const edges: FigurePart[] = [];
  const fronts: FigurePart[] = [];
  for (const { name, edge, front } of heroLimbs('fisherman', { pen: 1.3, pose, look })) {
    if (name === 'weapon') continue;
    if (edge) {
      frames[`${name}Edge`] = draw(edge);
      edges.push(limbPart(`${name}Edge`, name));
    }
    frames[name] = draw(front + (name === 'body' ? CAPE : ''));
    fronts.push(limbPart(name, name));
  }
  frames.rod = rodPicture(LOWER, 8, 5.6, rings(20, 58, 90));
  frames.rodTip = rodPicture(UPPER, 5.2, 2.2, rings(30, 66));
  const [x, y] = fromOrigin(HAND);
  const rod: FigurePart[] = [
    { name: 'rod', picture: 'rod', x, y, pinX: 30, pinY: 14, rotation: REST.lower },
    { name: 'rodTip', picture: 'rodTip', parent: 'rod', x: LOWER, y: 0, pinX: 30, pinY: 14, rotation: REST.upper },
  ];
  const nearArm = fronts.findIndex(({ name }) => name === 'nearArm');
  return {
    file: {
      atlas: 'fisherman.parts.json',
      parts: [...edges, ...fronts.slice(0, nearArm), ...rod, ...fronts.slice(nearArm)],
      actions,
    },
    parts: (path) => atlas(path, frames, { trim: true }),
  };
}
