import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 10300033, name: '傳聞卷軸', color: 4, category: 103, icon: 'scroll', desc: '打聽蠱母的傳聞。' },
]);
