import { type RowOf, sheet } from '../../../game/sheet';

/** Marks on the ground under points of one type. */
export default sheet<RowOf<'mapPointType'>>(
  [
    { id: 7, name: '出口', effect: 'map_exit' },
    { id: 8, name: '首領', effect: 'boss_halo' },
  ],
  { effect: 'effect' },
);
