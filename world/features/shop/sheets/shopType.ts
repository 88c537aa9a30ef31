import { type RowOf, sheet } from '../../../game/sheet';

/** The shops of each group. Shop 1 stands in none: its goods are sold for money, on screens of their own. */
export default sheet<RowOf<'shopType'>>(
  [
    { type: 1, name: '直購' },
    { type: 101, name: '夥伴', group: 1 },
    { type: 201, name: '雜貨', group: 2 },
    { type: 202, name: '珍寶', group: 2, resId: 10100001 },
    { type: 401, name: '道具', group: 4 },
    { type: 402, name: '珍品', group: 4 },
    { type: 701, name: '劍譜', group: 7 },
    { type: 702, name: '珍藏', group: 7 },
    { type: 901, name: '試煉', group: 9 },
    { type: 1401, name: '迷宮', group: 14 },
    { type: 1701, name: '靈果', group: 17 },
    { type: 1702, name: '奇珍', group: 17 },
  ],
  { group: 'shopGroup', resId: 'item', featureId: 'feature' },
  ['type'],
);
