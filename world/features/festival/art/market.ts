import { at, type Point, pts, rect, stroked, wash } from '../../../art/draw';
import { objects } from '../../../art/object';
import { glitter, horizon, light, meadow, mist, paving, quay, water } from '../../../art/places/land';
import { Painting } from '../../../art/places/Painting';
import { bush, leaves, plum, willow } from '../../../art/places/plants';
import * as things from '../../../art/places/things';
import { gold, lacquer, seal } from '../../../art/tokens';
import { box } from '../../../art/walkable';
import { DARK, night } from '../../pve/art/places/mill';

/** Lanterns on a rope between two poles. */
function rope(p: Painting, [x, y]: Point, long: number): void {
  const lanterns = Array.from({ length: 7 }, (_, i) => {
    const t = (i + 0.5) / 7;
    return at(x + long * t, y + 30 + 150 * t * (1 - t), objects.lantern, 0.8);
  });
  const line = stroked(`M${x} ${y}Q${x + long / 2} ${y + 76} ${x + long} ${y}`, lacquer[900], 3);
  p.veil(box(x, y - 40, x + long, y + 120), line + lanterns.join(''));
}

/** 燈市 by night: a paved street between its houses and the canal, full of lanterns. */
export function market(width: number, height: number): Painting {
  const p = new Painting('market', width, height, '200 750, 1590 750, 1590 1290, 200 1290');
  const { r } = p;
  horizon(p, 360, night, { x: 1330, y: 140, r: 78 });
  meadow(p, 330, night);
  paving(p, '130 760, 900 730, 1670 760, 1690 1290, 900 1310, 110 1290', ['#D9D0B4', '#E3DABF', '#CFC8AE', '#D8D2BC']);
  water(p, '-160 1330, 900 1316, 1960 1330, 1960 1700, 900 1720, -160 1700', night);
  quay(p, 60, 1740, 1306);
  for (const x of [300, 820, 1300]) glitter(p, x, 1400, '#F6B45E');

  [
    [250, 1.9, '燈'],
    [640, 1.7, '湯圓'],
    [1040, 2.1, '燈市'],
    [1500, 1.8, '茶寮'],
  ].forEach(([x, size, sign], i) => {
    p.put(
      x as number,
      700,
      things.house(size as number, i + 3, { floors: i % 2 ? 1 : 2, sign: sign as string, lit: true }),
    );
  });
  p.put(150, 860, things.banner('猜燈謎'));
  p.put(1640, 900, things.banner('糖畫'));
  p.put(400, 850, things.stall(1.5, seal[500], 'lantern', 'flag', 'lantern'));
  p.put(655, 850, things.stall(1.5, '#3F7C70', 'bowl', 'jar', 'bowl'));
  p.put(1130, 850, things.stall(1.5, gold[500], 'mask', 'drum', 'fan'));
  p.put(945, 846, things.jars());
  p.put(1310, 840, things.cargo());
  p.put(860, 700, plum(r, '#EE9C9A', 1.3));
  p.put(1760, 1200, willow(r));
  p.put(40, 1220, willow(r));
  p.put(700, 1440, things.boat(1.3));
  const lamps = pts('330 1240, 1100 1240, 1600 1240');
  for (const [x, y] of lamps) p.put(x, y, things.lampPost(true));
  p.scatter(box(0, 430, width, 700), 150, (random) => bush(random, leaves.deep));

  const dark = (depth: number) =>
    rect(0, 160, width, height - 160, wash([0, DARK, 0], [0.08, DARK, depth], [1, DARK, depth]));
  p.lay(box(0, 160, width, height), dark(0.24));
  p.veil(box(0, 160, width, height), dark(0.1));
  for (const [x, y] of [...lamps, ...pts('250 780, 640 780, 1040 790, 1500 780')]) light(p, x, y, 230);
  rope(p, [60, 640], 560);
  rope(p, [620, 620], 560);
  rope(p, [1180, 640], 560);
  mist(p, night, '80 420, 1240 400');
  return p;
}
