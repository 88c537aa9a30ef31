import { DAY, WEEK } from '@/utils/spans';
import { sheet } from '../../../game/sheet';
import type { ActivityRow } from '../schedule';

/** The events of a new server, which is in its fourth day. */
const opening = { begins: -3 * DAY, runs: WEEK };

/** What a server offers for some days. Other areas have their own families. */
export default sheet<ActivityRow>([
  { id: 2001, name: '開服兌換', begins: -2 * DAY, runs: 5 * DAY },
  { id: 3001, name: '累計儲值', begins: -2 * DAY, runs: 2 * WEEK },
  // Everybody has seven days of his own, whenever he comes.
  { id: 3003, name: '七日登入', begins: -2 * DAY, runs: 100 * 52 * WEEK },
  { id: 3004, name: '遠古挖掘', begins: -2 * DAY, runs: WEEK },
  { id: 3005, name: '藏寶圖', ...opening },
  { id: 3010, name: '鋒芒畢露', begins: -2 * DAY, runs: WEEK },
  { id: 3011, name: '觀影禮包' },
  { id: 3012, name: '開服儲值', ...opening },
  { id: 3013, name: '儲值轉盤', ...opening },
  {
    id: 3014,
    name: '狂歡',
    ...opening,
    stages: [1001, 1002, 1003, 1004, 1005, 1006, 1007].map((stage) => [stage, DAY]),
  },
  { id: 3015, name: '錢莊', ...opening },
  { id: 3017, name: '累計消費', begins: -2 * DAY, runs: 2 * WEEK },
  { id: 3018, name: '單筆儲值', begins: -2 * DAY, runs: WEEK },
  { id: 3019, name: '累計登入', begins: -2 * DAY, runs: 3 * WEEK },
  { id: 3020, name: '問卷', begins: -2 * DAY, runs: 2 * WEEK },
  { id: 3021, name: '塔券兌換', begins: -2 * DAY, runs: 2 * WEEK },
  { id: 3022, name: '成長基金', begins: -3 * DAY, runs: 12 * DAY },
  { id: 3023, name: '登塔基金', begins: -3 * DAY, runs: 12 * DAY },
  { id: 3024, name: '限時累儲', begins: -2 * DAY, runs: 2 * WEEK },
  { id: 3025, name: '幸運輪', ...opening },
  { id: 3026, name: '神兵開鋒', begins: -2 * DAY, runs: WEEK },
  { id: 3027, name: '分享有禮', begins: -2 * DAY, runs: 52 * WEEK },
  { id: 3035, name: '妖獸來襲', begins: -2 * DAY, runs: 2 * WEEK },
  { id: 3999, name: '聊天維護' },
  { id: 4000, name: '貴賓通行證', runs: 52 * WEEK },
  { id: 4001, name: '公眾號', runs: 52 * WEEK },
]);
