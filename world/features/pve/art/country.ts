/**
 * The world map: the country as a scroll in mineral blue and green. A river parts it, and one bridge leads across. Places and
 * demons stand where their sheets say, so the land around them is painted from there.
 */

import {
  at,
  between,
  circle,
  column,
  type Drawing,
  edge,
  glow,
  line,
  oval,
  type Point,
  polygon,
  pts,
  type Random,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { disc, fog, mistBand, moods, mountains, pathAt } from '../../../art/scene';
import { bamboo, boat, fence, house, lamp, pine, plum, reeds, stone } from '../../../art/scenery';
import { everywhere, type Footprint, groundBelow, type Piece, type Scene } from '../../../art/stand';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { needRow, row } from '../../../sheets';

const [WIDTH, HEIGHT] = [1536, 2048];
/** Where the land begins, below the far ranges. */
const TOP = 560;

const SILK = '#E9DDBA';
const AZURITE = '#24566E';
const MALACHITE = '#4F8F78';
const OCHRE = '#C2A468';
const [ROAD, ROAD_EDGE] = ['#F4EAD0', '#C9BC96'];
const mood = moods.day;

/** The middle of the river from its spring to the lake, and how wide it is there. */
const river = pts(
  '600 430, 560 560, 640 700, 620 830, 730 950, 780 1090, 800 1230, 890 1400, 930 1600, 860 1820, 900 2140',
);
const riverWidths = [16, 40, 62, 80, 104, 120, 140, 210, 300, 480, 760];
const BRIDGE = { x: 780, y: 1092, half: 104 };

const roads = [
  pts('250 2100, 330 1860, 300 1660, 430 1520, 570 1440, 610 1300, 590 1170, 680 1092'),
  pts('880 1092, 970 1050, 1020 930, 980 800'),
  pts('970 1050, 1100 1130, 1280 1150, 1420 1230, 1580 1220'),
  pts('570 1440, 660 1478, 760 1470'),
];

/** Foot, height and width of the highest peak of each range. */
const ranges = pts(
  '120 640, 390 600, 800 590, 1120 560, 1400 640, 1370 900, 60 900, 70 1290, 1360 1510, 1470 1800, 60 1900',
);
const rangeHeights = [400, 300, 290, 370, 420, 330, 270, 250, 290, 270, 260];

const spot = (sheet: 'pvePlace' | 'demon', id: number): Point => [needRow(sheet, id).x!, needRow(sheet, id).y!];

/** One peak with its foot at (x, y): blue at the head, green on the flanks, and bare earth that dissolves in mist. */
function peak(x: number, y: number, height: number, half: number, r: Random): string {
  const lean = between(r, -0.16, 0.16) * half;
  const flank = (side: number, share: number): Point[] =>
    pts('1 0, 0.8 0.2, 0.66 0.3, 0.56 0.52, 0.41 0.61, 0.31 0.82, 0.15 0.96').map(([out, up]) => [
      x + side * (out + between(r, -0.05, 0.05)) * half * share + lean * up,
      y - (up + (up && between(r, -0.035, 0.035))) * height * share,
    ]);
  const ridge = (share: number): Point[] => [
    ...flank(-1, share),
    [x + lean, y - height * share],
    ...flank(1, share).reverse(),
  ];
  const outer = ridge(1);
  const outline = `${line(outer)}Z`;
  const stroke = wash([0, ink[900], 0.85], [0.6, ink[900], 0.5], [1, ink[900], 0]);
  const folds = [0.76, 0.54, 0.34].map((share, i) => {
    const fold = ridge(share).map(([fx, fy]): Point => [fx + (i % 2 ? 0.2 : -0.16) * half, fy]);
    const tone = wash([0, i ? MALACHITE : AZURITE, 0.75], [0.45, MALACHITE, 0.35], [1, OCHRE, 0]);
    return shape(`${line(fold)}Z`, tone) + stroked(line(fold), stroke, 1.5);
  });
  const creases = outer.slice(2, -2).map(([cx, cy]) => {
    const [inward, long] = [Math.sign(x + lean - cx) * between(r, 4, 16), between(r, 0.1, 0.22) * height];
    const spine = pts(`${cx} ${cy}, ${cx + inward} ${cy + long / 2}, ${cx + inward * 0.7} ${cy + long}`);
    return shape(ribbon(spine, [1, between(r, 2, 5), 0.3]), ink[900], 'opacity=".3"');
  });
  const moss = outer
    .slice(2, -2)
    .flatMap(([mx, my]) =>
      Array.from({ length: r() < 0.55 ? 4 : 0 }, () =>
        oval(mx + between(r, -6, 6), my + between(r, -2, 12), between(r, 3, 6), 2.4, '#1D3A38', 'opacity=".85"'),
      ),
    );
  return (
    shape(outline, wash([0, SILK], [0.75, SILK], [1, SILK, 0])) +
    shape(outline, wash([0, AZURITE], [0.36, MALACHITE, 0.95], [0.72, OCHRE, 0.7], [1, OCHRE, 0])) +
    folds.join('') +
    creases.join('') +
    stroked(line(outer.map(([gx, gy]) => [gx, gy + 4])), wash([0, gold[300], 0.9], [0.6, gold[300], 0]), 2) +
    stroked(line(outer), stroke, 2.6) +
    moss.join('')
  );
}

/** Small firs, as they are seen from far away. */
function grove(x: number, y: number, count: number, r: Random): string {
  const feet = Array.from({ length: count }, (): Point => [x + between(r, -9, 9) * count, y + between(r, -14, 14)]);
  const fir = ([fx, fy]: Point) => {
    const tiers = [0, 1, 2, 3].map(
      (i) => `M${-13 + i * 2.6} ${-9 - i * 8}Q0 ${-27 - i * 8} ${13 - i * 2.6} ${-9 - i * 8}Z`,
    );
    const body = stroked('M0 0V-30', '#3B2E2B', 2.4) + shape(tiers.join(''), r() < 0.5 ? '#27493F' : '#3C6B4C');
    return at(fx, fy, body, between(r, 0.8, 1.25).toFixed(2));
  };
  return feet
    .sort((a, b) => a[1] - b[1])
    .map(fir)
    .join('');
}

/** A high peak between lower ones, with woods and mist at their feet. */
function range(x: number, y: number, height: number, r: Random): string {
  const half = height * 0.42;
  const side = r() < 0.5 ? 1 : -1;
  return (
    peak(x + side * half * 0.8, y - 26, height * 0.72, half * 0.8, r) +
    peak(x, y - 10, height, half, r) +
    peak(x - side * half * 0.85, y + 6, height * 0.56, half * 0.8, r) +
    oval(x, y - 6, half * 2, 44, glow([0, paper[50], 0.9], [1, paper[50], 0])) +
    peak(x + side * half * 0.5, y + 30, height * 0.3, half * 0.7, r) +
    grove(x - side * half * 0.6, y + 26, 6, r)
  );
}

function plain(r: Random): string {
  const washes = Array.from({ length: 70 }, (_, i) => {
    const [tone, size] = [[MALACHITE, '#8FAE7C', OCHRE, paper[50]][i % 4], between(r, 110, 260)];
    return oval(between(r, 0, WIDTH), between(r, TOP, HEIGHT), size, size * 0.36, glow([0, tone, 0.34], [1, tone, 0]));
  });
  const knolls = Array.from({ length: 46 }, () => {
    const [x, y, half] = [between(r, 0, WIDTH), between(r, TOP + 60, HEIGHT), between(r, 50, 120)];
    const brow = line(
      pts(
        `${x - half} ${y}, ${x - half * 0.3} ${y - half * 0.2}, ${x + half * 0.3} ${y - half * 0.14}, ${x + half} ${y}`,
      ),
    );
    return (
      shape(`${brow}Z`, wash([0, MALACHITE, 0.4], [1, MALACHITE, 0])) + stroked(brow, '#3F6255', 1.5, 'opacity=".4"')
    );
  });
  const tufts = Array.from({ length: 260 }, () => {
    const [x, y] = [between(r, 0, WIDTH), between(r, TOP + 40, HEIGHT)].map(Math.round);
    return `M${x} ${y}l-4 -6M${x} ${y}v-8M${x} ${y}l5 -6`;
  });
  return (
    rect(0, 0, WIDTH, HEIGHT, wash([0, '#C3D4CB'], [0.17, '#F1E9D0'], [0.3, SILK], [1, '#DDD5AE'])) +
    washes.join('') +
    knolls.join('') +
    stroked(tufts.join(''), mood.leaf, 1.4, 'opacity=".45"')
  );
}

function distance(): string {
  const geese = Array.from({ length: 7 }, (_, i) => {
    const [x, y] = [1060 + i * 30, 130 + Math.abs(i - 2) * 15];
    return `M${x - 9} ${y - 5}q6 0 9 5q3 -6 10 -7`;
  });
  return (
    disc(592, 235, 84, moods.dawn, 'country') +
    mountains(WIDTH, 440, 230, AZURITE, 'far', { alpha: 0.3, peaks: 9, steep: 0.95 }) +
    fog(WIDTH, 340, 150, mood.mist) +
    mountains(WIDTH, 520, 170, AZURITE, 'near', { alpha: 0.5, peaks: 11 }) +
    fog(WIDTH, 450, 130, mood.mist) +
    stroked(geese.join(''), ink[700], 2.4)
  );
}

/** Fields in strips, each ploughed its own way. */
function fields(x: number, y: number, r: Random): string {
  const corner = (u: number, v: number): Point => [x + u * 78 - v * 30, y + v * 40 + u * 8];
  return Array.from({ length: 9 }, (_, i) => {
    const [u, v] = [i % 3, Math.floor(i / 3)];
    const plot = polygon([corner(u, v), corner(u + 0.92, v), corner(u + 0.92, v + 0.88), corner(u, v + 0.88)]);
    const furrows = [0.2, 0.45, 0.7].map((t) =>
      i % 2
        ? `M${corner(u + t, v + 0.1)}L${corner(u + t, v + 0.78)}`
        : `M${corner(u + 0.08, v + t)}L${corner(u + 0.84, v + t)}`,
    );
    return (
      shape(plot, r() < 0.5 ? '#D9BE6E' : '#A9BC82', 'stroke="#8E7B58" stroke-width="1.5" opacity=".8"') +
      stroked(furrows.join(''), '#6E5F3A', 1.6, 'opacity=".5" stroke-dasharray="2 5"')
    );
  }).join('');
}

function roadways(): string {
  const all = roads.map(line).join('');
  const squares = (more: number, fill: string) =>
    [1, 2, 3].map((id) => oval(...spot('pvePlace', id), 84 + more, 40 + more, fill)).join('');
  return (
    stroked(all, ROAD_EDGE, 44) +
    squares(3, ROAD_EDGE) +
    stroked(all, ROAD, 38) +
    stroked(all, '#A98C5C', 3.4, 'stroke-dasharray="1 15"') +
    squares(0, ROAD)
  );
}

const widthAt = (y: number) =>
  pathAt(
    river.map(([, at], i) => [riverWidths[i], at]),
    y,
  );

function waters(r: Random): string {
  const wider = (more: number) =>
    ribbon(
      river,
      riverWidths.map((width) => width + more),
    );
  const bed = wider(0);
  const ripples = Array.from({ length: 110 }, () => {
    const y = HEIGHT - r() ** 1.7 * (HEIGHT - 760);
    const x = pathAt(river, y) + between(r, -0.4, 0.4) * (widthAt(y) - 44) - 14;
    return `M${x.toFixed(0)} ${y.toFixed(0)}q7 -8 14 0q7 -8 14 0m-21 7q7 -8 14 0`;
  });
  return (
    shape(wider(40), wash([0, MALACHITE, 0], [0.1, MALACHITE, 0.22])) +
    shape(wider(14), wash([0, paper[50], 0], [0.08, paper[50]])) +
    shape(bed, wash([0, '#CFE0D8', 0], [0.08, '#A5C8C0'], [0.5, '#6FA3A2'], [1, '#3F747E'])) +
    stroked(wider(-16), wash([0, AZURITE, 0], [0.15, AZURITE, 0.22]), 14) +
    stroked(ripples.join(''), paper[50], 1.7, 'opacity=".6"') +
    stroked(bed, wash([0, ink[900], 0], [0.12, ink[900], 0.55]), 2)
  );
}

/** Stone arches under a deck with red rails. */
function bridge({ x, y, half }: typeof BRIDGE): string {
  const bow = (down: number) => `M${-half} ${down}Q0 ${down - 26} ${half} ${down}`;
  const arches = [-52, 0, 52].map((dx) => `M${dx - 20} 56V${dx ? 44 : 38}a20 20 0 0 1 40 0V56Z`).join('');
  const rail = (down: number) => {
    const posts = Array.from({ length: 7 }, (_, i) => {
      const t = i / 6;
      return `M${(t * 2 - 1) * half} ${down - 52 * t * (1 - t)}v-24`;
    });
    const wood = posts.join('') + bow(down - 17);
    return stroked(wood, ink[900], 7.5) + stroked(wood, '#A8402A', 4);
  };
  return at(
    x,
    y,
    oval(0, 62, half * 0.7, 12, ink[900], 'opacity=".2"') +
      shape(`${bow(20)}L${half - 16} 56H${16 - half}Z`, wash([0, '#B9B4A2'], [1, '#7C8384']), edge()) +
      shape(arches, '#27454E', edge(2)) +
      shape(`${bow(-18)}V20Q0 -6 ${-half} 20Z`, '#E2D6B8', edge()) +
      rail(-18) +
      rail(20),
  );
}

function pier(x: number, y: number): string {
  const planks = Array.from({ length: 9 }, (_, i) => `M${12 + i * 13} -16v32`).join('');
  return at(
    x,
    y,
    stroked('M50 14v20M88 14v20M124 14v20', '#4B2D25', 6) +
      rect(0, -16, 130, 32, '#A07C52', 0, edge()) +
      stroked(planks, '#5A3F2A', 1.6),
  );
}

function millstone(x: number, y: number): string {
  const drum = (top: number, rx: number, light: string) =>
    shape(`M${-rx} ${top}v22a${rx} ${rx * 0.3} 0 0 0 ${rx * 2} 0v-22Z`, wash([0, light], [1, '#4A5459']), edge(2)) +
    oval(0, top, rx, rx * 0.3, light, edge(2));
  const grooves = Array.from({ length: 10 }, (_, i) => {
    const a = (i / 10) * Math.PI * 2;
    return `M${Math.cos(a) * 12} ${Math.sin(a) * 3.6 - 46}L${Math.cos(a + 0.4) * 44} ${Math.sin(a + 0.4) * 13 - 46}`;
  });
  return at(
    x,
    y,
    oval(0, 6, 70, 18, ink[900], 'opacity=".18"') +
      drum(-24, 60, '#8C9698') +
      drum(-46, 48, '#A9B1B0') +
      stroked(grooves.join(''), '#4A5459', 1.5) +
      stroked('M0 -46V-72L62 -60', '#5A3A28', 5),
  );
}

/** Ink has soaked the ground where a demon stands. */
function lair(x: number, y: number, r: Random): string {
  const drops = Array.from({ length: 22 }, () => {
    const [angle, far] = [between(r, 0, 6.3), between(r, 70, 160)];
    const size = between(r, 2, 8);
    return oval(
      x + Math.cos(angle) * far,
      y + Math.sin(angle) * far * 0.36,
      size,
      size * 0.45,
      ink[700],
      'opacity=".5"',
    );
  });
  return oval(x, y, 190, 72, glow([0, ink[700], 0.6], [0.55, ink[500], 0.3], [1, ink[500], 0])) + drops.join('');
}

/** The title of the scroll in two short columns, with the seal of whoever painted it at the end. */
const inscription = (x: number, y: number) =>
  column(x + 22, y, '山河行', { size: 36, color: ink[700] }) +
  column(x - 22, y, '旅圖', { size: 36, color: ink[700] }) +
  rect(x - 39, y + 64, 34, 34, seal[500], 4) +
  text(x - 22, y + 81, '信', { size: 24, align: 'middle', color: paper[50] });

class Land {
  readonly blocked: Footprint[] = [];
  private readonly things: (Piece & { y: number })[] = [];

  /** Something with its foot at (x, y). Nobody walks where it is `half` wide to each side and `high`. */
  add(x: number, y: number, body: string, half = 0, high = 0): void {
    this.things.push({ y, left: x - 380, right: x + 380, top: y - 460, bottom: y + 90, body });
    if (half) this.blocked.push({ x: x - half, y: y - high, width: half * 2, height: high + 12 });
  }

  inOrder(): Piece[] {
    return [...this.things].sort((a, b) => a.y - b.y);
  }
}

function ferry(land: Land, [x, y]: Point): void {
  land.add(x - 170, y - 110, house(x - 170, y - 110, 0.86, 1, { floors: 2, sign: '渡口' }), 90, 130);
  land.add(x - 290, y - 20, house(x - 290, y - 20, 0.66, 2), 66, 70);
  land.add(x - 70, y + 190, house(x - 70, y + 190, 0.7, 3, { sign: '茶寮' }), 70, 80);
  land.add(x - 280, y - 150, plum(x - 280, y - 150, 0.8, 4));
  land.add(x - 40, y + 390, plum(x - 40, y + 390, 0.74, 9));
  land.add(x - 190, y + 10, fence(x - 205, y - 2, 68));
  land.add(x + 180, y, pier(x + 180, y + 30) + lamp(x + 296, y + 20, 0.9, true));
  land.add(x + 370, y + 130, boat(x + 370, y + 130, 0.8));
  land.add(x + 250, y + 400, boat(x + 250, y + 400, 0.56));
}

function mill(land: Land, [x, y]: Point): void {
  land.add(x - 130, y - 50, house(x - 130, y - 50, 0.82, 5, { floors: 3, sign: '石磨' }), 82, 170);
  land.add(x - 120, y + 80, millstone(x - 120, y + 80), 66, 60);
  land.add(x + 190, y - 90, house(x + 190, y - 90, 0.6, 6), 60, 70);
  land.add(x + 60, y - 130, pine(x + 60, y - 130, 0.74, mood, 3));
  land.add(x + 150, y + 90, bamboo(x + 150, y + 90, 0.66, mood, 2));
}

/** The lantern market. */
function market(land: Land, [x, y]: Point): void {
  land.add(x - 130, y - 50, house(x - 130, y - 50, 0.7, 8, { floors: 2, sign: '燈市', lit: true }), 70, 110);
  for (const dx of [-60, 70]) land.add(x + dx, y - 60, lamp(x + dx, y - 60, 0.9, true));
}

/** The river as a stair of boxes, open where the bridge is. */
function riverBoxes(): Footprint[] {
  const STEP = 40;
  return Array.from({ length: Math.ceil((HEIGHT - TOP) / STEP) }, (_, i) => TOP + i * STEP)
    .filter((y) => BRIDGE.y < y || BRIDGE.y >= y + STEP)
    .map((y) => {
      const middle = y + STEP / 2;
      const width = Math.round(widthAt(middle) * 1.15) + 50;
      return { x: Math.round(pathAt(river, middle) - width / 2), y, width, height: STEP };
    });
}

export function country(): Scene {
  const r = random('country');
  const land = new Land();
  const demon = spot('demon', 1);
  ranges.forEach(([x, y], i) => {
    const height = rangeHeights[i];
    land.add(x, y, range(x, y, height, r), Math.round(height * 0.55), Math.round(height * 0.6));
  });
  ferry(land, spot('pvePlace', 1));
  mill(land, spot('pvePlace', 2));
  market(land, spot('pvePlace', 3));
  land.add(BRIDGE.x, BRIDGE.y, bridge(BRIDGE));
  for (const [x, y] of pts('700 1330, 680 1760, 590 1870, 520 1960, 1050 1420, 1130 1640, 1170 1760, 900 1210')) {
    land.add(x, y, reeds(x, y, between(r, 0.5, 0.66), mood, x));
  }
  for (const [x, y] of pts('480 790, 1010 1300, 170 1620, 1250 1930')) land.add(x, y, pine(x, y, 0.72, mood, x));
  for (const [x, y] of pts('300 770, 740 800, 1160 1260, 160 1480, 430 1900, 1440 1090, 560 950, 1330 2010')) {
    land.add(x, y, grove(x, y, 5, r));
  }
  for (const [dx, dy] of pts('-130 -40, 120 30, -90 60')) {
    const [x, y] = [demon[0] + dx, demon[1] + dy];
    land.add(x, y, stone(x, y, between(r, 0.5, 0.8), x));
  }
  const mist = pts('-40 470, 470 500, 1130 420, 1230 700, -60 1130, 1180 1330, 960 1880, -50 1740').map(([x, y]) =>
    mistBand(x, y, 330, paper[50], x, 0.82),
  );
  const ground =
    plain(r) + distance() + fields(1130, 960, r) + fields(430, 1700, r) + lair(...demon, r) + roadways() + waters(r);
  return {
    width: WIDTH,
    height: HEIGHT,
    ground: groundBelow(TOP, WIDTH, HEIGHT, [...land.blocked, ...riverBoxes()]),
    pieces: [everywhere(ground), ...land.inOrder(), everywhere(mist.join('') + inscription(831, 168))],
  };
}

/** The land around a place; `reach` is how much of the map's width it shows. */
export function placeView(id: number, width: number, height: number, reach: number): Drawing & { scale: number } {
  const [x, y] = spot('pvePlace', row('pvePlace', id) ? id : 1);
  const scale = width / reach;
  const tall = height / scale;
  // What a place is known by stands left of where the hero arrives.
  const [left, top] = [x - 130 - reach * 0.42, y + 100 - tall];
  const seen = country().pieces.filter(
    (p) => p.left < left + reach && p.right > left && p.top < top + tall && p.bottom > top,
  );
  const frame = (inset: number, color: string, thick: number) => {
    const by = inset / scale;
    return rect(
      left + by,
      top + by,
      reach - by * 2,
      tall - by * 2,
      'none',
      0,
      `stroke="${color}" stroke-width="${thick / scale}"`,
    );
  };
  const body = seen.map((p) => p.body).join('') + frame(3, gold[300], 3) + frame(1, lacquer[500], 2);
  return { x: left, y: top, width: reach, height: tall, scale, body };
}

/** A board that hangs beside a place, with its name from top to bottom. */
export function placeName(name: string): Drawing {
  const [width, size, lead] = [54, 30, 1.14];
  const height = Math.round(name.length * size * lead + 34);
  const board = (inset: number, fill: string, look: string) =>
    rect(inset + 1, inset + 1, width - inset * 2 - 2, height - inset * 2 - 2, fill, 6 - inset / 2, look);
  const body =
    at(0, 5, board(0, ink[900], 'opacity=".35"')) +
    board(0, wash([0, lacquer[500]], [1, lacquer[900]]), edge(2)) +
    board(5, 'none', `stroke="${gold[300]}" stroke-width="1.4"`) +
    column(width / 2, 17 + (size * lead) / 2, name, { size, lead, color: gold[100] }) +
    [6, height - 6].map((y) => circle(width / 2, y, 3.4, gold[300], edge(1))).join('');
  return { width, height: height + 6, body };
}

/** Curling clouds over a place that is still unknown. */
export function placeCloud(large: boolean): Drawing {
  const r = random(`cloud${large}`);
  const [width, height] = large ? [380, 190] : [260, 150];
  const curl = (x: number, y: number, size: number) => {
    const spiral = Array.from({ length: 12 }, (_, i): Point => {
      const [angle, far] = [2.4 + i * 0.72, size * (0.72 - i * 0.055)];
      return [x + Math.cos(angle) * far, y + Math.sin(angle) * far * 0.8];
    });
    return (
      oval(x, y, size, size * 0.8, wash([0, paper[50]], [1, '#E4E2D2']), 'stroke="#7F9694" stroke-width="2"') +
      stroked(line(spiral), '#9DB0AC', 2)
    );
  };
  const bank = (y: number, from: number, to: number, count: number) =>
    Array.from({ length: count }, (_, i) => {
      const t = i / (count - 1);
      const size = height * (0.17 + 0.09 * Math.sin(t * Math.PI));
      return curl(width * (from + (to - from) * t), y * height + between(r, -6, 6), size);
    }).join('');
  const tail = mistBand(0, height * 0.52, width * 0.98, paper[50], width);
  return { width, height, body: bank(0.32, 0.32, 0.68, large ? 4 : 3) + tail + bank(0.58, 0.16, 0.84, large ? 6 : 4) };
}
