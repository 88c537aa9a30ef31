import { type RowOf, sheet } from '../../../game/sheet';

const BLESSINGS: Record<number, string[]> = {
  34000211: ['金靈福', '木靈福', '水靈福', '火靈福', '土靈福'],
  34000221: ['麟福', '鳳福', '龜福', '龍福', '虎福'],
};

const aura = (id: number) => ({
  id,
  name: '靈氣',
  color: 4,
  category: 101,
  icon: 'cloud',
  price: { id: 10100001, num: 10 },
  desc: '集齊五靈賜福，開啟心願寶箱所得，可兌換珍奇。',
  path: ['2#集齊福字，開啟心願寶箱'],
});

export default sheet<RowOf<'item'>>([
  aura(10100142),
  aura(10100143),
  ...Object.entries(BLESSINGS).flatMap(([first, names]) =>
    names.map((name, i) => ({
      id: Number(first) + i,
      name,
      color: 4,
      category: 340,
      icon: `blessing_${name[0]}`,
      desc: '五靈賜福之一，每日24點清零。',
      path: ['2#每日祈福', '2#與其他玩家交換'],
    })),
  ),
]);
