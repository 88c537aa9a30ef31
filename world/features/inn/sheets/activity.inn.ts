import { HOUR } from '@/utils/spans';
import { sheet } from '../../../game/sheet';
import type { ActivityRow } from '../../activity/schedule';

/** The inn's hours. */
export default sheet<ActivityRow>([
  { id: 1001, name: '宴席', begins: 6 * HOUR, runs: 18 * HOUR, rests: 6 * HOUR },
  {
    id: 1004,
    name: '外送訂單',
    begins: 8 * HOUR,
    runs: 16 * HOUR,
    rests: 8 * HOUR,
    stages: [
      [1, 12 * HOUR],
      [2, 2 * HOUR],
      [3, 2 * HOUR],
    ],
  },
]);
