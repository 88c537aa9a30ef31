import { DAY, WEEK } from '@/utils/spans';
import { sheet } from '../../../game/sheet';
import type { ActivityRow } from '../../activity/schedule';

/** Without a rest: the next run follows at once. */
const weekly = { begins: -2 * DAY, runs: WEEK };

/** What comes back again and again. */
export default sheet<ActivityRow>([
  { id: 3028, name: '三日登入', begins: -DAY, runs: 3 * DAY },
  { id: 3029, name: '召喚返利', ...weekly },
  { id: 3031, name: '四時禮包', ...weekly },
  { id: 3032, name: '每日一問', ...weekly },
  { id: 3034, name: '四時兌換', ...weekly, group: [1, 2] },
  { id: 3036, name: '四時尋寶', ...weekly },
  { id: 3038, name: '四時幸運輪', ...weekly },
  { id: 3039, name: '四時儲值抽獎', ...weekly },
  { id: 3040, name: '翻樓禮包', ...weekly },
  { id: 3041, name: '自選禮', ...weekly },
  { id: 3042, name: '心意', ...weekly },
]);
