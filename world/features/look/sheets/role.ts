import { measure } from '../../../art/figure';
import { type RowOf, sheet } from '../../../game/sheet';
import assets from './assets';

/** Each figure's measures follow from how it is drawn. */
export default sheet<RowOf<'role'>>(
  [...new Set(assets.rows.map(({ url }) => url!))].map((id) => ({ id, ...measure(id) })),
);
