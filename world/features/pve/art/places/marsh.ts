/*
 * Paints the marsh map: sky and meadow, then three waters and their puddles, the boardwalks, the
 * things with fixed places, and last the reeds that fill the rest. The waters return their
 * corners, and the reeds are planted along these afterwards, so a changed shore takes its reeds
 * with it. The trails, the blocked ground and the boardwalks are plain coordinates and have to be
 * fitted by hand. The palette is exported because the battlefield of this place uses it too.
 */
import { at, between, edge, pick, pts, rect, stroked } from '../../../../art/draw';
import {
  alpha,
  birds,
  deck,
  glitter,
  haze,
  horizon,
  lotus,
  meadow,
  mist,
  type Palette,
  trails,
  water,
} from '../../../../art/places/land';
import { mirrored, Painting } from '../../../../art/places/Painting';
import { boulder, bush, leaves, reeds, tree, willow } from '../../../../art/places/plants';
import * as things from '../../../../art/places/things';
import { paper } from '../../../../art/tokens';
import { box } from '../../../../art/walkable';

export const dawn: Palette = {
  sky: ['#BFD3D0', '#F7E9CF'],
  hill: '#35606A',
  mist: '#F7F1E0',
  disc: '#D9573A',
  ground: '#C3C99A',
  path: '#EFE5C6',
  leaf: '#4A7355',
  shallow: '#BBD8C6',
  deep: '#5B9396',
  blooms: ['#FCF6E8', '#A9A2D6', '#FCF6E8'],
};

