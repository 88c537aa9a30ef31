import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { DailyLotteryCmd } from '../commands';

export default {
  ring: { from: 'scene', taps: ['feature30002'] },
  spinning: { open: DailyLotteryCmd, taps: ['lotteryBtn', 1800] },
  won: { open: DailyLotteryCmd, taps: ['lotteryBtn', 9000] },
  boxes: {
    setUp: ({ player }) => {
      const { dailyLottery: record } = GameData.profile.activityData;
      const drawn = { dailyLotteryCount: 5, dailyLotteryReceiveds: [1] };
      Object.assign(player.profile.activityData, drawn);
      record.setData(drawn);
      record.initDailyLotteryProgressAwardList();
    },
    open: DailyLotteryCmd,
  },
} satisfies Samples;
