import type { Samples } from '../../../../test/sample';
import { TowerExchangeCmd as open } from '../commands';

const VOUCHER = 10100144;

export default {
  list: { from: 'scene', taps: ['feature5019'] },
  short: {
    setUp: ({ player: { bag } }) => void bag.take([{ id: VOUCHER, num: bag.count(VOUCHER) }]),
    open,
    taps: ['兌換'],
  },
  reminded: { open, taps: ['remindBox'] },
} satisfies Samples;
