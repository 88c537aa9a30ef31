import { type RowOf, sheet } from '../../../game/sheet';
import { active, passive } from '../../fight/bossSkills';

/** What the bosses can do. */
export default sheet<RowOf<'skill'>>([
  active(25001, '碎鋒', '重擊前排一名敵人。'),
  active(25002, '震山', '攻擊全體敵人。'),
  passive(25003, '石膚', '減少受到的傷害。'),
  active(25004, '風噬', '攻擊生命最低的敵人。'),
  active(25005, '裂刃', '攻擊一排敵人。'),
  passive(25006, '疾影', '有機會閃避攻擊。'),
  passive(25007, '嗜戰', '每回合提升少量攻擊。'),
]);
