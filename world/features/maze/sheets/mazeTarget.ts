/*
 * Sets the tasks of each level and their rewards, reading maze and level out of the task's id.
 */
import { type RowOf, sheet } from '../../../game/sheet';

const [BOXES, MONSTERS, TRADERS] = [1, 2, 4];
const [JADE, COIN] = [10100001, 10100121];

const TEXTS: Record<number, string> = {
  [BOXES]: '開啟寶箱{0}',
  [MONSTERS]: '擊敗妖物{0}',
  [TRADERS]: '向行商購買貨物{0}',
};

/**
 * 200213 is the third task of maze 2002 on level 1. Level and number have one digit each. Rewards
 * grow with the need: three monsters give 15 jade and 9 coins.
 */
const target = (id: number, type: number, needNum: number): RowOf<'mazeTarget'> => ({
  id,
  maze: Math.floor(id / 100),
  level: Math.floor(id / 10) % 10,
  type,
  desc: TEXTS[type],
  needNum,
  awardList: [
    { id: JADE, num: 5 * needNum },
    { id: COIN, num: 3 * needNum },
  ],
});

export default sheet<RowOf<'mazeTarget'>>(
  [
    target(200111, BOXES, 1),
    target(200112, MONSTERS, 1),
    target(200121, MONSTERS, 1),
    target(200211, BOXES, 2),
    target(200212, MONSTERS, 2),
    target(200213, TRADERS, 1),
    target(200221, BOXES, 2),
    target(200222, MONSTERS, 3),
    target(200223, TRADERS, 1),
    target(200231, MONSTERS, 1),
  ],
  { maze: 'maze', awardList: 'item' },
);
