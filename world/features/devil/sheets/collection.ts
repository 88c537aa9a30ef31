import { type RowOf, sheet } from '../../../game/sheet';
import { antiques } from '../antiques';

/** What each star of an antique adds to every hero, after its quality. */
export default sheet<RowOf<'collection'>>(
  antiques.map(({ id, fragment, color, activeNum }, i) => ({
    id,
    fragment,
    activeNum,
    exp: 10 * color,
    ...(i % 2 ? { hp: 12 * color } : { phyAtt: 2 * color, magAtt: 2 * color }),
    ...(i % 3 ? { phyDef: color } : { magDef: color }),
  })),
  { id: 'item', fragment: 'item' },
);
