import { type RowOf, sheet } from '../../../game/sheet';

/** Equipment comes in six lines of six grades: each piece is forged into the next. */
const grades = ['竹編', '青銅', '白銀', '墨玉', '流雲', '霽山'];
const pieces: [name: string, icon: string][] = [
  ['冠', 'helm'],
  ['袍', 'robe'],
  ['符', 'token'],
  ['劍', 'sword'],
  ['帶', 'belt'],
  ['履', 'boots'],
];
const equipment = pieces.flatMap(([piece, icon], line) =>
  grades.map((grade, i): RowOf<'item'> => {
    const id = 60100001 + line * 100_000 + i;
    return {
      id,
      name: `${grade}${piece}`,
      color: i + 1,
      grade: i + 1,
      category: 601 + line,
      stack: 1,
      icon,
      forgeResult: i + 1 < grades.length ? id + 1 : 0,
      desc: `${grade}所製，越戰越見光澤。`,
    };
  }),
);

const materials = grades.slice(1).flatMap((grade, i): RowOf<'item'>[] => [
  { id: 33600001 + 2 * i, name: `${grade}錠`, color: i + 2, category: 336, icon: 'ingot', desc: '鍛造裝備的金石。' },
  { id: 33600002 + 2 * i, name: `${grade}絲`, color: i + 2, category: 336, icon: 'silk', desc: '鍛造裝備的絲料。' },
]);

/** Soul equipment: three sets with a piece for each of the four slots, in three qualities. */
const souls = ['焚城', '枯榮', '逐月'].flatMap((set, suit) =>
  ['天魂', '地魂', '人魂', '命魂'].flatMap((slot, i) =>
    [4, 5, 6].map(
      (color): RowOf<'item'> => ({
        id: (1501 + i) * 100_000 + 10 * (suit + 1) + color,
        name: `${set}·${slot}`,
        color,
        category: 1501 + i,
        stack: 1,
        icon: `soul_${suit + 1}_${i + 1}`,
        desc: `四件【${set}】齊聚，方見其威。`,
      }),
    ),
  ),
);

/** What warriors wear, and what it is made of. */
export default sheet<RowOf<'item'>>([
  ...equipment,
  ...materials,
  ...souls,
  { id: 160100001, name: '魂砂', color: 3, category: 1601, resNum: 100, icon: 'pouch+soul', desc: '禦魂經驗增加100。' },
  {
    id: 160100002,
    name: '魂晶',
    color: 5,
    category: 1601,
    resNum: 1000,
    icon: 'stone+soul',
    desc: '禦魂經驗增加1000。',
  },
  {
    id: 160200001,
    name: '神鑄火種',
    color: 6,
    category: 1602,
    icon: 'fire+hammer',
    desc: '神鑄禦魂的火種。',
  },
]);
