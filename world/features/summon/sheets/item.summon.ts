import { JADE } from '@/conf/goods';
import { WEEK } from '@/utils/spans';
import { type RowOf, sheet } from '../../../game/sheet';
import * as goods from '../goods';

const jade = (num: number) => ({ id: JADE, num });

const ticket = (
  id: number,
  name: string,
  icon: string,
  color: number,
  price: number,
  desc: string,
  from: string,
): RowOf<'item'> => ({
  id,
  name,
  color,
  category: 324,
  icon,
  desc,
  price: jade(price),
  path: [`2#${from}`],
});

export default sheet<RowOf<'item'>>([
  {
    id: goods.RELATION_JADE,
    name: '情緣玉',
    color: 5,
    category: 101,
    icon: 'heart',
    desc: '召喚有緣的夥伴。',
    price: jade(20),
    path: ['2#普通召喚的每週獎勵'],
  },
  {
    id: goods.TOKEN,
    name: '神魔令牌',
    color: 4,
    category: 101,
    icon: 'token',
    desc: '召喚到的綠色夥伴留下的信物。',
  },
  {
    id: goods.BOX,
    name: '千機寶匣',
    color: 6,
    category: 303,
    icon: 'chest+gear',
    usable: true,
    term: WEEK,
    desc: '內藏千變：可十連召喚一百次，帶走最中意的一次。',
  },
  ticket(goods.NEW_TICKET, '新手召喚符', 'talisman+herb', 4, 120, '召喚第一位夥伴。', '召喚開啟時贈送'),
  ticket(goods.TICKET, '召喚符', 'talisman', 4, 200, '可進行一次普通召喚。', '普通召喚的每週獎勵'),
  ticket(goods.MEET_TICKET, '邂逅符', 'talisman+heart', 5, 300, '可進行一次邂逅召喚。', '攜劍活動'),
  ticket(goods.LIMIT_TICKET, '限定召喚符', 'talisman+hourglass', 6, 300, '可進行一次限定召喚。', '限定召喚禮包'),
  ...goods.partnersOf(goods.GREEN).map(({ warriorId, hero, color }) => ({
    id: goods.fakeCardOf(warriorId),
    name: hero,
    color,
    category: 503,
    icon: 'person',
    target: warriorId,
    desc: '綠色夥伴，自動分解為神魔令牌。',
    awards: [{ id: goods.TOKEN, num: 5 }],
  })),
]);
