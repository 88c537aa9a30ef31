import { sheet } from '../../../game/sheet';
import type { PlaceRow } from '../../pve/sheets/pveScene';

/** The beasts' garden, and the realms that a clan opens: they lie on one map. */
export default sheet<PlaceRow>([
  { id: 4001, name: '靈獸園', type: 4, map: 'beast_garden', width: 1600, height: 1400, start: { x: 800, y: 800 } },
  ...['青藤秘境', '流霞秘境', '太虛秘境'].map((name, i) => ({
    id: 5001 + i,
    name,
    type: 5,
    map: 'beast_realm',
    width: 2400,
    height: 1900,
    sound: 104,
    // The boss is the first that one sees there.
    start: { x: 1290, y: 880 },
  })),
]);
