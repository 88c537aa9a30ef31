import { DAY, WEEK } from '@/utils/spans';
import { sheet } from '../../../game/sheet';
import type { ActivityRow } from '../../activity/schedule';

const limited = { begins: -2 * DAY, runs: 10 * DAY, rests: 2 * DAY };

/** Events around summoning and single heroes. */
export default sheet<ActivityRow>([
  { id: 2050, name: '新服俠客一' },
  { id: 2051, name: '新服俠客二' },
  { id: 2052, name: '新服俠客三' },
  { id: 2053, name: '新服俠客四' },
  { id: 2054, name: '新服俠客五' },
  // Its bosses take turns at midnight.
  { id: 3006, name: '墨海玄機', ...limited, stages: [1, 2].map((stage) => [stage, DAY]) },
  { id: 3007, name: '霽山飛雪', ...limited },
  { id: 3008, name: '限時俠客三' },
  { id: 3009, name: '限時俠客四' },
  { id: 3016, name: '攜劍', begins: -DAY, runs: 9 * DAY, stages: [1, 2, 3].map((stage) => [stage, 3 * DAY]) },
  { id: 3033, name: '限定召喚', begins: -DAY, runs: WEEK },
  { id: 3998, name: '召喚不限次' },
]);
