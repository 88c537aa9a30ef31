import { type RowOf, sheet } from '../../../game/sheet';

/** The packs that are paid with money. What they bring, the festival's own rules give. */
const packs: [id: number, name: string, payId: number][] = [
  [9301, '守歲禮包', 2],
  [9302, '壓歲禮包', 4],
  [9303, '如意禮包', 8],
  [9311, '青鋒寶匣', 6],
  [9312, '長纓寶匣', 8],
  [9391, '千錘禮包', 4],
  [9321, '驚雷禮包', 2],
  [9322, '沖天禮包', 4],
];

export default sheet<RowOf<'shopItem'>>(
  packs.map(([id, name, payId], i) => ({ id, name, type: 1, subType: 180, order: 200 + i, payId })),
);
