import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { DailyLotteryCmd } from '../commands';

export default {
  ring: { from: 'scene', taps: ['feature30002'] },
  spinning: { open: DailyLotteryCmd, taps: ['lotteryBtn', 1800] },
  won: { open: DailyLotteryCmd, taps: ['lotteryBtn', 9000] },
  boxes: {
    open: () => {
      const { activityData: record } = GameData.profile;
      record.setData({ dailyLotteryCount: 5, dailyLotteryReceiveds: [1] });
      record.initDailyLotteryProgressAwardList();
      DailyLotteryCmd.start();
    },
  },
} satisfies Samples;
