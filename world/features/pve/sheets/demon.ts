/*
 * Builds the demon sheet from one row written out here and the rows of laterDemons, mapped into
 * the same shape. There warrior becomes a list, artifactId goes into the first reward group, and
 * the other rewards grow with the level: at level 10 item 34000009 comes 10 times at first and 3
 * times later, as 10 / 4 is rounded up. The last argument names the sheet that each column's ids
 * belong to.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { partOf } from '../../artifact/artifacts';
import { laterDemons } from '../demons';

/** A demon, and who fights for it. */
export type DemonRow = RowOf<'demon'> & { warriors: number[] };

/**
 * The first demon takes both its suitHandbookId and its artifact reward from this one part, so the
 * two stay matched.
 */
const first = partOf(1, 1);

/** Demons of the world map "pveworld". The first group goes to whoever beats one first, or by force. */
export default sheet<DemonRow>(
  [
    {
      id: 1,
      name: '馱霧牛',
      level: 5,
      sceneLimit: 1005,
      assets: 410106,
      x: 370,
      y: 1020,
      dir: 4,
      warriors: [301],
      suitHandbookId: first.id,
      firstKillRandomGroup: [
        { id: first.artifactId, num: 1 },
        { id: 10100001, num: 30 },
        { id: 10100011, num: 5000 },
      ],
      killRandomGroup: [{ id: 10100011, num: 2000 }],
    },
    ...laterDemons.map(({ warrior, artifactId, ...demon }) => ({
      ...demon,
      warriors: [warrior],
      firstKillRandomGroup: [
        { id: artifactId, num: 1 },
        { id: 34000009, num: demon.level },
        { id: 10100011, num: 1000 * demon.level },
      ],
      killRandomGroup: [
        { id: 34000009, num: Math.ceil(demon.level / 4) },
        { id: 10100011, num: 400 * demon.level },
      ],
    })),
  ],
  {
    sceneLimit: 'pveScene',
    assets: 'assets',
    warriors: 'pveWarrior',
    firstKillRandomGroup: 'item',
    killRandomGroup: 'item',
    suitHandbookId: 'artifactSuitHandbook',
  },
);
