import { type RowOf, sheet } from '../../../game/sheet';

/** The client shows each on its own platform alone. */
export default sheet<RowOf<'feature'>>([
  { id: 5025, name: '首頁有禮', order: 2490, pos: 10, group: '福利' },
  { id: 5026, name: '側欄有禮', order: 2491, pos: 10, group: '福利' },
  { id: 5027, name: '收藏有禮', order: 2492, pos: 10, group: '福利' },
  { id: 5028, name: '收藏有禮', order: 2493, pos: 10, group: '福利' },
  { id: 5029, name: '公眾號', order: 4900, pos: 10, group: '福利', activity: 4001, displayLevel: 8, level: 8 },
  { id: 31013, name: '遊戲圈', order: 2500, pos: 10 },
]);
