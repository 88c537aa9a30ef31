import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'itemCategory'>>([{ id: 347, name: '贈禮', type: 3, packIndex: 2 }]);
