import { type RowOf, sheet } from '../../../game/sheet';

/** Pictures to put together, by the names of their paintings. */
export default sheet<RowOf<'puzzle'>>([
  { id: 3301, level: 3, bgAssets: 'gate' },
  { id: 3302, level: 3, bgAssets: 'pond' },
  { id: 3303, level: 4, bgAssets: 'market' },
  { id: 3304, level: 3, bgAssets: 'crane' },
  { id: 3305, level: 4, bgAssets: 'river' },
]);
