import { type RowOf, sheet } from '../../../game/sheet';

const ORE = 210300001;

/** What must have been spent in all before a floor opens. */
export default sheet<RowOf<'openWeaponExchangeFloor'>>(
  [0, 200, 600, 1500, 3000].map((num, i) => ({ id: i + 1, ...(num && { consume: { id: ORE, num } }) })),
);
