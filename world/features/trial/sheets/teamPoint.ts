import { type RowOf, sheet } from '../../../game/sheet';

/** Fights for three players. */
export default sheet<RowOf<'teamPoint'>>([{ id: 1, point: 10080023, level: 25 }], { point: 'pvePoint' });
