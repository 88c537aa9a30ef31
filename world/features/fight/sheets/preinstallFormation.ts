import { type RowOf, sheet } from '../../../game/sheet';

/** The line-ups that a player can keep, and the level that opens each. */
export default sheet<RowOf<'preinstallFormation'>>([
  { id: 1, name: '編組一', levelReq: 15 },
  { id: 2, name: '編組二', levelReq: 20 },
  { id: 3, name: '編組三', levelReq: 35 },
  { id: 4, name: '編組四', levelReq: 50 },
  { id: 5, name: '編組五', levelReq: 70 },
]);
