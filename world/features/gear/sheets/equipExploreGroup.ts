import { type RowOf, sheet } from '../../../game/sheet';

/** Regions in which materials are found. */
export default sheet<RowOf<'equipExploreGroup'>>([
  { id: 1, name: '渡口' },
  { id: 2, name: '霧林' },
  { id: 3, name: '霽山' },
]);
