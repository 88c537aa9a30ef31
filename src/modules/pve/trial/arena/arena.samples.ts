import { CounterId } from '@/conf/profile/CounterId';
import { FightOp } from '@/model/meta/fight/FightAction';
import type { Samples } from '../../../../../test/sample';
import { ArenaAwardPreviewCmd, ArenaBestRankAwardCmd, ArenaCmd, ArenaRecordCmd } from '../../commands';

const extraAwardList = [
  { id: 10100001, num: 70 },
  { id: 10100051, num: 35 },
];

export default {
  ladder: { from: 'scene', taps: ['試煉', '競技場'] },
  unranked: { account: 'new', setUp: ({ player }) => player.changeProfile({ level: 10 }), open: ArenaCmd },
  buy: { switches: ['用盡競技次數'], open: ArenaCmd, taps: ['挑戰'] },
  swept: { open: ArenaCmd, taps: ['掃蕩'] },
  buyLimit: { setUp: ({ player }) => player.counter(CounterId.ARENA).buy(5), open: ArenaCmd, taps: ['addBtn'] },
  tiers: { open: ArenaAwardPreviewCmd },
  daily: { switches: [['停用功能', '10050104']], open: ArenaAwardPreviewCmd, taps: [(game) => game.tap('tabBox')] },
  records: { open: ArenaRecordCmd },
  noRecords: { account: 'new', open: ArenaRecordCmd },
  bestRank: {
    open: () =>
      ArenaBestRankAwardCmd.start({ op: FightOp.RESULT, fightId: 1, score: 1, oldRank: 25, rank: 18, extraAwardList }),
    taps: [400],
  },
} satisfies Samples;
