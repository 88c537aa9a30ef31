import { type RowOf, sheet } from '../../../game/sheet';
import { FIGURE } from '../art/figures';

const PERSON = 5;
const [DOWN_RIGHT, DOWN_LEFT] = [4, 6];
const FISHER = 10030601;

/** Places to fish at, and the one who buys the catch. */
export default sheet<RowOf<'pvePoint'>>(
  [
    {
      id: 10010031,
      name: '渡口釣台',
      type: PERSON,
      scene: 1001,
      x: 1010,
      y: 1330,
      dir: DOWN_RIGHT,
      assets: FIGURE.place,
      feature: FISHER,
    },
    {
      id: 10050061,
      name: '蘆塘釣台',
      type: PERSON,
      scene: 1005,
      x: 1910,
      y: 960,
      dir: DOWN_LEFT,
      assets: FIGURE.place,
      feature: FISHER,
    },
    {
      id: 10059531,
      name: '收魚人',
      type: PERSON,
      scene: 1005,
      x: 2060,
      y: 1020,
      dir: DOWN_LEFT,
      assets: 110155,
      feature: FISHER,
      dialogues: [1005953101],
    },
    {
      id: 10010034,
      name: '大賽水域',
      type: PERSON,
      scene: 1001,
      x: 860,
      y: 1350,
      dir: DOWN_RIGHT,
      assets: FIGURE.place,
      hide: true,
    },
    {
      id: 10010035,
      name: '年節冰口',
      type: PERSON,
      scene: 1001,
      x: 1270,
      y: 1320,
      dir: DOWN_RIGHT,
      assets: FIGURE.place,
      hide: true,
    },
    {
      id: 10010036,
      name: '老船塢',
      type: PERSON,
      scene: 1001,
      x: 660,
      y: 1300,
      dir: DOWN_LEFT,
      assets: FIGURE.place,
      hide: true,
    },
  ],
  { feature: 'feature' },
);
