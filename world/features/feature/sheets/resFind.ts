import { type RowOf, sheet } from '../../../game/sheet';

/** What can be bought back of yesterday: what the inn's feasts and the day's points would have brought. */
export default sheet<RowOf<'resFind'>>(
  [
    { id: 1, name: '宴席體力', cd: 2000, itemId: 10300001, price: 1 },
    { id: 2, name: '一重經驗丹', itemId: 32000001, price: 1 },
    { id: 3, name: '星砂', itemId: 34000020, price: 3 },
    { id: 4, name: '二重經驗丹', itemId: 32000002, price: 5 },
    { id: 5, name: '五氣丹', itemId: 34000022, price: 20 },
  ],
  { cd: 'cd', itemId: 'item' },
);
