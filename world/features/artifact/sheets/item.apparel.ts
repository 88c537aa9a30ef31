import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { apparels, WEAPON } from '../apparels';

/** The first step of a suit gives the weapon with the suit's number. The shop sells all others. */
const isFromSuit = (id: number) => id <= 1004;

/** What activates the looks, and what advances them. The material of the first one is known to the shops. */
export default sheet<RowOf<'item'>>(
  apparels.flatMap(({ id: target, itemId, materialId, name, type, color, icon, desc }, i) => {
    const kind = type === WEAPON ? '仙器' : '服飾';
    return [
      {
        id: itemId,
        name: `${kind}：${name}`,
        color,
        category: 339,
        icon,
        target,
        desc,
        usable: true,
        awards: [{ id: JADE, num: 50 * color }],
        ...(isFromSuit(target) && { path: ['1#artifact'] }),
      },
      ...(i
        ? [
            {
              id: materialId,
              name: `${name}裁`,
              color: 5,
              category: 345,
              icon: `silk+${icon}`,
              target,
              desc: `進階${kind}【${name}】的材料。{0}`,
            },
          ]
        : []),
    ];
  }),
);
