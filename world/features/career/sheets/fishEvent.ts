import { type RowOf, sheet } from '../../../game/sheet';

/** 2: somebody wants to buy the catch on the spot. */
export default sheet<RowOf<'fishEvent'>>([{ id: 1 }, { id: 2, dialogue: 900000103 }], { dialogue: 'dialogue' });
