import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'apparelLevel'>>([{ id: 1001, level: 1, showAssetsId: 110104 }], { id: 'apparel' }, [
  'id',
  'level',
]);
