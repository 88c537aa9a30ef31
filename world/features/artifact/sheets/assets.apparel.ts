import { type RowOf, sheet } from '../../../game/sheet';
import { apparels } from '../apparels';

export default sheet<RowOf<'assets'>>(
  apparels.flatMap(({ assets: id }) => (id ? [{ id, url: `hero_${id}`, bones: true }] : [])),
);
