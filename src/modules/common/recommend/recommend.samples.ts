import type { Samples } from '../../../../test/sample';
import { FirstRechargeCmd, RecommendCmd } from '../commands';

export default {
  offers: { open: FirstRechargeCmd, taps: ['前往儲值'] },
  bought: { switches: [['買下商品', '7101']], open: RecommendCmd },
} satisfies Samples;
