import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([{ id: 2095, name: '迷宮商店刷新', max: 3, prices: [20, 40, 60] }]);
