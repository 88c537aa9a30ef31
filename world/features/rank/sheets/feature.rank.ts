import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 8004, name: '排行榜', order: 1650, pos: 13, displayLevel: 7, level: 10 },
  { id: 800401, name: '衝榜', order: 1660, level: 10 },
]);
