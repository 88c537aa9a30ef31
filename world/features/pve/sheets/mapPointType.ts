import { type RowOf, sheet } from '../../../game/sheet';

/** Marks on the ground under points of one type. */
export default sheet<RowOf<'mapPointType'>>([{ id: 7, name: '出口', effect: 'map_exit' }], { effect: 'effect' });
