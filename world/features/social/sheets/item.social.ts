import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 10100081,
    name: '友情晶玉',
    color: 4,
    category: 101,
    icon: 'jade+heart',
    desc: '好友每日相贈的心意。',
    path: ['2#領取好友的贈禮'],
  },
]);
