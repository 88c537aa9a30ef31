import { type RowOf, sheet } from '../../../game/sheet';
import { caves, soulOf } from '../teamCaves';

/** What the stages of 九幽魔窟 promise: a piece of that set, in that quality. */
export default sheet<RowOf<'item'>>(
  caves.flatMap(({ id, soul }) =>
    [4, 5, 6].map((color) => ({
      id: soulOf(id, color),
      name: soul,
      color,
      category: 398,
      icon: `soul_${id}_1`,
      target: id,
      desc: '魔窟深處的殘魂，凝聚後化為同一套裝的禦魂。',
    })),
  ),
);
