import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([{ id: 2123, name: '免費重生', max: 1, prices: [50, 100, 150, 200] }]);
