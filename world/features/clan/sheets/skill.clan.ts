import { type RowOf, sheet } from '../../../game/sheet';

const [ACTIVE, PASSIVE] = [1, 2];

const art = (id: number, type: number, name: string, desc: string): RowOf<'skill'> => ({
  id,
  name,
  icon: String(id),
  type,
  desc,
  attPer: 100,
});

/** What the clans' bosses can do. */
export default sheet<RowOf<'skill'>>([
  art(13001, ACTIVE, '覆浪', '攻擊一排敵人，造成巨大傷害。'),
  art(13002, ACTIVE, '噬舟', '吞噬生命最低的敵人。'),
  art(13003, PASSIVE, '玄鱗', '鱗甲堅不可摧，所受傷害大幅降低。'),
  art(13004, ACTIVE, '崩岳', '攻擊一排敵人，使其破甲。'),
  art(13005, ACTIVE, '嘯林', '震懾全體敵人。'),
  art(13006, PASSIVE, '石膚', '石膚如甲，所受傷害大幅降低。'),
]);
