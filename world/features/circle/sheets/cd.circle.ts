import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2156, name: '每日一問', max: 3 },
  { id: 2185, name: '心意互動', max: 5 },
  { id: 2161, name: '四時尋寶', max: 5 },
]);
