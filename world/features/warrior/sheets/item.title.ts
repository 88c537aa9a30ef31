import { type RowOf, sheet } from '../../../game/sheet';

const TITLE = 322;
const COLOR = 323;
const WEEK = 7 * 86_400_000;

/** What unlocks titles and their colours. A title that is there for good already gives the awards. */
export default sheet<RowOf<'item'>>(
  [
    { id: 32200001, name: '稱號：初入江湖', target: 101 },
    { id: 32200002, name: '稱號：名動一方', target: 102 },
    { id: 32200003, name: '稱號：月下聽簫（七日）', target: 201, term: WEEK },
  ]
    .map(
      (title): RowOf<'item'> => ({
        ...title,
        color: 4,
        category: TITLE,
        icon: 'scroll',
        desc: '使用後獲得稱號。',
        usable: true,
        awards: [{ id: 10100001, num: 50 }],
      }),
    )
    .concat(
      ['素白', '松綠', '胭脂'].map((name, i) => ({
        id: 32300001 + i,
        name: `稱號顏色：${name}`,
        color: 3 + i,
        category: COLOR,
        icon: 'vial',
        desc: '給稱號換一種顏色。',
        usable: true,
        awards: [{ id: 10100001, num: 20 }],
      })),
    ),
  { category: 'itemCategory', awards: 'item' },
);
