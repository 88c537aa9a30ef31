import type { Weapon } from '../../art/held';

export const [BODY, WEAPON] = [1, 2];

/** `make` is how each is drawn. */
const weapons = (
  [
    {
      id: 1001,
      name: '霽雪',
      subType: 21,
      color: 6,
      assets: 710104,
      make: 'snow',
      strong: 'phyAtt',
      desc: '雪後初晴時鑄成的劍。',
    },
    {
      id: 1002,
      name: '驚鴻',
      subType: 21,
      color: 4,
      assets: 710140,
      make: 'goose',
      strong: 'phyAtt',
      desc: '出鞘時，水面上的雁群一齊飛起。',
    },
    {
      id: 1003,
      name: '破陣',
      subType: 22,
      color: 5,
      assets: 710125,
      make: 'vanguard',
      strong: 'phyAtt',
      desc: '老將留在城門邊的槍。',
    },
    {
      id: 1004,
      name: '扶雲',
      subType: 22,
      color: 4,
      assets: 710132,
      make: 'cloud',
      strong: 'hp',
      desc: '登山人倚過的杖，沾著雲氣。',
    },
    {
      id: 1005,
      name: '落英',
      subType: 23,
      color: 5,
      assets: 710130,
      make: 'petals',
      strong: 'magAtt',
      desc: '扇面一開，便是一季花落。',
    },
    {
      id: 1006,
      name: '摘星',
      subType: 23,
      color: 6,
      assets: 710128,
      make: 'stars',
      strong: 'magAtt',
      desc: '蘸過銀河的筆。',
    },
    {
      id: 1007,
      name: '照夜',
      subType: 23,
      color: 4,
      assets: 710122,
      make: 'moon',
      strong: 'hp',
      desc: '夜行時微微發亮的扇。',
    },
  ] satisfies { make: Weapon; [column: string]: unknown }[]
).map((one) => ({
  ...one,
  type: WEAPON,
  icon: `held_${one.make}`,
  /** In its second light. */
  lightAssets: one.assets + 10000,
}));

const bodies = [
  { id: 2001, name: '青蘿', color: 4, assets: 190101, strong: 'hp', desc: '山間青蘿染成的長衣。' },
  { id: 2002, name: '緋雲', color: 5, assets: 190102, strong: 'magAtt', desc: '織進了一整個黃昏。' },
  { id: 2003, name: '玄甲', color: 6, assets: 190103, strong: 'phyAtt', desc: '輕得不像一副鎧甲。' },
].map((one) => ({ ...one, type: BODY, subType: 0, make: '', lightAssets: 0, icon: 'robe' }));

/** `itemId` activates it, so many of `materialId` advance it. */
export const apparels = [...weapons, ...bodies].map((one, i) => ({
  ...one,
  itemId: 33900000 + one.id,
  materialId: 34500001 + i,
}));

/** Of each look, from its first level up. */
export const levels = [
  { level: 1, consumeNum: 0, share: 1 },
  { level: 2, consumeNum: 10, share: 1.5 },
  { level: 3, consumeNum: 20, share: 2.2 },
];
