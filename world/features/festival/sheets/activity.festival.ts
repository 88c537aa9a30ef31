import { DAY, WEEK } from '@/utils/spans';
import { sheet } from '../../../game/sheet';
import type { ActivityRow } from '../../activity/schedule';

/** A new world is in its third day. */
const twoWeeks = { festival: true, begins: -2 * DAY, runs: 2 * WEEK };

/** The events of a festival. Those without times are opened by hand. */
export default sheet<ActivityRow>([
  { id: 6001, name: '節慶登入', ...twoWeeks },
  { id: 6002, name: '集物兌換', festival: true },
  { id: 6003, name: '節慶商店', ...twoWeeks },
  { id: 6004, name: '節慶禮包', ...twoWeeks },
  { id: 6005, name: '幸運數字', ...twoWeeks },
  { id: 6006, name: '輕鬆假日', festival: true },
  { id: 6007, name: '節慶任務', festival: true },
  { id: 6008, name: '磚瓦消消樂', ...twoWeeks },
  { id: 6009, name: '堆雪人', ...twoWeeks },
  { id: 6010, name: '節慶料理', ...twoWeeks },
  { id: 6011, name: '節慶兌換', ...twoWeeks },
  { id: 6012, name: '空中大戰', ...twoWeeks },
  { id: 6013, name: '包餃子', ...twoWeeks },
  { id: 6014, name: '砸金蛋', ...twoWeeks },
  { id: 6015, name: '三日登入', ...twoWeeks },
  { id: 6016, name: '特惠禮包', ...twoWeeks },
  { id: 6017, name: '雲遊商人', ...twoWeeks },
  { id: 6018, name: '節慶錢袋', ...twoWeeks },
  { id: 6019, name: '年獸', ...twoWeeks },
  { id: 6020, name: '節慶樹', ...twoWeeks },
  { id: 6021, name: '節慶漫步', ...twoWeeks },
]);
