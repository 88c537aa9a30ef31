import { type RowOf, sheet } from '../../../game/sheet';

/** Regions in which materials are found. */
export default sheet<RowOf<'equipExploreGroup'>>(
  [
    { id: 1, name: '霧燈渡', placeId: 1 },
    { id: 2, name: '石磨谷', placeId: 2 },
    { id: 3, name: '磨谷深處', placeId: 2 },
  ],
  { placeId: 'pvePlace' },
);
