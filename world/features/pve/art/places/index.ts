/** The painted scenes, by the names of their maps. */

import type { Painting } from '../../../../art/places/Painting';
import type { Scene } from '../../../../art/stand';
import { rowsOf } from '../../../../sheets';
import { beastGarden, beastRealm } from '../../../clan/art/places';
import { market } from '../../../festival/art/market';
import { hall } from '../../../inn/art/hall';
import { ferry } from './ferry';
import { marsh } from './marsh';
import { mill } from './mill';
import { sluice } from './sluice';

/**
 * The keys must equal the map names in the pveScene sheet. A painter runs only when its map is
 * asked for.
 */
const places: Record<string, (width: number, height: number) => Painting> = {
  ferry_dusk: ferry,
  reeds_dawn: marsh,
  mill_night: mill,
  sluice_day: sluice,
  inn_hall: hall,
  market_night: market,
  beast_garden: beastGarden,
  beast_realm: beastRealm,
};

/** Null for a map that no story knows. */
export function storyScene(name: string): Scene | null {
  // Several rows may name one map; the first found decides its size.
  const row = rowsOf('pveScene').find(({ map }) => map === name);
  // The row must carry width and height, for the exclamation marks check nothing at run time.
  return row && places[name] ? places[name](row.width!, row.height!).finish() : null;
}
