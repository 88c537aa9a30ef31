import { type RowOf, sheet } from '../../../game/sheet';

/** What can be bought back of yesterday. */
export default sheet<RowOf<'resFind'>>(
  [
    { id: 1, name: '體力', cd: 2000, itemId: 10300001, price: 1 },
    { id: 2, name: '每日活躍', itemId: 10100032, price: 2 },
  ],
  { cd: 'cd', itemId: 'item' },
);
