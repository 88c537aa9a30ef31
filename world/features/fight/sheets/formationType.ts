import { type RowOf, sheet } from '../../../game/sheet';

/** Who may stand in which formation. */
export default sheet<RowOf<'formationType'>>([
  { id: 1, name: '出戰陣容' },
  { id: 2, name: '演武陣容' },
  { id: 4, name: '迷宮陣容', showFormationHp: true, levelLimit: 20 },
  { id: 5, name: '幻境陣容', showFormationHp: true, levelLimit: 20 },
  { id: 7, name: '品劍陣容' },
  { id: 11, name: '潛龍陣容', noMajor: true },
  { id: 15, name: '登仙陣容', noMajor: true },
  { id: 17, name: '盟戰陣容' },
  { id: 18, name: '三才陣容', warriorNum: 5, noMajor: true },
  { id: 19, name: '跨服陣容', noMajor: true },
  { id: 24, name: '特訓陣容', warriorNum: 6, noMajor: true },
]);
