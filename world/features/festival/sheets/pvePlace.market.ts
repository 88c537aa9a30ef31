import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'pvePlace'>>([{ id: 3, name: '燈市', x: 320, y: 1690, defaultScene: 1004 }]);
