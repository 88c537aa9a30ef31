import { type RowOf, sheet } from '../../../game/sheet';
import { DICE, QUESTION } from '../friends';

export default sheet<RowOf<'favorInteract'>>(
  [
    { id: QUESTION, result: 1, typeName: '問答', favorNum: 20 },
    { id: QUESTION, result: 0, typeName: '問答', favorNum: 8 },
    { id: DICE, result: 1, typeName: '猜大小', favorNum: 20 },
    { id: DICE, result: 0, typeName: '猜大小', favorNum: 8 },
  ],
  {},
  ['id', 'result'],
);
