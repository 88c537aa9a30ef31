import { type RowOf, sheet } from '../../../game/sheet';
import { active, passive } from '../../fight/bossSkills';

/** What the bosses of the limited hero event can do. */
export default sheet<RowOf<'skill'>>([
  active(24001, '千絲縛', '纏住一排敵人，使其無法行動。'),
  active(24002, '蝕骨', '攻擊生命最低的敵人。'),
  passive(24003, '織命', '每回合恢復少量生命。'),
  active(24004, '燃燈', '灼燒全體敵人。'),
  active(24005, '攝魂', '震懾攻擊最高的敵人。'),
  passive(24006, '無影', '有機會閃避攻擊。'),
]);
