import { DAY, WEEK } from '@/utils/spans';
import { sheet } from '../../../game/sheet';
import { type ActivityRow, FOR_EVER } from '../schedule';

/** What a whole region shares. */
export default sheet<ActivityRow<'regionActivity'>>([
  { id: 1002, name: '開服返利', begins: -3 * DAY, runs: 2 * WEEK, rests: FOR_EVER },
]);
