import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 1301, value: '10' }, // floors that a tower shows at least
  { id: 1902, value: '3' }, // targets of the mirage
  { id: 1903, value: '10100001_50' }, // double award of the mirage
  { id: 4602, value: '2' }, // level of the trial tower on which weak guards flee
  { id: 4603, value: '1' }, // level of the trial tower above which floor may follow floor by itself
  { id: 7430, value: '360' }, // minutes a day as owner of a tier
]);
