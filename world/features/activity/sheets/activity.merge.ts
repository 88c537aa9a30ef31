import { DAY } from '@/utils/spans';
import { sheet } from '../../../game/sheet';
import type { ActivityRow } from '../schedule';

/** The servers were joined two days ago. */
const merged = { begins: -2 * DAY, runs: 5 * DAY };

/** What merged servers offer. */
export default sheet<ActivityRow>([
  { id: 7001, name: '合服儲值', ...merged },
  { id: 7002, name: '合服兌換', ...merged },
  { id: 7003, name: '五日目標', group: 1, ...merged },
  { id: 7004, name: '合服登入', ...merged },
  { id: 7005, name: '合服禮包', ...merged },
  { id: 7006, name: '合服抽獎', ...merged },
]);
