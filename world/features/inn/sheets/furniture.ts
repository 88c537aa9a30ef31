import { CHAIR_CATEGORY, INN_COPPER } from '@/conf/inn/InnConstants';
import { type RowOf, sheet } from '../../../game/sheet';
import { pieces, SKIN, tables } from '../plan';

type Row = RowOf<'furniture'>;

const WOOD = 34000031;

function piece({ id, name, point, innLevel }: (typeof tables)[number] | (typeof pieces)[number], trouble: number): Row {
  const category = Math.floor(id / 100);
  return {
    id,
    name,
    category,
    innLevel,
    // The first ones come with the inn.
    ...(innLevel > 1 && {
      unlockConsume: [
        { id: INN_COPPER, num: 500 * innLevel },
        { id: WOOD, num: 2 * innLevel },
      ],
    }),
    pointList: [{ pointId: point, skin: SKIN, category }],
    troublePos: { x: 0, y: trouble },
  };
}

export default sheet<Row>(
  [
    ...tables.map((table) => {
      const row = piece(table, -56);
      const chair = (n: number) => ({
        pointId: table.point + n,
        skin: SKIN,
        category: CHAIR_CATEGORY,
        waiterPoint: table.point + n + 2,
      });
      return { ...row, pointList: [...row.pointList!, chair(1), chair(2)] };
    }),
    ...pieces.map((one) => piece(one, one.trouble)),
  ],
  {
    unlockConsume: 'item',
    pointList: ({ pointList = [] }) => [['pvePoint', pointList.flatMap((one) => [one.pointId, one.waiterPoint])]],
  },
);
