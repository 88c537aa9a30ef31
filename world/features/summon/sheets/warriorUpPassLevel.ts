import { type RowOf, sheet } from '../../../game/sheet';
import { passLevels } from '../warriorUpThemes';

export default sheet<RowOf<'warriorUpPassLevel'>>(passLevels, {
  type: 'warriorUpType',
  baseAward: 'item',
  highAward: 'item',
});
