import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'staff'>>(
  [
    { type: 1, name: '掌櫃' },
    { type: 2, name: '小二' },
  ],
  {},
  ['type'],
);
