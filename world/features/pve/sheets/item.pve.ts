import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 10100172,
    name: '光陰沙漏',
    color: 3,
    category: 101,
    icon: 'hourglass',
    desc: '跳過今日剩餘的掛機時間。',
  },
  { id: 10300005, name: '強攻令', color: 5, category: 103, icon: 'token+fire', desc: '增加強攻次數。' },
  { id: 10300026, name: '妖王令', color: 4, category: 103, icon: 'token+crown', desc: '增加挑戰妖王次數。' },
]);
