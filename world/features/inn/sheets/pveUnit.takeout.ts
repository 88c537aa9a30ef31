import { type RowOf, sheet } from '../../../game/sheet';

const [METAL, WATER] = [1, 3];

export default sheet<RowOf<'pveUnit'>>([
  { id: 21, name: '蒙面客', assets: 110135, elementType: WATER },
  { id: 22, name: '夜哨', assets: 110125, elementType: METAL },
]);
