import type { Profile } from '../../game/profile';
import { row } from '../../sheets';

/** How the protagonist looks in a fight, as far as he wears other things than his own. */
export function wornBy({ bodyApparel, weaponApparel, weaponLight }: Profile) {
  const body = row('apparel', bodyApparel);
  const weapon = row('apparel', weaponApparel);
  return {
    ...(body && { bodyAssets: body.assets }),
    ...(weapon && { weaponAssets: weaponLight === 2 ? weapon.lightAssets : weapon.assets }),
  };
}
