/*
 * Defines the tower's jade and the tokens that add attempts. An id begins with its category:
 * 10300009 is of category 103. The jade's id is repeated as a number in towerFloors, which awards
 * it, so the two must stay equal.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 10100041,
    name: '塔玉',
    color: 4,
    category: 101,
    icon: 'jade+pagoda',
    desc: '試煉塔的收穫。',
    path: ['1#tower', '2#試煉塔通關獎勵'],
  },
  { id: 10300002, name: '競技令', color: 4, category: 103, icon: 'token+swords', desc: '增加競技場次數。' },
  { id: 10300003, name: '挑戰令', color: 4, category: 103, icon: 'token+flag', desc: '增加挑戰獎勵次數。' },
  { id: 10300004, name: '協助令', color: 4, category: 103, icon: 'token+person', desc: '增加協助獎勵次數。' },
  { id: 10300009, name: '銅人令', color: 4, category: 103, icon: 'token+ore', desc: '增加銅人巷次數。' },
  { id: 10300010, name: '鐵衣令', color: 4, category: 103, icon: 'token+robe', desc: '增加鐵衣樓次數。' },
  { id: 10300025, name: '層主令', color: 4, category: 103, icon: 'token+pagoda', desc: '增加挑戰層主次數。' },
]);
