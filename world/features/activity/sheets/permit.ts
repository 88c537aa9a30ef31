import { type RowOf, sheet } from '../../../game/sheet';

/** Three stages for beaten points. */
export default sheet<RowOf<'permit'>>(
  [1, 2, 3].map((id) => ({ id, type: 1, name: '歷練令', subType: id, price: 50180 + id })),
  { type: 'permitType', price: 'shopItem' },
);
