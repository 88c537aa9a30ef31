import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'assets'>>([
  { id: 610109, url: 'thing_fishingPlace' },
  { id: 9900150, url: 'fisherman', bones: true },
]);
