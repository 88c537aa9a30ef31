/**
 * The fisherman of the fishing screen. The client knows where the tip of his rod is on a stage of 720 × 1280, since it draws
 * the line from there; so his rod is laid from his hand to those very points, tick by tick, and bends as far as it must.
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

/** The rod's pieces, from the grip to the tip: the thinner one is, the more it gives. */
const PIECES = 8;
const PIECE = 21;
const pieces = Array.from({ length: PIECES }, (_, i) => i);
const gives = pieces.map((i) => (i ? 0.5 + i / PIECES : 0));
const nameOf = (i: number) => `rod${i}`;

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

/** Where the tip is, from the grip, when each piece turns by its share of `load` against the one before. */
function tipOf(load: number): Point {
  let angle = 0;
  return pieces.reduce<Point>(
    ([x, y], i) => {
      angle += load * gives[i];
      return [x + Math.cos(angle) * PIECE, y + Math.sin(angle) * PIECE];
    },
    [0, 0],
  );
}

/** How the pieces lie when the tip is there, each against the one before: the weight of the line bends them. */
function bend([x, y]: Point): number[] {
  const [dx, dy] = [x - HAND[0], y - HAND[1]];
  const reach = Math.hypot(dx, dy);
  let [slack, taut] = [0, 0.62];
  for (let step = 0; step < 24; step++) {
    const load = (slack + taut) / 2;
    if (Math.hypot(...tipOf(load)) > reach) slack = load;
    else taut = load;
  }
  const [tipX, tipY] = tipOf(slack);
  const first = Math.atan2(dy, dx) - Math.atan2(tipY, tipX);
  return gives.map((give, i) => degrees(i ? slack * give : first));
}

/** The same for a rod that nobody draws a line from: its angle from level, and how it swishes. */
const swing = (angle: number, whip = 0): Point => {
  const toTip = ((angle + whip * 0.4) * Math.PI) / 180;
  const reach = PIECES * PIECE * (1 - Math.abs(whip) / 400);
  return [HAND[0] + Math.cos(toTip) * reach, HAND[1] + Math.sin(toTip) * reach];
};

const REST = bend([414, 551]);
const turned = (angles: number[]) => angles.map((angle, i) => ((angle - REST[i] + 540) % 360) - 180);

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
      ...Object.fromEntries(
        pieces.map((i) => [nameOf(i), keys.map(({ tick, ease, turns }) => ({ tick, ease, rotation: turns[i] }))]),
      ),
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

/** One piece, a little longer than its share, so that no joint gapes when it bends. */
function piecePicture(i: number): Drawing {
  const [thick, thin] = [i, i + 1].map((at) => 7.6 - (at / PIECES) * 5.4);
  const start = i ? -1.5 : -24;
  const along = (extra: number) =>
    ribbon(pts(`${start} 0, 0 0, ${PIECE + 1.5} 0`), [thick + extra, thick + extra, thin + extra]);
  const ring = i % 2 ? stroked(`M${PIECE / 2} -3.6V3.6`, seal[500], 2.4) : '';
  const grip = i ? '' : stroked('M-18 0H8', '#7C4A2B', 6.4);
  return {
    width: 60,
    height: 24,
    body: at(30, 12, shape(along(3), ink[900]) + shape(along(0), '#C9A25B') + grip + ring),
  };
}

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
  const [x, y] = fromOrigin(HAND);
  const rod = pieces.map((i): FigurePart => {
    frames[nameOf(i)] = piecePicture(i);
    const joint = i ? { parent: nameOf(i - 1), x: PIECE, y: 0 } : { x, y };
    return { name: nameOf(i), picture: nameOf(i), ...joint, pinX: 30, pinY: 12, rotation: REST[i] };
  });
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
