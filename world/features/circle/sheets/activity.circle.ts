import { sheet } from '../../../game/sheet';
import type { ActivityRow } from '../../activity/schedule';

/** What comes back again and again. */
export default sheet<ActivityRow>([
  { id: 3028, name: '三日登入' },
  { id: 3029, name: '召喚返利' },
  { id: 3031, name: '輪轉禮包' },
  { id: 3032, name: '每日一問' },
  { id: 3034, name: '輪轉兌換' },
  { id: 3036, name: '輪轉尋寶' },
  { id: 3038, name: '輪轉轉輪' },
  { id: 3039, name: '輪轉儲值抽獎' },
  { id: 3040, name: '翻樓禮包' },
  { id: 3041, name: '自選禮' },
  { id: 3042, name: '心意' },
]);
