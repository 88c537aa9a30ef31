import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { MergeActivityCmd as open } from '../commands';

/** The tabs of these stand beyond the end of the row. */
const openTab = (id: number) => () => open.start(GameData.featureData.getFeature(id));
const [openLogin, openGifts, openLottery] = [502405, 502406, 502407].map(openTab);

export default {
  recharge: { open },
  login: { open: openLogin },
  loginBought: { switches: [['買下商品', '8701']], open: openLogin },
  gifts: { open: openGifts },
  nextGifts: { switches: [['合服禮包換下一批', '']], open: openGifts },
  lottery: {
    from: 'scene',
    switches: [['活躍增加 (n)', '70']],
    taps: ['feature5024', 'feature502404', 'feature502405', 'feature502406', 'feature502407'],
  },
  drawn: {
    switches: [['活躍增加 (n)', '70']],
    open: openLottery,
    taps: ['lotteryBtn', 3000, (game) => game.tapAt(360, 60)],
  },
} satisfies Samples;
