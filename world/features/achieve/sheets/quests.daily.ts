import { COPPER, DAILY_POINTS, JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const [DAILY, WEEKLY] = [2, 3];
const WEEKLY_POINTS = 10100033;

const daily = (id: number, needType: string, needNum: number, name: string, desc: string): RowOf<'quests'> => ({
  id,
  name,
  desc,
  type: DAILY,
  needType,
  needNum,
  items: [
    { id: DAILY_POINTS, num: 25 },
    { id: COPPER, num: 1000 },
  ],
});
const weekly = (id: number, needType: string, needNum: number, name: string, desc: string): RowOf<'quests'> => ({
  id,
  name,
  desc,
  type: WEEKLY,
  needType,
  needNum,
  items: [
    { id: WEEKLY_POINTS, num: 50 },
    { id: JADE, num: 20 },
  ],
});

/** What comes anew each day and each week. */
export default sheet<RowOf<'quests'>>([
  daily(71000010, 'onlineTime', 1, '歇歇腳', '上線{0}分鐘'),
  daily(71000020, 'onlineTime', 2, '喝盞茶', '上線{0}分鐘'),
  daily(71000030, 'pveFight', 3, '活動筋骨', '戰勝{0}次'),
  daily(71000040, 'questsFinish', 1, '信守承諾', '完成{0}件委託'),
  daily(71000050, 'arenaFight', 3, '以武會友', '在競技場挑戰{0}次'),
  daily(71000060, 'elfTreasure', 3, '循跡而行', '禦靈尋蹤{0}次'),
  daily(71000070, 'innOpen', 5, '照看生意', '回客棧看看{0}次'),
  weekly(72000010, 'pveFight', 20, '行走江湖', '戰勝{0}次'),
  weekly(72000020, 'questsFinish', 5, '有求必應', '完成{0}件委託'),
  weekly(72000030, 'arenaFight', 15, '擂台常客', '在競技場挑戰{0}次'),
  weekly(72000040, 'elfTreasure', 10, '踏遍青山', '禦靈尋蹤{0}次'),
  weekly(72000050, 'innOpen', 20, '勤快掌櫃', '回客棧看看{0}次'),
  weekly(72000060, 'elfEgg', 5, '靜候佳音', '敲開{0}枚靈卵'),
  weekly(72000070, 'warriorStar', 3, '眾星拱月', '點亮{0}個星位'),
]);
