import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rank'>>([{ id: 1012, title: '競猜榜', order: 1012, content: '猜中{0}場' }]);
