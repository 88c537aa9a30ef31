import { type RowOf, sheet } from '../../../game/sheet';
import { HUNT_FIGURE } from '../art/huntFigures';

const PERSON = 5;
const [DOWN_RIGHT, DOWN_LEFT] = [4, 6];
const HUNTER = 10030602;

/** Places to hunt at, and the one who trades with hunters. */
export default sheet<RowOf<'pvePoint'>>(
  [
    {
      id: 10010032,
      name: '燈後林獵徑',
      type: PERSON,
      scene: 1001,
      x: 585,
      y: 1240,
      dir: DOWN_RIGHT,
      assets: HUNT_FIGURE.trail,
      feature: HUNTER,
    },
    {
      id: 10050062,
      name: '蘆影坡獵徑',
      type: PERSON,
      scene: 1005,
      x: 1500,
      y: 1320,
      dir: DOWN_LEFT,
      assets: HUNT_FIGURE.trail,
      feature: HUNTER,
    },
    {
      id: 10010033,
      name: '大賽圍場',
      type: PERSON,
      scene: 1001,
      x: 1570,
      y: 1170,
      dir: DOWN_LEFT,
      assets: HUNT_FIGURE.contest,
      hide: true,
    },
    {
      id: 10319514,
      name: '獵戶',
      type: PERSON,
      scene: 1005,
      x: 1720,
      y: 1360,
      dir: DOWN_LEFT,
      assets: 110156,
      feature: HUNTER,
      dialogues: [1031951401],
    },
  ],
  { feature: 'feature' },
);
