import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'warriorTitleColor'>>(
  [
    { id: 32300001, original: true },
    { id: 32300002 },
    { id: 32300003 },
    { id: 32300004 },
    { id: 32300005 },
    { id: 32300006 },
  ],
  { id: 'item' },
);
