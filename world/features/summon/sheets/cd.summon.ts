import { HOUR } from '@/utils/spans';
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2011, name: '免費召喚', max: 1, interval: 8 * HOUR },
  { id: 2012, name: '召喚', max: 200 },
  { id: 2018, name: '限定召喚', max: 300 },
  { id: 2019, name: '邂逅召喚', max: 50 },
]);
