import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 31800001, name: '改名卡', color: 4, category: 318, icon: 'brush+scroll', desc: '換一個名字行走江湖。' },
  {
    id: 31900001,
    name: '初始頭像框',
    color: 2,
    category: 319,
    icon: 'frame_1001',
    target: 1001,
    desc: '人人都有的頭像框。',
  },
  { id: 33401010, name: '墨客', color: 3, category: 334, icon: 'person', desc: '初始頭像。' },
]);
