import { type RowOf, sheet } from '../../../game/sheet';
import { HOLLOW_LAMP, MAP_OTTER } from './quests.treasure';

const BRANCH_FIGHT = 10;
const DOWN_RIGHT = 4;

/** They guard pieces of the treasure map. */
export default sheet<RowOf<'pvePoint'>>([
  {
    id: MAP_OTTER,
    name: '銜圖獺',
    type: BRANCH_FIGHT,
    scene: 1005,
    x: 1980,
    y: 620,
    dir: DOWN_RIGHT,
    level: 3,
    assets: 420103,
    questId: 40000040,
    warriors: [211, 202],
    hide: true,
  },
  {
    id: HOLLOW_LAMP,
    name: '守圖燈',
    type: BRANCH_FIGHT,
    scene: 1008,
    x: 1700,
    y: 1520,
    dir: DOWN_RIGHT,
    level: 5,
    assets: 440101,
    questId: 40000080,
    warriors: [221, 221],
    hide: true,
  },
]);
