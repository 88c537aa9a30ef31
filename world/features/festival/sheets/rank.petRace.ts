import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rank'>>([{ id: 1020, title: '競猜榜', order: 1012, content: '猜中{0}場' }]);
