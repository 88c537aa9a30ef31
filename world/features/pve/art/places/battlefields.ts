/** Where the fights of a place of the story happen. */
import { type Drawing, pts } from '../../../../art/draw';
import { dimmed, field, fieldPicture, HORIZON, parted } from '../../../../art/places/battlefield';
import { birds, haze, lotus, water } from '../../../../art/places/land';
import type { Painting } from '../../../../art/places/Painting';
import { bamboo, boulder, bush, crag, leaves, pine, reeds, tree, willow } from '../../../../art/places/plants';
import * as things from '../../../../art/places/things';
import { dawn } from './marsh';
import { DARK, night } from './mill';
import { autumn } from './sluice';

/**
 * Shares the palette of the marsh map, so a change to dawn recolours both. Like the other two
 * fields it puts nothing between y 600 and 1090, which leaves the middle open.
 */
function marshField(): Painting {
  const p = field('marsh field', dawn);
  parted(p, dawn);
  const { r } = p;
  birds(p, 470, 300, 7);
  water(p, '420 400, 860 396, 860 560, 660 540, 520 480', dawn);
  // The water starts at x -140, outside the picture, so that its left shore does not show.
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

/**
 * Painted in the same day-bright ground colours as the mill's map and darkened afterwards.
 */
function millField(): Painting {
  const p = field('mill field', night);
  parted(p, night);
  const { r } = p;
  p.put(690, 500, crag(r, 110, 170));
  p.put(560, 480, pine(r, night, 1.2));
  p.put(640, 580, things.lampPost(true));
  p.put(90, 1210, things.millstones(84));
  p.put(30, 1100, bamboo(r, night, 1.2));
  p.put(250, 1310, boulder(r));
  p.put(690, 1350, bush(r, leaves.deep));
  // Comes last, when everything stands, and takes the same dark as the mill's map.
  dimmed(p, DARK);
  return p;
}

/**
 * The only one of the three without birds or haze; its water keeps to the lower left corner.
 */
function sluiceField(): Painting {
  const p = field('sluice field', autumn);
  parted(p, autumn);
  const { r } = p;
  water(p, '-140 1140, 80 1110, 220 1200, 300 1360, 260 1700, -140 1700', autumn);
  p.put(660, 560, tree(r, leaves.autumn, 0.9));
  p.put(540, 480, things.cargo());
  for (const [x, y] of pts('40 1110, 240 1230, 690 1340')) p.put(x, y, reeds(r, 96));
  return p;
}

/**
 * Functions, not paintings, so a field is made only when its name is asked for.
 */
const fields: Record<string, () => Painting> = {
  reeds_dawn: marshField,
  mill_night: millField,
  sluice_day: sluiceField,
};

/** By the name of the place's map; null where it has no field of its own. */
export function storyBattlefield(name: string): Drawing | null {
  // A map such as ferry_dusk has no entry, so the call is skipped and the result is null.
  const field = fields[name]?.();
  return field ? fieldPicture(field) : null;
}
