import { type RowOf, sheet } from '../../../game/sheet';
import { CROP_FIGURE } from '../art/farmFigures';

/** The contest asks for one of these. */
export const [VEGETABLE, GRAIN, FRUIT] = [1, 2, 3];

const crop = (
  id: keyof typeof CROP_FIGURE,
  name: string,
  type: number,
  [halfRipeTime, ripeTime]: [number, number],
  [consumeStrengthen, num, price]: [number, number, number],
): RowOf<'plant'> => ({
  id,
  name,
  type,
  halfRipeTime,
  ripeTime,
  consumeStrengthen,
  num,
  price,
  assetsId: CROP_FIGURE[id],
});

/** What grows on farms, from two minutes to four hours. */
export default sheet<RowOf<'plant'>>(
  [
    crop(1, '霜菘', VEGETABLE, [1, 1], [1, 6, 2]),
    crop(2, '胭脂蘿蔔', VEGETABLE, [5, 5], [2, 8, 4]),
    crop(3, '晚香稻', GRAIN, [15, 15], [3, 14, 5]),
    crop(4, '燈籠瓜', FRUIT, [30, 30], [4, 10, 12]),
    crop(5, '聽雨茄', VEGETABLE, [60, 60], [5, 12, 18]),
    crop(6, '醉月桃', FRUIT, [120, 120], [6, 12, 36]),
  ],
  { assetsId: 'assets' },
);
