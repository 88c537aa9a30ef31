import { sheet } from '../../../game/sheet';
import type { PlaceRow } from '../../pve/sheets/pveScene';

/** The lantern market, to which only the world map leads. */
export default sheet<PlaceRow>([
  {
    id: 1004,
    name: '燈市',
    type: 1,
    place: 3,
    level: 10,
    map: 'market_night',
    width: 1800,
    height: 1620,
    start: { x: 610, y: 1060 },
    sound: 104,
    defaultWeahter: 6,
  },
]);
