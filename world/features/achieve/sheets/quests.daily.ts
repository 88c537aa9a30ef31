import { type RowOf, sheet } from '../../../game/sheet';

const [DAILY, WEEKLY] = [2, 3];
const DAILY_POINTS = 10100032;
const WEEKLY_POINTS = 10100033;

const daily = (id: number, needType: string, needNum: number, name: string, desc: string): RowOf<'quests'> => ({
  ...{ id, name, desc, type: DAILY, needType, needNum },
  items: [{ id: DAILY_POINTS, num: 25 }],
});
const weekly = (id: number, needType: string, needNum: number, name: string, desc: string): RowOf<'quests'> => ({
  ...{ id, name, desc, type: WEEKLY, needType, needNum },
  items: [{ id: WEEKLY_POINTS, num: 50 }],
});

/** What comes anew each day and each week. */
export default sheet<RowOf<'quests'>>([
  daily(71000010, 'onlineTime', 1, '歇歇腳', '在線{0}分鐘'),
  daily(71000020, 'onlineTime', 2, '喝盞茶', '在線{0}分鐘'),
  daily(71000030, 'pveFight', 3, '活動筋骨', '戰勝{0}次'),
  daily(71000040, 'questsFinish', 1, '信守承諾', '完成{0}件委託'),
  weekly(72000010, 'pveFight', 20, '行走江湖', '戰勝{0}次'),
  weekly(72000020, 'questsFinish', 5, '有求必應', '完成{0}件委託'),
]);
