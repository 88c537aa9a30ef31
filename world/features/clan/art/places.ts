/** Where the clan keeps its beasts, and the realm in which it wins new ones. */
import {
  between,
  circle,
  edge,
  glow,
  oval,
  pick,
  pts,
  type Random,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import {
  alpha,
  birds,
  d,
  haze,
  horizon,
  light,
  lotus,
  meadow,
  mist,
  type Palette,
  paving,
  times,
  trails,
  water,
} from '../../../art/places/land';
import { along, Painting, type Prop } from '../../../art/places/Painting';
import { bamboo, boulder, bush, crag, leaves, pine, plum, reeds, tree } from '../../../art/places/plants';
import * as things from '../../../art/places/things';
import { gold, ink, jade, paper } from '../../../art/tokens';
import { box } from '../../../art/walkable';

export const morning: Palette = {
  sky: ['#A9D3D6', '#FBEBCB'],
  hill: '#3E6F74',
  mist: '#FBF4E2',
  disc: '#E8703C',
  ground: '#B7CE93',
  path: '#EFE3C0',
  leaf: '#4B8258',
  shallow: '#B9DFCB',
  deep: '#559B97',
  blooms: ['#FCF6E8', '#F7A8B4', '#F5C86A'],
};

const dream: Palette = {
  sky: ['#3A2F63', '#C98FA6'],
  hill: '#2C3158',
  mist: '#D7C6DE',
  disc: '#FBE6B4',
  ground: '#8FB5A6',
  path: '#DCD8CC',
  leaf: '#37685F',
  shallow: '#A9CFD6',
  deep: '#3F6E8C',
  blooms: ['#FCF6E8', '#E2A8E0', '#8FE0DA'],
};

/** A round stone on which a beast likes to rest. */
const bed = (x: number, y: number) =>
  oval(x, y + 10, 92, 34, ink[900], alpha(0.16)) +
  oval(x, y + 4, 88, 30, '#8E9A8C', edge(2)) +
  oval(x, y, 88, 30, wash([0, '#E8E6D2'], [1, '#BFC4AE']), edge(2)) +
  oval(x, y, 66, 21, 'none', `stroke="${jade[500]}" stroke-width="2.4" stroke-dasharray="20 8" opacity=".7"`);

/** The garden behind the clan's houses, with a bed for each beast that shows. */
export function beastGarden(width: number, height: number): Painting {
  const p = new Painting('garden', width, height, '330 560, 1270 560, 1330 760, 1290 1130, 310 1130, 270 760');
  const { r } = p;
  p.wayPoints = pts('650 684, 914 676, 578 906, 1020 902');
  horizon(p, 330, morning, { x: 1130, y: 130, r: 74 });
  birds(p, 500, 100, 7);
  meadow(p, 300, morning);
  trails(p, morning, '-80 900, 260 860, 560 800, 800 790, 1080 800, 1360 850, 1700 900', '800 790, 800 1000, 790 1500');
  paving(p, '590 610, 1010 610, 1120 780, 1040 980, 560 980, 480 780', ['#D6D8C2', '#E2E0CB', '#CBD0BA']);
  for (const [x, y] of p.wayPoints) p.lay(box(x - 92, y - 34, x + 92, y + 44), bed(x, y));
  water(p, '-200 1120, 120 1060, 330 1150, 420 1260, 380 1500, -200 1500', morning);
  water(p, '1280 470, 1500 440, 1800 470, 1800 700, 1520 680, 1360 600', morning);
  lotus(p, '40 1130, 250 1120, 350 1240, 300 1380, 60 1360');
  haze(p, 330, morning);
  p.put(800, 520, things.shrine());
  p.put(420, 520, plum(r, '#F7A8B4', 2.1));
  p.put(1210, 540, plum(r, '#F7A8B4', 1.9));
  p.put(600, 500, things.lampPost(true));
  p.put(1010, 500, things.lampPost(true));
  p.put(250, 700, things.haystack(r));
  p.put(1370, 930, things.sacks());
  for (const [x, y] of along(pts('60 520, 380 470, 760 440, 1120 450'), 130)) p.put(x, y, bamboo(r, morning));
  for (const side of [box(-20, 560, 220, 1040), box(1380, 700, 1620, 1240)]) {
    p.scatter(side, 110, (r) =>
      pick(r, [() => pine(r, morning), () => tree(r, leaves.fresh), () => bush(r, leaves.fresh)])(),
    );
  }
  p.scatter(box(440, 1160, 1340, 1400), 96, (r) =>
    r() < 0.6 ? bush(r, leaves.fresh, pick(r, morning.blooms)) : boulder(r, between(r, 26, 44)),
  );
  mist(p, morning, '100 420, 1200 480, 1350 1240');
  return p;
}

/** A stone that glows from within. */
export function crystal(r: Random): Prop {
  const [light, deep] = pick(r, [
    ['#BDF3EA', '#3B8E9C'],
    ['#F0C7F2', '#8350A8'],
  ]);
  const shards = [-26, 22, -4].map((x, i) => {
    const [high, half] = [between(r, 60, 92) + i * 18, between(r, 12, 17)];
    const lean = x * 0.5;
    return (
      shape(
        d`M${x - half} 4L${x - half + lean} ${-high * 0.75}L${x + lean} ${-high}L${x + half + lean} ${-high * 0.72}L${x + half} 4Z`,
        wash([0, light], [1, deep]),
        edge(2),
      ) + stroked(d`M${x + lean} ${-high}L${x - 2} 2`, paper[50], 2, alpha(0.6))
    );
  });
  return { body: circle(0, -40, 110, glow([0, light, 0.5], [1, light, 0])) + shards.join(''), half: 48, high: 130 };
}

/** A gate of old stones, through which members come in and leave. */
const gate = (): Prop => ({
  body:
    oval(0, -70, 74, 96, glow([0, '#BDF3EA', 0.9], [0.7, '#7FC7E0', 0.5], [1, '#7FC7E0', 0])) +
    [-1, 1]
      .map((side) => rect(side * 82 - 18, -176, 36, 184, wash([0, '#A9AFA8'], [1, '#565F68']), 6, edge(2.4)))
      .join('') +
    shape('M-122 -170Q0 -236 122 -170L112 -146Q0 -204 -112 -146Z', wash([0, '#B9BDB2'], [1, '#6A727A']), edge(2.4)) +
    circle(0, -190, 13, gold[300], edge(2)),
  half: 122,
  high: 226,
});

/** The realm of the beasts at dusk: a ring of ways over the water, with the boss's stone in the far middle. */
export function beastRealm(width: number, height: number): Painting {
  const p = new Painting(
    'realm',
    width,
    height,
    '760 640, 1200 560, 1640 640, 1960 760, 2140 1060, 2060 1420, 1700 1600, 1200 1680, 700 1600, 340 1420, 260 1060, 440 760',
  );
  const { r } = p;
  horizon(p, 380, dream, { x: 1200, y: 170, r: 110 });
  p.lay(
    box(0, 0, width, 240),
    times(46, () => circle(between(r, 0, width), between(r, 0, 220), between(r, 1, 2.6), paper[50], alpha(0.8))).join(
      '',
    ),
  );
  meadow(p, 350, dream);
  trails(
    p,
    dream,
    '1200 1640, 1200 1480, 900 1420, 600 1320, 470 1080, 620 860, 900 760, 1200 700, 1500 760, 1780 860, 1930 1080, 1800 1320, 1500 1420, 1200 1480',
  );
  const ring = times(12, (i) => {
    const a = (i / 12) * Math.PI * 2;
    return d`M${1200 + Math.cos(a) * 150} ${700 + Math.sin(a) * 52}l${Math.cos(a) * 26} ${Math.sin(a) * 10}`;
  });
  p.lay(
    box(980, 600, 1420, 800),
    oval(1200, 704, 210, 74, '#4E5370', edge(2.6)) +
      oval(1200, 696, 210, 74, wash([0, '#B8BCCB'], [1, '#868DA6']), edge(2.6)) +
      oval(1200, 696, 160, 54, 'none', `stroke="#8FE0DA" stroke-width="4" opacity=".8"`) +
      stroked(ring.join(''), gold[300], 5),
  );
  const lake = water(
    p,
    '820 1000, 1010 900, 1200 870, 1390 900, 1580 1000, 1600 1140, 1440 1250, 1200 1290, 960 1250, 800 1140',
    dream,
  );
  lotus(p, '900 1010, 1080 940, 1160 1040, 1000 1140');
  lotus(p, '1300 1080, 1460 1010, 1520 1120, 1380 1190');
  water(p, '-200 1560, 160 1500, 420 1640, 700 1760, 760 2040, -200 2040', dream);
  water(p, '2260 560, 2480 520, 2700 540, 2700 1000, 2420 940, 2300 760', dream);
  haze(p, 380, dream);
  p.put(1200, 1810, gate());
  p.put(1200, 560, crag(r, 150, 300));
  for (const [x, y] of pts('960 590, 1440 590, 330 830, 2080 830, 250 1330, 2160 1420')) p.put(x, y, crystal(r));
  for (const [x, y] of pts('760 620, 1640 620, 480 1540, 1920 1560')) p.put(x, y, things.lampPost(true));
  p.line(lake, 120, (r) => reeds(r, between(r, 50, 84)));
  for (const [x, y] of along(pts('-40 720, 240 640, 600 560, 1000 490, 1420 490, 1840 560, 2160 660'), 150)) {
    p.put(x, y + between(r, -20, 20), crag(r, between(r, 90, 130), between(r, 170, 300)));
  }
  p.scatter(box(0, 700, width, height + 80), 108, (r) =>
    pick(r, [
      () => pine(r, dream),
      () => tree(r, leaves.deep),
      () => plum(r, '#E2A8E0'),
      () => crystal(r),
      () => bush(r, leaves.deep, pick(r, dream.blooms)),
    ])(),
  );
  for (const [x, y] of pts('1200 700, 600 1320, 1800 1320, 470 1080, 1930 1080')) light(p, x, y, 190);
  mist(p, dream, '200 480, 1500 440, 700 820, 1800 960, 240 1680');
  return p;
}
