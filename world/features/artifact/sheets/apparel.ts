import { type RowOf, sheet } from '../../../game/sheet';
import { apparels } from '../apparels';

export default sheet<RowOf<'apparel'>>(
  apparels.map(({ id, name, type, subType, itemId, color, assets, lightAssets }) => ({
    id,
    name,
    type,
    subType,
    order: id,
    itemId,
    color,
    assets,
    lightAssets,
    initLevel: 1,
  })),
  { itemId: 'item', assets: 'assets', lightAssets: 'assets' },
);
