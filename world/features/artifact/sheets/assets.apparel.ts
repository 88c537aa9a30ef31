import { type RowOf, sheet } from '../../../game/sheet';
import { apparels, WEAPON } from '../apparels';

/** The protagonist in each set of clothes, and each weapon in his hand. */
export default sheet<RowOf<'assets'>>(
  apparels.flatMap(({ type, make, assets, lightAssets }) => {
    if (type !== WEAPON) return { id: assets, url: `hero_${assets}`, bareUrl: `bare_${assets}`, bones: true };
    return [
      { id: assets, url: `held_${make}`, bones: true },
      { id: lightAssets, url: `lit_${make}`, bones: true },
    ];
  }),
);
