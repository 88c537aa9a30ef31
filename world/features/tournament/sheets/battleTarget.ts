import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'battleTarget'>>(
  ['32強賽', '16強賽', '8強賽', '半決賽', '決賽'].map((name, i) => ({ id: i + 1, type: i + 1, name })),
);
