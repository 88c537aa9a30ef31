import { type RowOf, sheet } from '../../../game/sheet';

const starDesc = ['獲得勝利', '五回合內獲勝', '沒有夥伴倒下'];

/** The fights of the gu tower's first floor. */
export default sheet<RowOf<'guTowerPoint'>>(
  [1, 2, 3, 4, 5].map((num) => ({ id: num, floor: 1, num, nextId: num < 5 ? num + 1 : 0, starDesc })),
  { nextId: 'guTowerPoint' },
);
