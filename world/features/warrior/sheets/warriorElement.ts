import { type RowOf, sheet } from '../../../game/sheet';

/** The elements of heroes. Filters show 0 for all of them. */
export default sheet<RowOf<'warriorElement'>>([
  { id: 0, name: '全部', color: '#F7ECD2' },
  { id: 1, name: '金', color: '#D9B45B' },
  { id: 2, name: '木', color: '#6FA65A' },
  { id: 3, name: '水', color: '#5B9CC4' },
  { id: 4, name: '火', color: '#DE5A35' },
  { id: 5, name: '土', color: '#B98A58' },
]);
