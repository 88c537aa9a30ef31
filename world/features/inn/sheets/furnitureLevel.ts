import { type RowOf, sheet } from '../../../game/sheet';
import { pieces, tables } from '../plan';

type Row = RowOf<'furnitureLevel'>;

const gifts: Record<number, Row> = {
  100201: { currencyLimit: 20_000 },
  100401: { awardItem: { id: 10100001, num: 1 }, awardTime: 3_600_000 },
};

export default sheet<Row>(
  [...tables, ...pieces].map(({ id }) => ({ furniture: id, level: 1, ...gifts[id] })),
  { furniture: 'furniture', awardItem: 'item' },
  ['furniture', 'level'],
);
