import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'warriorUpBoss'>>([{ id: 1, type: 1, pointId: 10050021 }], { pointId: 'pvePoint' });
