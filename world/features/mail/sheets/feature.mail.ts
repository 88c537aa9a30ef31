import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([{ id: 100204, name: '信箱', order: 180, pos: 10, displayLevel: 7 }]);
