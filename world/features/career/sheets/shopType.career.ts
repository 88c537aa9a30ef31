import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'shopType'>>([
  { type: 1501, name: '漁具', group: 15 },
  { type: 1502, name: '水中珍', group: 15 },
  { type: 1601, name: '弓材', group: 16 },
  { type: 1602, name: '山中珍', group: 16 },
  { type: 1801, name: '種子', group: 18 },
  { type: 1901, name: '種子', group: 19 },
  { type: 1902, name: '田家珍', group: 19 },
]);
