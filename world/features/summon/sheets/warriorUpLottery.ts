import { type RowOf, sheet } from '../../../game/sheet';
import { themes } from '../warriorUpThemes';

export default sheet<RowOf<'warriorUpLottery'>>(
  themes.map(({ id, ticket, freeCd, countCd }) => ({
    id,
    type: id,
    consume: { id: ticket, num: 1 },
    freeCd,
    countCd,
    rules: [3901, 3902, 3903, 3904, 3905],
  })),
  { type: 'warriorUpType', consume: 'item', freeCd: 'cd', countCd: 'cd', rules: 'rule' },
);