/** 蘆花灘 at dawn: a path round the fisher's pond, boardwalks over its two ends, and reeds wherever nobody walks. */
export function marsh(width: number, height: number): Painting {
  const p = new Painting(
    'marsh',
    width,
    height,
    '420 540, 800 500, 1900 520, 2060 700, 2080 1040, 2540 1110, 2540 1360, 2240 1440, 2100 1630, 1460 1600, 1420 1740, 1180 1740, 1140 1580, 560 1540, 260 1480, 260 1270, 420 1120, 440 900, 380 720',
  );
  const { r } = p;
  // The horizon lies at 290 and the lake's far shore at 296, so the water seems to reach the sky.
  horizon(p, 290, dawn, { x: 1500, y: 130, r: 84 });
  birds(p, 1020, 110, 9);
  birds(p, 2050, 150, 5);
  meadow(p, 260, dawn);
  trails(
    p,
    dawn,
    '2700 1250, 2440 1240, 2180 1330, 1980 1490, 1560 1460, 1300 1510, 1080 1490, 780 1420, 420 1420',
    '1300 1900, 1296 1700, 1300 1520',
    '600 1410, 570 1140, 590 860, 660 660, 900 580, 1400 580, 1780 620, 1930 820, 1950 1120, 2140 1330',
  );

  // The first seven corners are the far shore and the eastern one, outside the view; the near
  // shore starts with the eighth.
  const lake = water(
    p,
    '-200 300, 0 296, 600 296, 1400 296, 2200 296, 2600 296, 2800 300, 2800 760, 2460 800, 2260 660, 2060 480, 1700 450, 1200 440, 800 424, 400 440, 200 600, -200 640',
    dawn,
  );
  // Its upper end at y 420 reaches into the lake, whose shore is near 446 there, so the two waters
  // join without a strip of land.
  const pond = water(
    p,
    '1440 420, 1560 420, 1550 600, 1600 730, 1740 830, 1760 1020, 1620 1150, 1300 1190, 1000 1190, 890 1280, 880 1480, 940 1640, 1060 1760, 1000 1960, 300 1960, 360 1720, 640 1650, 750 1500, 760 1260, 860 1080, 890 880, 1020 740, 1280 710, 1430 640',
    dawn,
  );
  const pool = water(p, '2250 1620, 2400 1480, 2760 1440, 2760 1960, 1640 1960, 1720 1740, 2060 1720', dawn);
  haze(p, 300, dawn);
  glitter(p, 1500, 340, '#F0A47E');
  for (const puddle of [
    '2090 1130, 2130 1076, 2250 1060, 2370 1086, 2350 1146, 2250 1180, 2150 1190',
    '250 900, 330 830, 420 880, 400 990, 290 1000',
  ])
    water(p, puddle, dawn);
  // Between the path and the pond the ground is too soft.
  p.block(pts('800 720, 1000 664, 1400 664, 1400 900, 900 1240, 700 1300, 690 900'));
  // The other half of the soft ground, east and south of the pond. It ends at x 1864 and y 1300,
  // which leaves the trail round the pond free.
  p.block(pts('1590 690, 1760 710, 1850 860, 1864 1140, 1740 1290, 940 1300, 900 1200'));
  lotus(p, '930 930, 1060 790, 1200 790, 1140 950, 1180 1100, 960 1130');
  lotus(p, '1540 1080, 1700 940, 1710 1040, 1600 1120');
  lotus(p, '480 1720, 820 1640, 940 1780, 460 1800');
  // The pond is about 120 wide here, from x 1433 to 1552, and the boards reach past both banks.
  // The trail crosses at y 580.
  deck(p, 1396, 534, 1606, 640, 'across');
  // The southern crossing: water from about x 755 to 885, boards from 716 to 926, and the trail at
  // y 1420 between their long sides.
  deck(p, 716, 1366, 926, 1480, 'across');

  p.put(1440, 980, things.stiltHut());
  p.put(1230, 1010, things.liftNet());
  p.put(1400, 1110, things.boat(1.15));
  p.put(880, 380, things.sail(0.7));
  p.put(2380, 520, things.sail(1));
  p.put(1240, 366, things.sail(0.5));
  for (const [x, y] of pts('1650 900, 830 1220, 2440 1580')) p.put(x, y, things.egret());
  for (const [x, y] of pts('1090 1150, 1990 1790')) p.put(x, y, mirrored(things.egret()));
  p.put(2230, 1010, willow(r, 1.1));
  p.put(230, 1200, willow(r));
  p.put(2470, 1100, things.signpost('霧燈渡'));
  p.put(1480, 1730, things.signpost('後岸'));

  // The weasel lives off the earth god's oil, and the otter off other people's books.
  p.put(560, 510, things.shrine());
  p.put(730, 490, things.spilledJars());
  p.put(310, 690, tree(r, leaves.autumn, 1.1));
  p.put(170, 1400, things.boat(1.2));
  // Loose pages round the otter's boat. Each is drawn about its own middle, so turning it by up to
  // 40 degrees leaves it on its spot.
  for (const [x, y] of p.spots(box(290, 1300, 560, 1490), 76)) {
    const page =
      rect(-14, -9, 28, 19, paper[50], 1, edge(1.2)) + stroked('M-7 -5v10M0 -5v10M7 -5v7', '#565E6C', 1.3, alpha(0.7));
    // A single point serves as the outline, as a page is too small to need an area.
    p.lay([[x, y]], at(x, y, page, 1, between(r, -40, 40)));
  }

  // This r is the one that line hands to the function, not the outer name.
  for (const shore of [pond, pool]) p.line(shore, 110, (r) => reeds(r, between(r, 64, 110)));
  // Skips the first seven corners, so reeds grow on the near shore and none stand along the
  // horizon.
  p.line(lake.slice(7), 150, (r) => reeds(r, between(r, 56, 84)));
  // Reaches 40 and 90 beyond the map, so the growth does not stop short at its edge. Boulder and
  // bush are both built before one is picked, so either way both have drawn from r.
  p.scatter(box(0, 560, width + 40, height + 90), 88, (r) =>
    r() < 0.92 ? reeds(r) : pick(r, [boulder(r), bush(r, leaves.fresh)]),
  );

  // Laid last, over a scene that is otherwise complete.
  mist(p, dawn, '160 380, 1760 380, 960 820, 2200 760, 40 880, 1750 1690');
  return p;
}
