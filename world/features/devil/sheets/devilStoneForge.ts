import { type RowOf, sheet } from '../../../game/sheet';
import { forges } from '../stones';

export default sheet<RowOf<'devilStoneForge'>>(
  forges.map(({ id, forgeId, material, mixLevel }) => ({
    id,
    forgeId,
    consumes: [
      { id: material, num: 10 * mixLevel },
      { id: 10100071, num: 2000 * mixLevel },
    ],
    extraConsumes: [{ id: 10100011, num: 20_000 * mixLevel }],
  })),
  { id: 'item', forgeId: 'item', consumes: 'item', extraConsumes: 'item' },
);
