import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { IRON, OIL, SAND, SCORE } from '../sharpPlusThemes';

const path = ['1#sharpPlus', '2#完成鋒芒任務', '2#挑戰試鋒首領'];

export default sheet<RowOf<'item'>>([
  { id: SCORE, name: '全民積分', color: 4, category: 102, icon: 'flag+person', desc: '全服齊心累積的積分。', path },
  {
    id: IRON,
    name: '玄鐵屑',
    color: 3,
    category: 324,
    icon: 'ore',
    desc: '試鋒時落下的鐵屑。',
    path,
    price: { id: JADE, num: 5 },
  },
  {
    id: SAND,
    name: '淬鋒砂',
    color: 4,
    category: 324,
    icon: 'pouch+fire',
    desc: '淬鍊刀鋒的細砂。',
    path,
    price: { id: JADE, num: 8 },
  },
  {
    id: OIL,
    name: '養鋒油',
    color: 5,
    category: 324,
    icon: 'vial',
    desc: '保養名刃的清油。',
    path,
    price: { id: JADE, num: 15 },
  },
]);
