import { type RowOf, sheet } from '../../../game/sheet';

/** How buffs come and go. */
export default sheet<RowOf<'buffType'>>([
  { id: 101, addEffect: 'buff_add_1' },
  { id: 102, addEffect: 'buff_add_1' },
  { id: 103 },
  { id: 115, addEffect: 'buff_smoke' },
  { id: 202, removeAction: 'prepare' },
  { id: 204 },
  { id: 205, removeEffect: 'buff_smoke' },
  { id: 209 },
  { id: 213 },
  { id: 222, addEffect: 'buff_zhiliao' },
  { id: 230, addEffect: 'skill_shield', removeAction: 'defend' },
  { id: 231, addEffect: 'buff_add_1' },
]);
