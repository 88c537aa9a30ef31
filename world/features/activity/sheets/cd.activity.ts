import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([{ id: 2124, name: '每日抽獎', max: 1 }]);
