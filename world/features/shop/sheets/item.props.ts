import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 10100031,
    name: '貴賓經驗',
    color: 5,
    category: 101,
    icon: 'crown+arrowUp',
    desc: '積滿即升貴賓等級。',
    path: ['2#儲值'],
  },
  { id: 30500001, name: '大俠禮包', color: 5, category: 305, icon: 'box+sword', desc: '為大俠備下的行囊。' },
  { id: 38000001, name: '測試代幣', color: 5, category: 380, icon: 'coin', desc: '代替付款，只供測試。' },
  { id: 38000002, name: '仙玉', color: 6, category: 380, icon: 'jade', desc: '1仙玉抵1新臺幣。' },
]);
