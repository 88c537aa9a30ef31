import { type RowOf, sheet } from '../../../game/sheet';
import { active, passive } from '../../fight/bossSkills';

/** What the clans' bosses can do. */
export default sheet<RowOf<'skill'>>([
  active(13001, '覆浪', '攻擊一排敵人，造成巨大傷害。'),
  active(13002, '噬舟', '吞噬生命最低的敵人。'),
  passive(13003, '玄鱗', '鱗甲堅不可摧，所受傷害大幅降低。'),
  active(13004, '崩嶽', '攻擊一排敵人，使其破甲。'),
  active(13005, '嘯林', '震懾全體敵人。'),
  passive(13006, '石膚', '石膚如甲，所受傷害大幅降低。'),
]);
