import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  {
    id: 5008,
    name: '召喚',
    order: 2510,
    pos: 10,
    displayLevel: 3,
    level: 3,
    featureDesc: '點一盞燈，喚有緣的人前來相見。',
  },
  { id: 500801, name: '新手召喚', order: 2520 },
  { id: 500802, name: '召喚', order: 2530 },
  { id: 50080201, name: '情緣召喚', order: 2540 },
  { id: 50080202, name: '普通召喚', order: 2550 },
  { id: 500803, name: '攜劍', order: 2560, activity: 3016 },
  { id: 500804, name: '邂逅', order: 2570 },
]);
