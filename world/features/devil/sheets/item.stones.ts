import { type RowOf, sheet } from '../../../game/sheet';
import { mixStones, stones } from '../stones';

const path = ['1#devilMirage'];

export default sheet<RowOf<'item'>>([
  ...stones.map(({ id, name, color, mixLevel, icon, desc }) => ({
    id,
    name,
    color,
    icon,
    desc,
    category: mixLevel ? 902 : 901,
    stack: 1,
    usable: true,
    path,
  })),
  ...mixStones.map(({ id, name, color }) => ({
    id,
    name,
    color,
    category: 340,
    icon: 'shard',
    path,
    desc: '合成更高一階魄晶的材料。',
  })),
  {
    id: 70900001,
    name: '熾焰魄晶碎片',
    color: 5,
    category: 709,
    icon: 'shard',
    resNum: 10,
    usable: true,
    path,
    awards: [{ id: 90100004, num: 1 }],
    desc: '集齊10片，可使用獲得熾焰魄晶。',
  },
]);
