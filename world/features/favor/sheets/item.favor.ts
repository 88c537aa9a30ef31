import { type RowOf, sheet } from '../../../game/sheet';

const GIFT = 347;

/** Name, icon, quality, what it is worth to a friend, and a word about it. */
const gifts: [name: string, icon: string, color: number, favorNum: number, desc: string][] = [
  ['桂花糕', 'mooncake', 2, 5, '趁熱送，涼了就只剩心意。'],
  ['雨前茶', 'tea', 3, 10, '一葉一水，泡得出三句話。'],
  ['竹笛', 'flute', 4, 20, '吹得不好也沒關係，他會笑。'],
  ['繡帕', 'silk', 5, 50, '針腳很密，像說不完的話。'],
  ['同心佩', 'ring', 6, 100, '一分為二，各自貼身收好。'],
];

export const giftIds = gifts.map((_, i) => 34_700_001 + i);

export default sheet<RowOf<'item'>>([
  { id: 10100091, name: '信譽', color: 4, category: 101, icon: 'medal', desc: '人們對你的信任。', path: ['1#favor'] },
  ...gifts.map(
    ([name, icon, color, resNum, desc], i): RowOf<'item'> => ({
      id: giftIds[i],
      name,
      icon,
      color,
      category: GIFT,
      resNum,
      desc: `送給夥伴，好感<#g>+${resNum}<#n>。<br>${desc}`,
      path: ['2#夥伴的好感獎勵', '2#信譽獎勵'],
    }),
  ),
]);
