import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'itemCategory'>>([
  { id: 2001, name: '製弓材料', type: 20, packIndex: 2 },
  // Nobody holds these: they are there to be looked at.
  { id: 2002, name: '獵物', type: 20 },
  { id: 2003, name: '弓', type: 20 },
]);
