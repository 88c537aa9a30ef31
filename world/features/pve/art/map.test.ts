/*
 * Checks that people can walk the painted maps as the game needs it. Scene rows from the sheets
 * give the names, `mapFile` makes each map's data, and `MapTemplate` loads it and answers for
 * paths and points. The last test instead gives `MapTemplate` areas cut by `freeAreas` from
 * patches made up here, and compares its answers with `isFree`.
 */
import { expect, it } from 'vitest';
import { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { pts } from '../../../art/draw';
import { box, freeAreas, isFree } from '../../../art/walkable';
import { rowsOf } from '../../../sheets';
import type { PlaceRow } from '../sheets/pveScene';
import { mapFile } from './map';

/**
 * The name comes first in each pair so that `%s` can print it; the tests themselves use only the
 * row.
 */
const scenes = rowsOf('pveScene').map((scene) => [scene.name!, scene] as const);

it.each(scenes)('leads from every point of %s to every other, and to where its dramas put people', (_, scene) => {
  const map = new MapTemplate().setData(mapFile(scene.map!));
  // The size is written in the sheet and also comes from the painted scene, and the two must
  // agree.
  expect([map.width, map.height]).toEqual([scene.width, scene.height]);
  // Indoors, what has a figure is furniture, on which nobody stands.
  const points = rowsOf('pvePoint').filter(
    ({ scene: own, assets }) => own === scene.id && (scene.type === 1 || !assets),
  );
  // Gathers the places of people from all actions of the scene's dramas. Actions or dramas without
  // a list count as empty.
  const marks = rowsOf('drama')
    .filter((drama) => drama.scene === scene.id)
    .flatMap(({ actionList = [] }) => actionList.flatMap(({ npcList = [] }) => npcList))
    .map(({ locX, locY }) => ({ x: locX, y: locY }));
  const { start = points[0] } = scene as PlaceRow;
  const places = [...points, ...marks, ...map.wayPointList];
  // Paths are asked from `start` alone, which covers every pair as long as ways can be walked in
  // both directions. Comparing with an empty list makes a failure print the places that were not
  // reached.
  expect(places.filter(({ x, y }) => !map.findPath(start.x!, start.y!, x!, y!))).toEqual([]);
});

it.each(scenes)('has no island in %s, on which a tap would lead nowhere', (_, scene) => {
  const { polygons } = new MapTemplate().setData(mapFile(scene.map!));
  const reached = new Set([polygons[0]]);
  // A `Set` also visits what is added while it is being looped over, so this spreads from the
  // first area through door after door. It ends because an area already in the set is not added
  // twice.
  for (const { doors } of reached) for (const { to } of doors) reached.add(to);
  expect(
    polygons.filter((polygon) => !reached.has(polygon)).map(({ points }) => points.map(({ x, y }) => `${x} ${y}`)),
  ).toEqual([]);
});

// Spots picked by hand inside houses or water. If a scene is painted differently, they may have to
// move with it.
it.each([
  ['ferry_dusk', 1000, 670],
  ['ferry_dusk', 300, 1500],
  ['ferry_dusk', 400, 1060],
  ['mill_night', 1770, 1640],
  ['reeds_dawn', 1300, 925],
  ['mill_night', 1500, 1100],
])('lets nobody into the houses and the water of %s', (name, x, y) => {
  expect(new MapTemplate().setData(mapFile(name)).findPoint({ x, y })).toBe(false);
});

it('cuts ground of any shape into areas that cover just what is free, and leads over its bridges', () => {
  // The second patch cuts the ground in two from top to bottom. The third lies across that cut as
  // a bridge and comes after it in the list.
  const patches = [
    { outline: pts('20 60, 200 0, 390 90, 300 200, 380 390, 10 340'), free: true },
    { outline: pts('170 -20, 240 -20, 210 200, 260 420, 180 420, 150 180'), free: false },
    { outline: box(130, 250, 260, 290), free: true },
  ];
  const map = new MapTemplate().setData({ ...mapFile('ferry_dusk'), polygons: freeAreas(patches) });
  // A grid of 40 by 40 places, 10 apart, from 3 to 393: number 41 is at 13, 13.
  const places = Array.from({ length: 1600 }, (_, i) => ({ x: (i % 40) * 10 + 3, y: Math.floor(i / 40) * 10 + 3 }));
  // Leaves out places where a step of 1 to the left or right changes the answer, since right at an
  // edge rounding could decide.
  const isClear = ({ x, y }: { x: number; y: number }) => isFree(patches, x - 1, y) === isFree(patches, x + 1, y);
  expect(places.filter((at) => isClear(at) && map.findPoint(at) !== isFree(patches, at.x, at.y))).toEqual([]);
  // Both ends lie at y 100 on either side of the cut, so the way has to go down to the bridge,
  // whose upper edge is at 250, and no further.
  expect(Math.max(...map.findPath(100, 100, 300, 100)!.map(({ y }) => y))).toBe(250);
});
