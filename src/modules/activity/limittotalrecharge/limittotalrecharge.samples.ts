import type { Samples } from '../../../../test/sample';
import { LimitTotalRechargeCmd as open } from '../commands';

export default {
  due: { switches: [['買下商品', '104']], open },
  taken: {
    switches: [['買下商品', '104']],
    open,
    taps: ['dailyBox', 2000, (game) => game.tapAt(360, 60), '領取', 2000, (game) => game.tapAt(360, 60), '100NT$'],
  },
} satisfies Samples;
