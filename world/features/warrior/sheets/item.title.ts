import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import titles from './warriorTitle';

const TITLE = 322;
const COLOR = 323;
const WEEK = 7 * 86_400_000;

/** The title that each item brings, in the order of their ids. 0: that with its own id. */
const brought = [101, 102, 201, 301, 401, 103, 104, 202, 203, 204, 302, 303, 402, 403, 0];
const FOR_A_WEEK = 201;

/** A colour of titles is that of its item's quality. */
const colors = { 流金: 7, 松綠: 2, 胭脂: 6, 湖藍: 3, 紫棠: 4, 素白: 1 };

const path = ['2#限時活動'];

/** What unlocks titles and their colours. A title that is there for good already gives the awards. */
export default sheet<RowOf<'item'>>(
  [
    ...brought.map((target, i) => {
      const id = 32200001 + i;
      const { name } = titles.rows.find((title) => title.id === (target || id))!;
      return {
        id,
        name: `稱號：${name}`,
        target,
        color: 4,
        category: TITLE,
        icon: 'plaque',
        path,
        desc: '使用後獲得稱號。',
        usable: true,
        awards: [{ id: JADE, num: 50 }],
        ...(target === FOR_A_WEEK && { name: `稱號：${name}（七日）`, term: WEEK }),
      };
    }),
    ...Object.entries(colors).map(([name, color], i) => ({
      id: 32300001 + i,
      name: `稱號顏色：${name}`,
      color,
      category: COLOR,
      icon: `dye_${color}`,
      path,
      desc: '給稱號換一種顏色。',
      usable: true,
      awards: [{ id: JADE, num: 20 }],
    })),
  ],
  { category: 'itemCategory', awards: 'item' },
);
