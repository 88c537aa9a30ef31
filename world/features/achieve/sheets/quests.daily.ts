import { COPPER, DAILY_POINTS, JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { type Goal, goal } from '../../quests/goals';

const [DAILY, WEEKLY] = [2, 3];
const WEEKLY_POINTS = 10100033;

const daily = (id: number, needType: Goal, needNum: number, name: string): RowOf<'quests'> => ({
  id,
  name,
  ...goal(needType, needNum),
  type: DAILY,
  items: [
    { id: DAILY_POINTS, num: 25 },
    { id: COPPER, num: 1000 },
  ],
});
const weekly = (id: number, needType: Goal, needNum: number, name: string): RowOf<'quests'> => ({
  id,
  name,
  ...goal(needType, needNum),
  type: WEEKLY,
  items: [
    { id: WEEKLY_POINTS, num: 50 },
    { id: JADE, num: 20 },
  ],
});

/** What comes anew each day and each week. */
export default sheet<RowOf<'quests'>>([
  daily(71000010, 'onlineTime', 1, '歇歇腳'),
  daily(71000020, 'onlineTime', 2, '喝盞茶'),
  daily(71000030, 'pveFight', 3, '活動筋骨'),
  daily(71000040, 'questsFinish', 1, '信守承諾'),
  daily(71000050, 'arenaFight', 3, '以武會友'),
  daily(71000060, 'takeoutDone', 1, '趁熱上門'),
  daily(71000070, 'innOpen', 5, '照看生意'),
  weekly(72000010, 'maze', 3, '行走江湖'),
  weekly(72000020, 'takeoutDone', 5, '有求必應'),
  weekly(72000030, 'arenaFight', 15, '擂台常客'),
  weekly(72000040, 'pveFight', 20, '踏遍青山'),
  weekly(72000050, 'innOpen', 20, '勤快掌櫃'),
  weekly(72000060, 'questsFinish', 5, '說到做到'),
  weekly(72000070, 'clanDonate', 5, '眾志成城'),
]);
