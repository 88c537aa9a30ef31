import { type RowOf, sheet } from '../game/sheet';

/** Kinds of items and the bag that each lies in. */
export default sheet<RowOf<'itemCategory'>>([
  { id: 101, name: '貨幣', type: 1, packIndex: 1 },
  { id: 102, name: '經驗', type: 1, packIndex: 1 },
  { id: 301, name: '禮包', type: 3, packIndex: 2 },
  { id: 331, name: '經驗丹', type: 3, packIndex: 2 },
]);
