import { type RowOf, sheet } from '../../../game/sheet';
import { exchanges } from '../warriorUpThemes';

export default sheet<RowOf<'warriorUpExchange'>>(exchanges, {
  type: 'warriorUpType',
  award: 'item',
  consumeList: 'item',
});
