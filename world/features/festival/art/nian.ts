/**
 * The beast that comes with the new year: a lion of paper with one horn. It stands, flinches, falls on its belly, lies there
 * dizzy, and gets up again. Units are those of the stage; between its feet is (0, 0).
 */
import type { FigureAction, FigureFile, FigureKey, FigurePart } from '@/engine/clip/FigureFile';
import { type Atlas, atlas } from '../../../art/atlas';
import {
  at,
  blob,
  circle,
  clipped,
  type Drawing,
  oval,
  type Point,
  pts,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { gold, ink, paper, seal } from '../../../art/tokens';

interface Coat {
  skin: string;
  deep: string;
  mane: string;
  tip: string;
  belly: string;
}

/** By the last digit of its figure. */
const coats: Coat[] = [
  { skin: '#DE4B33', deep: '#8E1F12', mane: '#F2A93B', tip: '#FBE08A', belly: '#F8DDB0' },
  { skin: '#3E9187', deep: '#1D4E4D', mane: '#E8743C', tip: '#F8C06A', belly: '#E4EBCB' },
  { skin: '#4A5368', deep: '#1F2432', mane: '#C5341E', tip: '#F08B5A', belly: '#D6D2C6' },
  { skin: '#7B56B4', deep: '#3B2563', mane: '#4FB3C9', tip: '#BDEBEF', belly: '#EBDCF0' },
  { skin: '#DDA23C', deep: '#8A5216', mane: '#C5341E', tip: '#F3874F', belly: '#FFF3D0' },
];

const PEN = 5;
const CUT = 12;
const EDGE = `stroke="${ink[900]}" stroke-width="${PEN}" stroke-linejoin="round"`;
const WHITE = wash([0, '#FFFFFF'], [1, '#DFE3DC']);

/** What a part is cut from, and what is painted on it. */
interface Cut {
  outlines: string[];
  front: string;
}

const cutOut = (outline: string, fill: string, more = ''): Cut => ({
  outlines: [outline],
  front: shape(outline, fill, EDGE) + more,
});
const joined = (...cuts: Cut[]): Cut => ({
  outlines: cuts.flatMap(({ outlines }) => outlines),
  front: cuts.map(({ front }) => front).join(''),
});

/** A flame of hair that curls at its end. */
function curl([x, y]: Point, angle: number, length: number, width: number, { mane, tip }: Coat): Cut {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const along = (far: number, aside: number) => `${x + cos * far - sin * aside} ${y + sin * far + cos * aside}`;
  const spine = [
    along(0, 0),
    along(length * 0.5, width * 0.18),
    along(length * 0.85, -width * 0.1),
    along(length, -width * 0.62),
  ];
  const outline = ribbon(pts(spine.join()), [width, width * 0.86, width * 0.46, 1]);
  const vein = ribbon(pts(spine.slice(0, 3).join()), [width * 0.3, width * 0.24, 1]);
  return cutOut(outline, mane, shape(vein, tip));
}

const tail = (coat: Coat): Cut =>
  joined(
    ...[-2.15, -0.75, -1.8, -1.1, -1.45].map((angle, i) =>
      curl([176, -196], angle, [104, 104, 132, 134, 158][i], 54, coat),
    ),
  );

const claws = (x: number, y: number): Cut =>
  joined(
    ...[-26, 0, 26].map((dx) =>
      cutOut(
        blob(pts(`${x + dx - 13} ${y - 8}, ${x + dx} ${y - 20}, ${x + dx + 13} ${y - 8}, ${x + dx} ${y + 8}`)),
        paper[100],
      ),
    ),
  );

function leg(x: number, top: number, width: number, coat: Coat, isFar = false): Cut {
  const half = width / 2;
  const knee = top + half;
  const outline =
    `M${x - half} ${knee}C${x - half - 8} ${knee / 2} ${x - half + 6} -44 ${x - half - 10} -26Q${x - half - 18} 4 ${x} 4` +
    `Q${x + half + 18} 4 ${x + half + 8} -26C${x + half - 4} -46 ${x + half + 10} ${knee / 2} ${x + half} ${knee}A${half} ${half} 0 0 0 ${x - half} ${knee}Z`;
  const fill = isFar ? coat.deep : wash([0, coat.skin], [0.6, coat.skin], [1, coat.deep]);
  const cuff = [-0.8, 0, 0.8].map((side) => curl([x + side * half * 0.9, -64], 1.57 + side * 0.5, 44, 30, coat));
  const pin = circle(x, knee, 6, gold[300], `stroke="${ink[900]}" stroke-width="3"`);
  return joined(cutOut(outline, fill, isFar ? '' : pin), claws(x - 2, -4), ...cuff);
}

/** Rows of scales that end at the outline. */
function scales(outline: string, coat: Coat): string {
  const rows = Array.from({ length: 5 }, (_, row) =>
    Array.from({ length: 8 }, (__, i) => {
      const [x, y] = [-70 + i * 40 + (row % 2) * 20, -262 + row * 32];
      return stroked(`M${x - 20} ${y}Q${x} ${y + 34} ${x + 20} ${y}`, coat.deep, 3.4, 'opacity=".55"');
    }).join(''),
  ).join('');
  return clipped(outline, rows);
}

function body(coat: Coat): Cut {
  const outline = blob(pts('-92 -236, -20 -276, 90 -270, 176 -226, 198 -150, 166 -88, 60 -72, -60 -84, -108 -150'));
  const belly = blob(pts('-70 -104, 30 -112, 130 -104, 150 -84, 50 -66, -60 -78'));
  const back = [-2.0, -1.85, -1.7, -1.5].map((angle, i) =>
    curl([10 + i * 44, -262 + i * i * 3], angle + 0.5, 62 - i * 5, 40, coat),
  );
  const cloth = shape('M20 -274Q96 -296 140 -252L112 -166Q64 -150 18 -170Z', seal[500], EDGE);
  const hem =
    stroked('M22 -180Q66 -162 110 -178', gold[300], 8) +
    circle(78, -222, 17, gold[300], EDGE) +
    circle(78, -222, 6, seal[500]);
  return joined(
    ...back,
    cutOut(
      outline,
      wash([0, coat.skin], [1, coat.deep]),
      scales(outline, coat) + shape(belly, coat.belly) + cloth + hem,
    ),
  );
}

const HEAD: Point = [-78, -236];

function mane(coat: Coat): Cut {
  const ring = (count: number, from: number, to: number, radius: number, length: number, width: number) =>
    Array.from({ length: count }, (_, i) => {
      const angle = from + ((to - from) * i) / (count - 1);
      return curl(
        [HEAD[0] + Math.cos(angle) * radius, HEAD[1] + Math.sin(angle) * radius * 0.9],
        angle,
        length,
        width,
        coat,
      );
    });
  return joined(...ring(13, -4.1, 0.96, 88, 84, 58), ...ring(11, -3.9, 0.76, 72, 62, 50));
}

function jaw(coat: Coat): Cut {
  const outline = blob(pts('-156 -196, -80 -186, -6 -196, -14 -150, -52 -120, -104 -120, -146 -150'));
  const beard = [-1, -0.5, 0, 0.5, 1].map((side) => {
    const spine = pts(
      `${-80 + side * 40} -138, ${-80 + side * 50} -108, ${-80 + side * 44} ${-78 - Math.abs(side) * 14}`,
    );
    return cutOut(ribbon(spine, [30, 22, 1]), WHITE);
  });
  const tongue = shape(blob(pts('-116 -186, -80 -190, -46 -186, -54 -152, -80 -142, -108 -152')), '#F0806A', EDGE);
  const teeth = [-134, -28].map((x) => shape(`M${x - 11} -176L${x} -208L${x + 11} -176Z`, WHITE, EDGE)).join('');
  return joined(...beard, cutOut(outline, coat.deep, tongue + teeth));
}

type Face = 'head' | 'headHurt' | 'headDizzy';

function eye(x: number, face: Face): string {
  const side = x < HEAD[0] ? 1 : -1;
  if (face === 'headHurt') {
    return (
      circle(x, -264, 27, paper[50], EDGE) +
      stroked(`M${x - 13 * side} -276L${x + 12 * side} -264L${x - 13 * side} -252`, ink[900], 7)
    );
  }
  if (face === 'headDizzy') {
    const turns = Array.from({ length: 26 }, (_, i): Point => {
      const [angle, far] = [i * 0.62, 1 + i * 0.76];
      return [x + Math.cos(angle) * far, -264 + Math.sin(angle) * far];
    });
    return (
      circle(x, -264, 27, paper[50], EDGE) +
      stroked(`M${turns.map((p) => p.map((v) => v.toFixed(1)).join(' ')).join('L')}`, ink[900], 4.4)
    );
  }
  return (
    circle(x, -264, 27, wash([0, '#FFF6B8'], [1, '#FFC93C']), EDGE) +
    oval(x + 4 * side, -262, 8, 15, ink[900]) +
    circle(x + 6 * side - 4, -270, 5, '#FFFFFF')
  );
}

function head(coat: Coat, face: Face): Cut {
  const skull = blob(
    pts('-164 -262, -142 -322, -80 -342, -18 -322, 4 -262, -6 -206, -42 -182, -80 -188, -118 -182, -154 -206'),
  );
  const muzzle = blob(pts('-136 -226, -80 -238, -24 -226, -20 -196, -48 -178, -80 -188, -112 -178, -140 -196'));
  const ear = (side: number) =>
    joined(
      cutOut(
        blob(
          pts(`${-80 + side * 74} -300, ${-80 + side * 112} -352, ${-80 + side * 126} -300, ${-80 + side * 98} -270`),
        ),
        coat.skin,
        shape(
          blob(
            pts(`${-80 + side * 86} -300, ${-80 + side * 108} -332, ${-80 + side * 114} -300, ${-80 + side * 96} -284`),
          ),
          coat.belly,
        ),
      ),
    );
  const brow = (side: number) =>
    shape(
      ribbon(
        pts(`${-80 + side * 18} -292, ${-80 + side * 46} -312, ${-80 + side * 84} -306, ${-80 + side * 92} -326`),
        [16, 24, 20, 1],
      ),
      gold[300],
      EDGE,
    );
  const horn = cutOut(
    ribbon(pts('-80 -322, -86 -364, -78 -402, -56 -428'), [46, 36, 24, 1]),
    wash([0, '#FFF3C8'], [1, gold[500]]),
    stroked('M-104 -346Q-84 -336 -62 -350M-101 -372Q-84 -362 -66 -374M-94 -396Q-80 -388 -66 -398', gold[700], 4),
  );
  const fangs = [-122, -98, -62, -38]
    .map((x, i) => shape(`M${x - 9} -190L${x} ${i % 3 ? -172 : -158}L${x + 9} -190Z`, WHITE, EDGE))
    .join('');
  const nose =
    shape(blob(pts('-104 -234, -80 -244, -56 -234, -64 -214, -80 -208, -96 -214')), ink[700], EDGE) +
    oval(-88, -230, 7, 4, ink[300]);
  const cheeks = [-146, -14].map((x) => circle(x, -224, 13, '#F6A38A', 'opacity=".8"')).join('');
  const mark = shape('M-80 -322Q-66 -304 -80 -286Q-94 -304 -80 -322Z', gold[300], EDGE);
  return joined(
    ear(-1),
    ear(1),
    horn,
    cutOut(
      skull,
      wash([0, coat.skin], [1, coat.deep]),
      cheeks +
        fangs +
        shape(muzzle, coat.belly, EDGE) +
        nose +
        eye(-126, face) +
        eye(-34, face) +
        brow(-1) +
        brow(1) +
        mark,
    ),
  );
}

const FRAME = { left: -260, top: -450, width: 560, height: 480 };

type PartName = 'tail' | 'farHind' | 'farFore' | 'body' | 'hind' | 'fore' | 'mane' | 'jaw' | 'head';
const pins: Record<PartName, { pin: Point; parent: string }> = {
  tail: { pin: [172, -196], parent: 'body' },
  farHind: { pin: [96, -130], parent: 'all' },
  farFore: { pin: [-24, -140], parent: 'all' },
  body: { pin: [60, -80], parent: 'all' },
  hind: { pin: [150, -130], parent: 'all' },
  fore: { pin: [-76, -140], parent: 'all' },
  mane: { pin: [-40, -220], parent: 'body' },
  jaw: { pin: [-80, -206], parent: 'head' },
  head: { pin: [-52, -214], parent: 'body' },
};

function part(name: string, of: PartName): FigurePart {
  const { pin, parent } = pins[of];
  const from = parent === 'all' ? [0, 0] : pins[parent as PartName].pin;
  return {
    name,
    picture: name,
    parent,
    x: pin[0] - from[0],
    y: pin[1] - from[1],
    pinX: pin[0] - FRAME.left,
    pinY: pin[1] - FRAME.top,
  };
}

type Steps = [tick: number, key: Omit<FigureKey, 'tick'>][];

/** The edges move with their parts. */
const action = (ticks: number, tracks: Partial<Record<PartName | 'all', Steps>>): FigureAction => ({
  ticks,
  tracks: Object.fromEntries(
    Object.entries(tracks).flatMap(([name, steps]) => {
      const keys = steps.map(([tick, key]) => ({ tick, ...key }));
      const edge = keys.map(({ picture, ...key }) => key);
      return name === 'all'
        ? [[name, keys]]
        : [
            [name, keys],
            [`${name}Edge`, edge],
          ];
    }),
  ),
});

/** On its belly, its chin on the ground and its legs to both sides. */
const lying = {
  body: { y: 70, scaleY: 0.9 },
  head: { y: 44, rotation: -9, picture: 'headDizzy' },
  mane: { y: 34, rotation: -5, scaleY: 0.94 },
  jaw: { scaleY: 0.7 },
  fore: { x: -66, y: 92, rotation: 74 },
  farFore: { x: -30, y: 92, rotation: 58 },
  hind: { x: 30, y: 80, rotation: -64 },
  farHind: { x: 20, y: 84, rotation: -50 },
  tail: { y: 14, rotation: 58 },
} satisfies Partial<Record<PartName, Omit<FigureKey, 'tick'>>>;
type Lying = keyof typeof lying;

const settle = (from: number, to: number, early: Partial<Record<Lying, Omit<FigureKey, 'tick'>>> = {}) =>
  Object.fromEntries(
    (Object.keys(lying) as Lying[]).map((name): [Lying, Steps] => [
      name,
      [
        [0, {}],
        [from, { ease: 'in', ...early[name] }],
        [to, lying[name]],
      ],
    ]),
  );

const actions: FigureFile['actions'] = {
  stand: action(60, {
    body: [
      [0, {}],
      [30, { scaleY: 1.02 }],
      [60, {}],
    ],
    head: [
      [0, {}],
      [18, { rotation: -2.4, y: -3 }],
      [42, { rotation: 2, y: 3 }],
      [60, {}],
    ],
    mane: [
      [0, {}],
      [24, { rotation: -2, scaleX: 1.02 }],
      [48, { rotation: 2 }],
      [60, {}],
    ],
    jaw: [
      [0, {}],
      [20, { y: 5 }],
      [40, {}],
      [60, {}],
    ],
    tail: [
      [0, {}],
      [15, { rotation: 10 }],
      [45, { rotation: -10 }],
      [60, {}],
    ],
  }),
  hurt: action(12, {
    all: [
      [0, {}],
      [3, { x: 34, rotation: 5, scaleY: 0.95 }],
      [12, {}],
    ],
    head: [
      [0, { picture: 'headHurt' }],
      [3, { rotation: 13, y: -8, picture: 'headHurt' }],
      [12, { picture: 'headHurt' }],
    ],
    mane: [
      [0, {}],
      [4, { rotation: 8, scaleX: 1.08, scaleY: 1.08 }],
      [12, {}],
    ],
    jaw: [
      [0, {}],
      [3, { y: 16 }],
      [12, {}],
    ],
    tail: [
      [0, {}],
      [3, { rotation: -26 }],
      [12, {}],
    ],
  }),
  dead: action(
    18,
    settle(6, 14, { head: { rotation: 14, y: -10, picture: 'headHurt' }, body: { y: -22 }, tail: { rotation: -30 } }),
  ),
  rise: action(14, {
    ...Object.fromEntries(
      (Object.keys(lying) as Lying[]).map((name) => [
        name,
        [
          [0, lying[name]],
          [14, {}],
        ] as Steps,
      ]),
    ),
    all: [
      [0, {}],
      [8, { y: -34 }],
      [14, {}],
    ],
  }),
  weak: action(50, {
    ...Object.fromEntries((Object.keys(lying) as Lying[]).map((name) => [name, [[0, lying[name]]] as Steps])),
    body: [
      [0, lying.body],
      [25, { ...lying.body, scaleY: 0.93 }],
      [50, lying.body],
    ],
    head: [
      [0, lying.head],
      [14, { ...lying.head, rotation: -12 }],
      [38, { ...lying.head, rotation: -5 }],
      [50, lying.head],
    ],
    tail: [
      [0, lying.tail],
      [25, { ...lying.tail, rotation: 64 }],
      [50, lying.tail],
    ],
  }),
  weakHurt: action(10, {
    ...Object.fromEntries((Object.keys(lying) as Lying[]).map((name) => [name, [[0, lying[name]]] as Steps])),
    all: [
      [0, {}],
      [2, { x: 20, y: -26, rotation: 3 }],
      [6, { x: 6 }],
      [10, {}],
    ],
    head: [
      [0, lying.head],
      [3, { ...lying.head, rotation: 8, picture: 'headHurt' }],
      [10, lying.head],
    ],
    tail: [
      [0, lying.tail],
      [3, { ...lying.tail, rotation: 20 }],
      [10, lying.tail],
    ],
  }),
};

/** The parts of one beast, each as its pale edge and its front. */
function draw(coat: Coat): Record<string, Cut> {
  return {
    tail: tail(coat),
    farHind: leg(92, -150, 56, coat, true),
    farFore: leg(-18, -150, 56, coat, true),
    body: body(coat),
    hind: leg(146, -214, 96, coat),
    fore: leg(-80, -180, 72, coat),
    mane: mane(coat),
    jaw: jaw(coat),
    head: head(coat, 'head'),
  };
}

const coatOf = (id: string) => coats[(Number(id) - 1 + coats.length) % coats.length] ?? coats[0];
const edgeOf = ({ outlines }: Cut) => outlines.map((d) => stroked(d, paper[50], PEN + CUT)).join('');

/** `id`: from 1. */
export function nian(id: string): { file: FigureFile; parts: (path: string) => Atlas } {
  const coat = coatOf(id);
  const cuts = draw(coat);
  const names = Object.keys(cuts) as PartName[];
  const picture = (markup: string): Drawing => ({
    width: FRAME.width,
    height: FRAME.height,
    body: at(-FRAME.left, -FRAME.top, markup),
  });
  const frames = Object.fromEntries([
    ...names.flatMap((name) => [
      [`${name}Edge`, picture(edgeOf(cuts[name]))],
      [name, picture(cuts[name].front)],
    ]),
    ...(['headHurt', 'headDizzy'] as const).map((face) => [face, picture(head(coat, face).front)]),
  ]) as Record<string, Drawing>;
  return {
    file: {
      atlas: `nian_${id}.parts.json`,
      parts: [
        { name: 'all', x: 0, y: 0 },
        ...names.map((name) => part(`${name}Edge`, name)),
        ...names.map((name) => part(name, name)),
      ],
      actions,
    },
    parts: (path) => atlas(path, frames, { trim: true }),
  };
}

/** The whole beast as it stands. */
export const still = (id: string): string => {
  const cuts = Object.values(draw(coatOf(id)));
  return cuts.map(edgeOf).join('') + cuts.map(({ front }) => front).join('');
};

export const nianBody = (id: string): Drawing => ({ width: 560, height: 480, body: at(260, 452, still(id)) });

/** Its face in a round frame. */
export function nianHead(id: string, size = 96): Drawing {
  const r = size / 2;
  const scale = size / 250;
  const round = `M0 ${r}a${r} ${r} 0 1 0 ${size} 0a${r} ${r} 0 1 0 ${-size} 0Z`;
  const ground = circle(r, r, r, wash([0, '#2B3550'], [1, '#6E3A3A']));
  return {
    width: size,
    height: size,
    body: clipped(round, ground + at(r + 80 * scale, r + 262 * scale, still(id), scale)),
  };
}
