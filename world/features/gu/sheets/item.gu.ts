/*
 * Adds the scroll, both washing materials and a card for each kind. A card's row takes the kind's
 * card as its id and keeps the gu's own id in target, which leads from item to gu.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { DEW, kinds, MARROW } from '../kinds';

export default sheet<RowOf<'item'>>([
  { id: 10300033, name: '傳聞卷軸', color: 4, category: 103, icon: 'scroll+beetle', desc: '打聽蠱母的傳聞。' },
  {
    id: DEW,
    name: '洗髓露',
    color: 4,
    category: 340,
    icon: 'drop',
    desc: '洗去靈蠱的舊髓，換一副新的。',
  },
  {
    id: MARROW,
    name: '蛻靈珠',
    color: 5,
    category: 340,
    icon: 'orb',
    desc: '四條屬性皆至極品的靈蠱，憑它突破天賦。',
  },
  ...kinds.map(({ id, card, name, color, desc }) => ({
    id: card,
    name,
    color,
    desc,
    category: 1001,
    target: id,
    path: ['1#guMerge'],
  })),
]);
