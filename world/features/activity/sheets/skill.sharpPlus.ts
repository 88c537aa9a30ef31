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

/** What the bosses can do. */
export default sheet<RowOf<'skill'>>([
  art(25001, ACTIVE, '碎鋒', '重擊前排一名敵人。'),
  art(25002, ACTIVE, '震山', '攻擊全體敵人。'),
  art(25003, PASSIVE, '石膚', '減少受到的傷害。'),
  art(25004, ACTIVE, '風噬', '攻擊生命最低的敵人。'),
  art(25005, ACTIVE, '裂刃', '攻擊一排敵人。'),
  art(25006, PASSIVE, '疾影', '有機會閃避攻擊。'),
  art(25007, PASSIVE, '嗜戰', '每回合提升少量攻擊。'),
]);
