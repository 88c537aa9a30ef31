import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([{ id: 7002, name: '迷宮', order: 1590, pos: 12, displayLevel: 15, level: 22 }]);
