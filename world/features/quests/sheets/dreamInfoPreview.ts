import { type RowOf, sheet } from '../../../game/sheet';

/** For a first look at dreams to come. */
export default sheet<RowOf<'dreamInfoPreview'>>(
  [
    { id: 1, awards: [{ id: 10100001, num: 20 }] },
    { id: 2, awards: [{ id: 10100011, num: 2000 }] },
  ],
  { awards: 'item' },
);
