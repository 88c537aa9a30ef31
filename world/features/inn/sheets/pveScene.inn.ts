import { type RowOf, sheet } from '../../../game/sheet';
import { ROOM, SCENE } from '../plan';

export default sheet<RowOf<'pveScene'>>([
  {
    id: SCENE,
    name: '客棧',
    type: 2,
    entry: 20019001,
    map: 'inn_hall',
    width: ROOM.width,
    height: ROOM.height,
    sound: 103,
  },
]);
