import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { MergeActivityCmd as open } from '../commands';

/** Its tab stands beyond the end of the row. */
const openLottery = () => open.start(GameData.featureData.getFeature(502407));

export default {
  recharge: { from: 'scene', taps: ['feature5024'] },
  login: { open, taps: ['feature502405'] },
  loginBought: { switches: [['買下商品', '8701']], open, taps: ['feature502405'] },
  gifts: { open, taps: ['feature502406'] },
  nextGifts: { switches: [['合服禮包換下一批', '']], open, taps: ['feature502406'] },
  lottery: { switches: [['活躍增加 (n)', '70']], open: openLottery },
  drawn: {
    switches: [['活躍增加 (n)', '70']],
    open: openLottery,
    taps: ['lotteryBtn', 3000, (game) => game.tapAt(360, 60)],
  },
} satisfies Samples;
