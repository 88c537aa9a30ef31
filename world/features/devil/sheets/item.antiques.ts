import { type RowOf, sheet } from '../../../game/sheet';
import { antiques } from '../antiques';

/** Each antique, its fragments, and pieces of which nobody knows yet what they will be. */
export default sheet<RowOf<'item'>>([
  ...antiques.map(({ id, name, icon, color, desc }) => ({
    id,
    name,
    icon,
    color,
    desc,
    category: 704,
    path: ['1#collectStarPath'],
    ...(color >= 5 && { halo: true }),
  })),
  ...antiques.map(({ id, fragment, name, icon, color, activeNum }) => ({
    id: fragment,
    name: `${name}碎片`,
    icon,
    color,
    category: 1201,
    target: id,
    desc: `集齊${activeNum}片，可拼成${name}；也可用來修復它。`,
  })),
  ...[3, 4, 5].map((color, i) => ({
    id: 70800001 + i,
    name: `${['青', '紫', '金'][i]}釉殘片`,
    icon: 'shard',
    color,
    category: 708,
    resNum: 10,
    path: ['1#collectStarPath'],
    desc: '集齊10片，一鍵回收時可拼成一件同品質的古董。',
  })),
]);
