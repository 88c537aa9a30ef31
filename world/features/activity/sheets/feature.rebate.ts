import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([{ id: 1010103, name: '開服返利', order: 2365, regionActivity: 1002 }]);
