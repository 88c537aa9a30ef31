import { expect, it } from 'vitest';
import { MapTemplate } from '@/model/meta/MapTemplate';
import { rowsOf } from '../sheets';
import { mapFile } from './map';

const scenes = rowsOf('pveScene').map((scene) => [scene.name!, scene] as const);

it.each(scenes)('leads from every point of %s to every other', (_, scene) => {
  const map = new MapTemplate().setData(mapFile(scene.map!));
  expect([map.width, map.height]).toEqual([scene.width, scene.height]);
  const points = rowsOf('pvePoint').filter((point) => point.scene === scene.id);
  const lost = points.filter(({ x, y }) => !map.findPath(points[0].x!, points[0].y!, x!, y!));
  expect(lost.map(({ name }) => name)).toEqual([]);
});

it.each([
  ['ferry_dusk', 1000, 670],
  ['ferry_dusk', 300, 1500],
  ['reeds_dawn', 1300, 925],
  ['mill_night', 1500, 1100],
])('lets nobody into the houses and the water of %s', (name, x, y) => {
  expect(new MapTemplate().setData(mapFile(name)).findPoint({ x, y })).toBe(false);
});
