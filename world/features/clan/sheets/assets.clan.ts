import { type RowOf, sheet } from '../../../game/sheet';

/** The clan's buildings. */
export default sheet<RowOf<'assets'>>(
  ['Hall', 'Battle', 'Welfare', 'Shop', 'Guard'].map((name, i) => ({ id: 9003001 + i, url: `thing_clan${name}` })),
);
