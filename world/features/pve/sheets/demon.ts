import { type RowOf, sheet } from '../../../game/sheet';

/** A demon, and who fights for it. */
export type DemonRow = RowOf<'demon'> & { warriors: number[] };

/** Demons of the world map "pveworld". `awards` go to whoever beats one first. */
export default sheet<DemonRow>(
  [
    {
      ...{ id: 1, name: '馱霧牛', level: 5, sceneLimit: 1005, assets: 410106, x: 370, y: 1020, dir: 4 },
      ...{
        warriors: [301],
        awards: [
          { id: 10100001, num: 30 },
          { id: 10100011, num: 5000 },
        ],
      },
    },
  ],
  { sceneLimit: 'pveScene', assets: 'assets', warriors: 'pveWarrior', awards: 'item' },
);
