import type { Samples } from '../../../../test/sample';
import { OpenRechargeCmd as open } from '../commands';

export default {
  unpaid: { from: 'scene', taps: ['feature5015'] },
  due: { switches: [['買下商品', '101']], open },
  taken: {
    switches: [['買下商品', '104']],
    open,
    taps: ['領取', 2000, (game) => game.tapAt(360, 60), '領取', 2000, (game) => game.tapAt(360, 60)],
  },
} satisfies Samples;
