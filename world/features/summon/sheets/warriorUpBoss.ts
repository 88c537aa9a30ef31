import { type RowOf, sheet } from '../../../game/sheet';
import { bosses } from '../warriorUpThemes';

export default sheet<RowOf<'warriorUpBoss'>>(bosses, { type: 'warriorUpType', pointId: 'pvePoint', skills: 'skill' });
