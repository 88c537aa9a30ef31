import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'apparel'>>(
  [{ id: 1001, name: '霽雪', type: 1, itemId: 33901001, color: 6, initLevel: 1 }],
  {
    itemId: 'item',
  },
);
