import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  {
    id: 8004,
    name: '排行榜',
    order: 1650,
    pos: 13,
    displayLevel: 7,
    level: 10,
    featureDesc: '看看誰走在前面，再追上去。',
  },
  { id: 800401, name: '衝榜', order: 1660, level: 10 },
]);
