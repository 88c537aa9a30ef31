/*
 * Paints the ferry map in one pass over a single Painting. Ground and water come first, then the
 * buildings and things with fixed places, then plants strewn at random, and light and mist at the
 * end. The random source r is shared by all the plants, so an added or moved call changes the look
 * of those after it. The coordinates are map units tied to each other: trails, decks, quay and the
 * outline of the ground have to be moved together.
 */
import { type Point, pick, pts, type Random } from '../../../../art/draw';
import {
  birds,
  deck,
  glitter,
  haze,
  horizon,
  light,
  lotus,
  meadow,
  mist,
  type Palette,
  paving,
  quay,
  trails,
  water,
} from '../../../../art/places/land';
import { mirrored, Painting } from '../../../../art/places/Painting';
import { bamboo, boulder, bush, leaves, pine, plum, reeds, tree, willow } from '../../../../art/places/plants';
import * as things from '../../../../art/places/things';
import { box } from '../../../../art/walkable';

const dusk: Palette = {
  sky: ['#D99A78', '#F6DDB2'],
  hill: '#3F5664',
  mist: '#F8EACB',
  disc: '#C5341E',
  ground: '#B7C08D',
  path: '#EDDDB4',
  leaf: '#3F6B4C',
  shallow: '#9CC2AE',
  deep: '#3F7679',
  blooms: ['#FCF6E8', '#EFA595', '#F2CF6B'],
};
const BLOSSOM = '#EE9C9A';
const HORIZON = 220;

/** 霧燈渡口 at sunset: a creek with its footbridge, the ferry house on its square, the quay and the pier. */
export function ferry(width: number, height: number): Painting {
  const p = new Painting(
    'ferry',
    width,
    height,
    '60 1060, 300 1010, 420 860, 690 820, 700 390, 1760 390, 1760 900, 1900 1020, 1900 1200, 1700 1368, 700 1368, 480 1290, 60 1290',
  );
  const { r } = p;
  // Whoever walks behind the house stands before the meadow, not before the sky.
  horizon(p, HORIZON, dusk, { x: 1190, y: 108, r: 66 });
  // Called before the meadow, as in the other maps, so the birds belong to the sky.
  birds(p, 800, 70, 6);
  // The meadow begins at 190, 30 above the horizon line, and the haze further down is laid at the
  // line itself.
  meadow(p, HORIZON - 30, dusk);
  trails(
    p,
    dusk,
    '-80 1196, 150 1180, 400 1180, 620 1130, 860 1130',
    '1300 1130, 1500 1090, 1630 940, 1600 700, 1660 520, 1640 440, 1600 330, 1630 262',
    '620 1130, 590 1000, 600 850',
  );
  haze(p, HORIZON, dusk);
  paving(p, '770 890, 1000 850, 1420 880, 1500 1040, 1470 1200, 1640 1290, 1620 1400, 1000 1410, 740 1400, 720 1150', [
    '#D9D0B4',
    '#E3DABF',
    '#CFC8AE',
    '#D8D2BC',
  ]);

  // The corners are kept because the reeds follow part of them later. The creek comes down from
  // the north and opens into the river, whose far corners lie outside the map.
  const river = water(
    p,
    '-160 1380, 60 1350, 240 1340, 338 1270, 340 1100, 270 940, 180 800, 230 640, 150 520, 190 420, 260 430, 250 510, 340 630, 300 790, 400 920, 462 1090, 470 1250, 560 1330, 720 1386, 1200 1390, 1680 1386, 1830 1330, 2140 1300, 2160 1760, 1000 1800, -160 1760',
    dusk,
  );
  // Runs from x 700 to 1700, just below the outline's southern side at y 1368; the three have to
  // agree.
  quay(p, 700, 1700, 1372);
  glitter(p, 1196, 1446, '#F2A56E');
  lotus(p, '30 1400, 300 1380, 400 1440, 250 1540, 20 1560');
  lotus(p, '1800 1390, 1990 1360, 1990 1520, 1850 1500');
  // At this height the creek lies between about x 340 and 465, so the bridge rests some 40 on
  // either bank.
  deck(p, 300, 1122, 506, 1238, 'across');
  // Scenes go on below the map as in a mirror: the pier leads there, and boats and geese lie clear of it.
  deck(p, 930, 1346, 1110, height + 80, 'down', 1560);

  p.put(1000, 880, things.house(2.15, 2, { floors: 2, sign: '霧燈渡', lit: true }));
  p.put(1370, 850, things.boatShed());
  p.put(580, 810, things.cottage(true));
  p.put(1890, 930, things.house(1.7, 7, { sign: '帳房', lit: true }));
  p.put(1270, 1040, things.steelyard());
  p.put(1350, 940, things.sacks());
  p.put(850, 950, things.sacks());
  p.put(1740, 1010, things.cargo());
  p.put(790, 1350, things.jars());
  p.put(1430, 1330, things.cargo());
  p.put(1752, 830, things.banner('問渡'));
  p.put(420, 800, things.rack('#3F6383', '#E9DFC4'));
  p.put(130, 1040, willow(r));
  p.put(1860, 1290, willow(r, 1.05));
  p.put(280, 1106, things.signpost('蘆花灘'));
  p.put(560, 560, plum(r, BLOSSOM, 2));
  p.put(1390, 660, plum(r, BLOSSOM, 1.3));
  p.put(1850, 640, pine(r, dusk, 2.2));
  p.put(1400, 1458, things.boat(1.7));
  p.put(700, 1468, mirrored(things.boat(1.25)));
  for (const [x, y] of pts('1650 1470, 1720 1496, 1760 1446')) p.put(x, y, things.goose());
  p.put(300, 860, things.egret());

  // The list holds functions and only the picked one is called, so one plant is built per spot and
  // only that one draws from r.
  const wild = (r: Random) =>
    pick(r, [() => bamboo(r, dusk), () => tree(r, leaves.deep), () => tree(r, leaves.autumn), () => pine(r, dusk)])();
  // Three in ten are boulders. Of the bushes four in ten bloom, which makes 28 in 100 of all.
  const low = (r: Random) =>
    r() < 0.3 ? boulder(r) : bush(r, pick(r, [leaves.fresh, leaves.deep]), r() < 0.4 ? BLOSSOM : '');
  const groves: Point[][] = [box(-20, 520, 130, 780), box(390, 480, 480, 560), box(1900, 480, 2020, 700)];
  // The groves are filled before the low growth is spread over the whole map.
  for (const grove of groves) p.scatter(grove, 110, wild);
  // The first 19 corners end at 720 1386, where the quay begins, so no reeds or boulders grow
  // along the quay. The boulders measure 16 to 32.
  p.line(river.slice(0, 19), 96, (r) => (r() < 0.4 ? reeds(r, 84) : boulder(r, 16 + r() * 16)));
  p.scatter(box(0, 330, width, 1380), 150, low);

  // Falls just before the door side of the ferry house, which stands at 1000 880.
  light(p, 1000, 920, 300);
  mist(p, dusk, '40 400, 1380 250, 330 1470');
  return p;
}
