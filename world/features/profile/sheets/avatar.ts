import { type RowOf, sheet } from '../../../game/sheet';

/** Heads to wear. Each has the number of the item that brings it. */
export default sheet<RowOf<'avatar'>>(
  [31910001, 31910002, 31910003, 31910004, 31910005, 31910006, 31910007, 31910008].map((id) => ({ id, icon: `${id}` })),
  { id: 'item' },
);
