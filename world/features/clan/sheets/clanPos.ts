import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'clanPos'>>(
  [
    { id: 1, name: '成員', color: 1 },
    { id: 2, name: '精銳', color: 3 },
    { id: 3, name: '長老', color: 4 },
    { id: 4, name: '盟主', color: 6 },
  ],
  { color: 'color' },
);
