import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 10100021, name: '情緣玉', color: 5, category: 101, icon: 'jade', desc: '召喚有緣的夥伴。' },
  { id: 30300001, name: '千機寶匣', color: 6, category: 303, icon: 'chest', desc: '內藏千變，可得高品質夥伴。' },
  { id: 32400001, name: '新手召喚符', color: 4, category: 324, icon: 'scroll', desc: '召喚第一位夥伴。' },
]);
