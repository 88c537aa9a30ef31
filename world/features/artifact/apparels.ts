import type { ObjectName } from '../../art/object';

export const [BODY, WEAPON] = [1, 2];

/** By their sub-types. */
const kinds: Record<number, ObjectName> = { 21: 'sword', 22: 'spear', 23: 'fan' };

/** Each is drawn as that of the hero with the figure `owner`. */
const weapons = [
  { id: 1001, name: '霽雪', subType: 21, color: 6, owner: 110104, strong: 'phyAtt', desc: '雪後初晴時鑄成的劍。' },
  {
    id: 1002,
    name: '驚鴻',
    subType: 21,
    color: 4,
    owner: 110140,
    strong: 'phyAtt',
    desc: '出鞘時，水面上的雁群一齊飛起。',
  },
  { id: 1003, name: '破陣', subType: 22, color: 5, owner: 110125, strong: 'phyAtt', desc: '老將留在城門邊的槍。' },
  { id: 1004, name: '扶雲', subType: 22, color: 4, owner: 110132, strong: 'hp', desc: '登山人倚過的杖，沾著雲氣。' },
  { id: 1005, name: '落英', subType: 23, color: 5, owner: 110130, strong: 'magAtt', desc: '扇面一開，便是一季花落。' },
  { id: 1006, name: '摘星', subType: 23, color: 6, owner: 110128, strong: 'magAtt', desc: '蘸過銀河的筆。' },
  { id: 1007, name: '照夜', subType: 23, color: 4, owner: 110122, strong: 'hp', desc: '夜行時微微發亮的扇。' },
].map((one) => ({
  ...one,
  type: WEAPON,
  icon: kinds[one.subType],
  /** In the protagonist's hand, in its first light and in its second. */
  assets: one.owner + 600000,
  lightAssets: one.owner + 610000,
}));

const bodies = [
  { id: 2001, name: '青蘿', color: 4, assets: 190101, strong: 'hp', desc: '山間青蘿染成的長衣。' },
  { id: 2002, name: '緋雲', color: 5, assets: 190102, strong: 'magAtt', desc: '織進了一整個黃昏。' },
  { id: 2003, name: '玄甲', color: 6, assets: 190103, strong: 'phyAtt', desc: '輕得不像一副鎧甲。' },
].map((one) => ({ ...one, type: BODY, subType: 0, owner: 0, lightAssets: 0, icon: 'robe' as const }));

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
