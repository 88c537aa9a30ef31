import { type RowOf, sheet } from '../../../game/sheet';

const places = (first: number) => Array.from({ length: 8 }, (_, i) => first + i);

/** Things of the bag that are opened on the turntable. */
export default sheet<RowOf<'box'>>(
  [
    { id: 1, type: 1, itemId: 35000101, uiBg: 'lucky', uiTitle: 'lucky', groups: places(101) },
    { id: 2, type: 2, itemId: 35000102, uiBg: 'secret', uiTitle: 'secret', randomAward: true, groups: places(201) },
    { id: 3, type: 3, itemId: 35000006, uiBg: 'lucky', uiTitle: 'wish', randomAward: true, groups: places(301) },
    { id: 4, type: 4, itemId: 35000010, uiBg: 'secret', uiTitle: 'wish', randomAward: true, groups: places(401) },
  ],
  { type: 'box', itemId: 'item', groups: 'boxGroup' },
);
