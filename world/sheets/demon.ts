import { type RowOf, sheet } from '../game/sheet';

/** The demons that roam the world. */
export default sheet<RowOf<'demon'>>(
  [{ id: 1, name: '吞霧蛟', level: 30, sceneLimit: 1005, assets: 440107, awards: [{ id: 10100011, num: 5000 }] }],
  { sceneLimit: 'pveScene', assets: 'assets', awards: 'item' },
);
