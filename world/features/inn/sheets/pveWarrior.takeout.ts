import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'pveWarrior'>>([
  { id: 251, name: '蒙面客', level: 12, unit: 21 },
  { id: 252, name: '夜哨', level: 13, unit: 22 },
  { id: 253, name: '瞌睡的夜哨', level: 10, unit: 22 },
]);
