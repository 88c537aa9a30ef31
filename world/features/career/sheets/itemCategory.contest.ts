import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'itemCategory'>>([{ id: 1902, name: '大賽的魚', type: 19, packIndex: 21 }]);
