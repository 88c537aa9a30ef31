import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  {
    id: 12001,
    name: '好感',
    order: 900,
    pos: 10,
    displayLevel: 12,
    level: 18,
    featureDesc: '多說幾句話，多送一點心意，交情就深了。',
  },
  { id: 1200101, name: '人物', order: 910 },
  { id: 120010101, name: '好感', order: 920 },
  { id: 1200102, name: '信譽', order: 930 },
  { id: 5020, name: '分享', order: 2440, pos: 10, group: '福利', displayLevel: 4, level: 4, activity: 3027 },
  { id: 502001, name: '分享好友', order: 2450 },
  { id: 502002, name: '分享獎勵', order: 2460 },
  { id: 502003, name: '月卡分享', order: 2470, released: false },
  { id: 502004, name: '分享寶箱', order: 2480 },
]);
