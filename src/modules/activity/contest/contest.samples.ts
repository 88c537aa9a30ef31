import type { Sample, Samples } from '../../../../test/sample';
import { ContestCmd, ContestDailyLoginCmd, ContestExchangeCmd, ContestQuestsCmd } from '../commands';

const RANK = '大賽名次 (1 20 21，0無)';
/** In the week of the hunters or the farmers. */
const during = (activity: 'a1007' | 'a1010'): Sample['switches'] => [
  ['結束活動 (編號)', 'a1005'],
  ['開啟活動 (3001 a1004 r1002 6001-6021)', activity],
];
const hunting = during('a1007');
const farming = during('a1010');

export default {
  fishing: { open: ContestCmd },
  hunting: { switches: hunting, open: ContestCmd },
  farming: { switches: farming, open: ContestCmd },
  info: { switches: [[RANK, '21']], open: ContestCmd, taps: ['參加比拼'] },
  unranked: { switches: hunting, open: ContestCmd, taps: ['參加比拼'] },
  farmer: { switches: [...farming!, [RANK, '20']], open: ContestCmd, taps: ['參加比拼'] },
  logins: { open: ContestDailyLoginCmd, heavy: true },
  received: { switches: farming, open: ContestDailyLoginCmd, taps: ['login1'] },
  shop: { open: ContestExchangeCmd },
  count: { open: ContestExchangeCmd, taps: ['15'] },
  single: { open: ContestExchangeCmd, taps: ['160'] },
  quests: { open: ContestQuestsCmd },
  rank: { switches: [[RANK, '2']], open: ContestCmd, taps: ['參加比拼', '排行'] },
  awards: { switches: [[RANK, '2']], open: ContestCmd, taps: ['參加比拼', '排行', '排行獎勵'] },
  few: { switches: [[RANK, '1'], '大賽只有兩人上榜'], open: ContestCmd, taps: ['參加比拼', '排行'] },
} satisfies Samples;
