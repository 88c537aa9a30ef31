import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'sound'>>([
  { id: 9101, url: 'bow_loose' },
  { id: 9102, url: 'hit_arrow' },
  { id: 9103, url: 'hit_ice' },
]);
