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

/** What the bosses of the limited hero event can do. */
export default sheet<RowOf<'skill'>>([
  art(24001, ACTIVE, '千絲縛', '纏住一排敵人，使其無法行動。'),
  art(24002, ACTIVE, '蝕骨', '攻擊生命最低的敵人。'),
  art(24003, PASSIVE, '織命', '每回合恢復少量生命。'),
  art(24004, ACTIVE, '燃燈', '灼燒全體敵人。'),
  art(24005, ACTIVE, '攝魂', '震懾攻擊最高的敵人。'),
  art(24006, PASSIVE, '無影', '有機會閃避攻擊。'),
]);
