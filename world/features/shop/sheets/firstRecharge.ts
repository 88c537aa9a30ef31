import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';

const JADE = 10100001;

/** Three days of awards for each tier; the first one brings a partner. */
export default sheet<RowOf<'firstRecharge'>>(
  [
    { id: 101, type: 1, day: 1, awards: [{ id: cardOf(222), num: 1 }] },
    { id: 102, type: 1, day: 2, awards: [{ id: JADE, num: 200 }] },
    { id: 103, type: 1, day: 3, awards: [{ id: 32000003, num: 5 }] },
    { id: 201, type: 2, day: 1, awards: [{ id: cardOf(221), num: 1 }] },
    { id: 202, type: 2, day: 2, awards: [{ id: JADE, num: 500 }] },
    { id: 203, type: 2, day: 3, awards: [{ id: 34000021, num: 2 }] },
  ],
  { awards: 'item' },
);
