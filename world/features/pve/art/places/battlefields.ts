/** Where the fights of a place happen. The two sides stand from the upper left to the lower right; the other corners are free. */
import { type Drawing, pts, rect, wash } from '../../../../art/draw';
import { birds, haze, horizon, lotus, meadow, type Palette, trails, water } from '../../../../art/places/land';
import { Painting } from '../../../../art/places/Painting';
import { bamboo, boulder, bush, crag, leaves, pine, reeds, tree, willow } from '../../../../art/places/plants';
import * as things from '../../../../art/places/things';
import { dawn } from './marsh';
import { DARK, night } from './mill';
import { autumn } from './sluice';

const WIDTH = 720;
const HEIGHT = 1580;
const HORIZON = 390;

function field(name: string, colors: Palette): Painting {
  const p = new Painting(name, WIDTH, HEIGHT, `0 ${HORIZON}, ${WIDTH} ${HORIZON}, ${WIDTH} ${HEIGHT}, 0 ${HEIGHT}`);
  horizon(p, HORIZON, colors, { x: 220, y: 280, r: 76 });
  meadow(p, HORIZON - 30, colors);
  trails(p, colors, '-120 1000, 190 860, 520 720, 840 610');
  return p;
}

function marshField(): Painting {
  const p = field('marsh field', dawn);
  const { r } = p;
  birds(p, 470, 300, 7);
  water(p, '420 400, 860 396, 860 560, 660 540, 520 480', dawn);
  water(p, '-140 1120, 60 1090, 200 1170, 300 1330, 260 1700, -140 1700', dawn);
  haze(p, HORIZON, dawn);
  lotus(p, '0 1170, 130 1180, 220 1320, 0 1360');
  p.put(590, 480, things.egret());
  p.put(700, 600, willow(r, 0.8));
  for (const [x, y] of pts('470 470, 560 540, 30 1090, 110 1110, 230 1210, 320 1340, 690 1330, 620 1400')) {
    p.put(x, y, reeds(r, 96));
  }
  return p;
}

function millField(): Painting {
  const p = field('mill field', night);
  const { r } = p;
  p.put(690, 500, crag(r, 110, 170));
  p.put(560, 480, pine(r, night, 1.2));
  p.put(640, 580, things.lampPost(true));
  p.put(90, 1210, things.millstones(84));
  p.put(30, 1100, bamboo(r, night, 1.2));
  p.put(250, 1310, boulder(r));
  p.put(690, 1350, bush(r, leaves.deep));
  p.veil(
    pts('0 0'),
    rect(0, 0, WIDTH, HEIGHT, wash([0, DARK, 0], [0.22, DARK, 0.1], [0.34, DARK, 0.36], [1, DARK, 0.5])),
  );
  return p;
}

function sluiceField(): Painting {
  const p = field('sluice field', autumn);
  const { r } = p;
  water(p, '-140 1140, 80 1110, 220 1200, 300 1360, 260 1700, -140 1700', autumn);
  p.put(660, 560, tree(r, leaves.autumn, 0.9));
  p.put(540, 480, things.cargo());
  for (const [x, y] of pts('40 1110, 240 1230, 690 1340')) p.put(x, y, reeds(r, 96));
  return p;
}

const fields: Record<string, () => Painting> = {
  reeds_dawn: marshField,
  mill_night: millField,
  sluice_day: sluiceField,
};

/** By the name of the place's map; null where it has no field of its own. */
export function storyBattlefield(name: string): Drawing | null {
  const pieces = fields[name]?.().finish().pieces;
  return pieces ? { width: WIDTH, height: HEIGHT, body: pieces.map(({ body }) => body).join('') } : null;
}
