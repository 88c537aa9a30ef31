import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 10100175,
    name: '鍛造積分',
    color: 4,
    category: 101,
    icon: 'flag+hammer',
    desc: '鍛造神兵的收穫。',
    path: ['2#鍛造神兵'],
  },
  { id: 10300024, name: '礦鎬', color: 3, category: 103, icon: 'pick+ore', desc: '增加一次玄鐵開採。' },
  { id: 32400011, name: '鍛石', color: 4, category: 324, icon: 'ore', desc: '鍛造神兵的石料。' },
  {
    id: 32400012,
    name: '高級鍛石',
    color: 5,
    category: 324,
    icon: 'stone',
    desc: '鍛造神兵的上等石料。',
  },
  {
    id: 70100001,
    name: '鍛石碎片',
    color: 4,
    category: 701,
    resNum: 10,
    forgeResult: 32400011,
    desc: '集齊10片，合成鍛石。',
  },
  {
    id: 210300001,
    name: '玄鐵',
    color: 5,
    category: 101,
    icon: 'ore',
    desc: '神兵開鋒的材料。',
    // What a piece turns into that is left when the hunt ends.
    awards: [{ id: 70100001, num: 1 }],
    path: ['1#openWeaponMine', '1#openWeaponGift'],
  },
  {
    id: 10200053,
    name: '開鋒經驗',
    color: 4,
    category: 102,
    icon: 'sword+arrowUp',
    desc: '提升神兵開鋒懸賞令的等級。',
  },
]);
